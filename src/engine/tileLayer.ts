import { Component } from './component'
import { Node } from './node'
import { Sprite } from './pictures/sprite'

/** A square of a map. Pictures of a tile set count from 1; 0 is none. */
export class Tile extends Sprite {
  tileSet = ''
  private _id = 0

  get id() {
    return this._id
  }

  set id(id: number) {
    this._id = id
    this.image = id ? `${this.tileSet}:${id}` : ''
  }
}

/** Ground made of tiles. Columns and rows count from the upper left corner, where its node stands. */
export class TileLayer extends Component {
  /** Address of the tiles' atlas. */
  tileSet = ''
  tileWidth = 0
  tileHeight = 0
  private tiles = new Map<string, Tile>()

  /** An empty one is made where there was none. */
  getTile(column: number, row: number) {
    const place = `${column}, ${row}`
    const known = this.tiles.get(place)
    if (known) return known
    const node = new Node(place)
    node.setPosition((column + 0.5) * this.tileWidth, -(row + 0.5) * this.tileHeight)
    this.node.addChild(node)
    const tile = node.addComponent(Tile)
    tile.tileSet = this.tileSet
    this.tiles.set(place, tile)
    return tile
  }
}
