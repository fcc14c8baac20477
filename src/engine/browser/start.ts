import {
  ColorMatrixFilter,
  Container,
  extensions,
  FilterPipe,
  FilterSystem,
  Rectangle,
  RenderTexture,
  Sprite,
  Texture,
  Ticker,
  WebGLRenderer,
} from 'pixi.js'
import { audioDevice } from '../audio'
import { BEFORE_UPDATE, director } from '../director'
import { FilePicture } from '../pictures/filePicture'
import { drawing } from '../pictures/picture'
import { TextPicture } from '../pictures/textPicture'
import { forgetTexts } from '../pictures/textStyle'
import { remote } from '../remotePicture'
import { screen } from '../screen'
import { touchCancel, touchEnd, touchMove, touchStart, turnWheel } from '../touch'
import { EditBox } from '../widgets/editBox'
import { WebPage } from '../widgets/webPage'
import { PageAudio } from './audio'
import { BrowserFrame } from './browserFrame'
import { covered, Margins } from './margins'
import { PageEditor } from './pageEditor'
import { Sides } from './sides'
import { drawTexts } from './texts'
import { uploadArrived } from './upload'
// PixiJS would compile functions, which the page's content policy forbids.
import 'pixi.js/unsafe-eval'
// A renderer draws only kinds of pictures that are there before it.
import '../pictures/label'
import '../pictures/shape'
import '../pictures/sprite'

/** Milliseconds of a frame in which more may begin of what can wait. */
const PATIENCE = 12

/** More pixels than this cost a phone much and show little. */
const MAX_RATIO = 2

/** Draws the scene on the page, frame by frame, and brings it the page's touches. */
export async function startScreen(page: HTMLElement) {
  const renderer = await newRenderer()
  // The clocks of PixiJS run with our frames, not beside them.
  const clocks = [Ticker.shared, Ticker.system]
  for (const clock of clocks) {
    clock.autoStart = false
    clock.stop()
  }
  const { canvas } = renderer
  canvas.style.touchAction = 'none'
  page.append(canvas)
  const sides = new Sides(page)
  const margins = new Margins(renderer)

  prepareGray(renderer)
  drawing.still = (target, ...place) =>
    renderer.generateTexture({
      target,
      frame: new Rectangle(...place),
      resolution: drawing.textResolution,
    })
  const stage = new Container()
  const draw = () => {
    renderer.render(stage)
    margins.refresh()
  }
  let fitted = 0
  const fit = () => {
    fitted = devicePixelRatio
    const { above, below } = covered(page)
    const height = page.clientHeight - above - below
    screen.resize(page.clientWidth, height, above)
    const { pixels } = screen
    const ratio = Math.min(MAX_RATIO, fitted)
    // The browser's zoom leaves the number of pixels as it is, and PixiJS would leave all the rest too.
    if (ratio !== renderer.resolution) renderer.resize(1, 1)
    renderer.resize(screen.width * pixels, page.clientHeight, ratio)
    stage.scale.set(pixels)
    stage.y = above + height
    sides.fit()
    margins.fit(above, below)
    // Its new canvas is black, and the next frame may take long.
    draw()
    if (drawing.textResolution === pixels * ratio) return
    drawing.textResolution = pixels * ratio
    redrawTexts()
  }
  fit()
  addEventListener('resize', fit)
  // A window that moves to a screen with finer pixels keeps its size.
  director.on(BEFORE_UPDATE, () => fitted !== devicePixelRatio && fit())

  document.fonts.addEventListener('loadingdone', () => {
    forgetTexts()
    redrawTexts()
  })
  // A phone may take away what lies in the graphics card; PixiJS then still believes in some of it.
  canvas.addEventListener('webglcontextrestored', () => {
    renderer.resetState()
    // The one that was on its way begins anew.
    for (const picture of FilePicture.arrived) picture.lines = 0
  })
  remote.load = async url => {
    const image = new Image()
    image.crossOrigin = 'anonymous'
    image.src = url
    await image.decode()
    return Texture.from(image)
  }

  listen(canvas)
  EditBox.editor = new PageEditor(canvas)
  WebPage.frame = new BrowserFrame(canvas)
  audioDevice.current = new PageAudio()

  director.inPhase('draw', () => {
    const { view } = screen.scene
    if (view.parent !== stage) {
      stage.removeChildren()
      stage.addChild(view)
    }
    uploadArrived(renderer)
    drawTexts(renderer)
    draw()
    sides.refresh(renderer)
    for (const clock of clocks) clock.update()
  })
  runFrames()
}

async function newRenderer() {
  // Of what PixiJS would add by itself we need this alone: touches are the engine's own.
  extensions.add(FilterSystem, FilterPipe)
  const renderer = new WebGLRenderer()
  await renderer.init({
    background: '#000000',
    // Small pixels hide their edges, and smoothing them costs a phone much.
    antialias: devicePixelRatio < 2,
    autoDensity: true,
    skipExtensionImports: true,
    // Phones close a page that holds much. What a closed screen showed goes soon, and comes from its file again.
    gcMaxUnusedTime: 15_000,
    gcFrequency: 5_000,
  })
  const { context, gl } = renderer
  if (context.webGLVersion < 2) throw new Error('There is only WebGL 1')
  FilePicture.largest = gl.getParameter(gl.MAX_TEXTURE_SIZE)
  return renderer
}

function prepareGray(renderer: WebGLRenderer) {
  const gray = new ColorMatrixFilter({ resolution: 'inherit' })
  gray.desaturate()
  drawing.grayFilter = gray
  drawing.warmUp = () => {
    const dot = new Sprite(Texture.WHITE)
    dot.filters = [gray]
    renderer.render({ container: dot, target: RenderTexture.create({ width: 1, height: 1 }) })
    dot.destroy()
  }
}

/** Screens draw at their own rate: a frame that comes too early for the wanted rate is left out. */
function runFrames() {
  director.patience = PATIENCE
  let next = 0
  const loop = (now: number) => {
    requestAnimationFrame(loop)
    if (now < next - 2) return
    next = Math.max(next + 1000 / director.frameRate, now)
    director.frame(now)
  }
  requestAnimationFrame(loop)
}

function redrawTexts() {
  for (const text of screen.scene.getComponentsInChildren(TextPicture)) text.redraw()
}

function listen(canvas: HTMLCanvasElement) {
  const at = (event: MouseEvent) => {
    const box = canvas.getBoundingClientRect()
    return screen.toWorld({ x: event.clientX - box.left, y: event.clientY - box.top })
  }
  canvas.addEventListener('pointerdown', event => {
    // Only a mouse has other buttons.
    if (event.button) return
    canvas.setPointerCapture(event.pointerId)
    touchStart(event.pointerId, at(event))
  })
  canvas.addEventListener('pointermove', event => touchMove(event.pointerId, at(event)))
  canvas.addEventListener('pointerup', event => touchEnd(event.pointerId, at(event)))
  canvas.addEventListener('pointercancel', event => touchCancel(event.pointerId))
  // While a menu is open, the page doesn't hear of a release.
  canvas.addEventListener('contextmenu', event => event.preventDefault())
  canvas.addEventListener(
    'wheel',
    event => {
      // Then it zooms the page.
      if (event.ctrlKey) return
      const { pixels } = screen
      turnWheel(at(event), { x: event.deltaX / pixels, y: event.deltaY / pixels })
    },
    { passive: true },
  )
}
