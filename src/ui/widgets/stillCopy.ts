import { Animation } from '@/engine/clips'
import { Component } from '@/engine/component'
import { Node } from '@/engine/node'
import { Picture } from '@/engine/pictures/picture'

/** What can be read and written on a picture, apart from what every component has. */
function settings(picture: object) {
  const names = new Set<string>()
  for (
    let type = Object.getPrototypeOf(picture);
    type !== Component.prototype;
    type = Object.getPrototypeOf(type)
  ) {
    for (const [name, { get, set }] of Object.entries(Object.getOwnPropertyDescriptors(type))) {
      if (get && set && name !== 'object') names.add(name)
    }
  }
  return names
}

/** Copies what can be seen of a node and of all below it, with its clips but without any other behaviour. */
export function stillCopy(source: Node) {
  const copy = new Node(source.name)
  copy.setAnchor(source.anchorX, source.anchorY)
  copy.setContentSize(source.width, source.height)
  copy.setPosition(source.x, source.y)
  copy.angle = source.angle
  copy.scaleX = source.scaleX
  copy.scaleY = source.scaleY
  copy.opacity = source.opacity
  copy.isUnseen = source.isUnseen
  copy.ignoreGTimeScale = source.ignoreGTimeScale
  copy.active = source.active
  for (const component of source.components) {
    if (component instanceof Picture) {
      const picture = copy.addComponent(component.constructor as new () => Picture)
      for (const name of settings(component))
        Object.assign(picture, { [name]: component[name as keyof Picture] })
    } else if (component instanceof Animation) {
      copy.addComponent(Animation).clips = component.clips
    }
  }
  for (const child of source.children) copy.addChild(stillCopy(child))
  return copy
}
