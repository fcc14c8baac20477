import { patiently } from '../patiently'

/** Builds all figures. It is a tenth of the game's code, and the title has none: it comes with the first one. */
export let runtime: typeof import('./factory')

export async function openRuntime() {
  runtime ??= await patiently(() => import('./factory'))
}
