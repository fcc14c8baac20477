import { drawPlace } from './draw/place'

// Draws what `drawAll` tells it, in a process of its own.
process.on('message', async ([module, out]: string[]) => {
  try {
    const { draw, place } = await import(`../${module}`)
    await (draw ? draw(out) : drawPlace(place, out))
    process.send!('')
  } catch (error) {
    process.send!(String((error as Error).stack))
  }
})
// Whoever asked is gone.
process.on('disconnect', () => process.exit())
