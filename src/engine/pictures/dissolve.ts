/*
 * Draws a node through a fragment shader that eats it away in noisy patches with glowing edges.
 * The filter hangs on the node's view only while the component is enabled, and the threshold lives
 * in the filter's uniforms, so it outlasts a disable.
 */
import { defaultFilterVert, Filter, GlProgram } from 'pixi.js'
import { Component } from '../component'

/**
 * A pixel vanishes once its noise falls below the threshold: at 0.5, noise 0.45 leaves rest −0.05
 * and nothing is drawn. The second `step` keeps embers off at 0.
 */
const FRAGMENT = `
in vec2 vTextureCoord;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform float burnThreshold;

float grain(vec2 cell) {
  return fract(sin(dot(cell, vec2(12.9898, 78.233))) * 43758.5453);
}

float paper(vec2 at) {
  vec2 cell = floor(at);
  vec2 part = smoothstep(0.0, 1.0, fract(at));
  float below = mix(grain(cell), grain(cell + vec2(1, 0)), part.x);
  float above = mix(grain(cell + vec2(0, 1)), grain(cell + vec2(1, 1)), part.x);
  return mix(below, above, part.y);
}

void main() {
  vec4 color = texture(uTexture, vTextureCoord);
  float rest = paper(gl_FragCoord.xy / 18.0) - burnThreshold;
  float ember = smoothstep(0.12, 0.0, rest) * step(0.001, burnThreshold);
  finalColor = step(0.0, rest) * mix(color, vec4(1.0, 0.6, 0.15, 1.0) * color.a, ember);
}`

/** Burns away what its node shows. Needs a real screen. */
export class Dissolve extends Component {
  private filter = new Filter({
    glProgram: GlProgram.from({ vertex: defaultFilterVert, fragment: FRAGMENT }),
    resources: { burn: { burnThreshold: { value: 0, type: 'f32' } } },
  })

  override onEnable() {
    this.node.view.filters = [this.filter]
  }

  override onDisable() {
    this.node.view.filters = []
  }

  /** 0 is whole, 1 is gone. */
  set burnThreshold(value: number) {
    this.filter.resources.burn.uniforms.burnThreshold = value
  }
}
