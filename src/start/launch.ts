import { app } from '@/core/app'
import { reportError } from '@/core/pcall'
import type { BaseProcedure } from '@/core/procedure'
import { playSound } from '@/core/sounds'
import { director } from '@/engine/director'
import { Node } from '@/engine/node'
import { screen } from '@/engine/screen'
import { Button } from '@/engine/widgets/button'
import { Application } from './application'
import { LoadingProcedure } from './loadingProcedure'

/** Frames a second while the game is played. */
const TARGET_FRAME_RATE = 45

/** Begins a run: the services first, then the procedures one after the other. */
export function launch(first: new () => BaseProcedure = LoadingProcedure) {
  const node = new Node('app')
  screen.scene.addChild(node)
  node.addComponent(Application)
  director.onError = reportError
  Button.touchEnded = button => {
    if (!button.disabledAudio) playSound('button')
  }
  director.frameRate = TARGET_FRAME_RATE
  app.procedure.Change(first)
}
