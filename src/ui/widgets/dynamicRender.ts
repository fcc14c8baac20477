import { Component } from '@/engine/component'

/** Marks a layer whose pictures change in every frame. */
export class DynamicRender extends Component {}
