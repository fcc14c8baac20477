import { Component } from '@/engine/component'

/** A text that a layout gives to a node, for the screen to read. */
export class CustomData extends Component {
  data = ''
}
