/** A stretch of a run: it prepares itself, then it is entered, then the next one ends it. */
export class BaseProcedure {
  /** 0 not current, 1 preparing, 2 entered. */
  status = 0

  /** Calls `done` when it is ready to be entered, at once or later. */
  onInit(done: () => void) {
    done()
  }
  onEnter() {}
  onQuit() {}
}

export class ProcedureManger {
  current: BaseProcedure | null = null

  Change(procedureClass: new () => BaseProcedure) {
    const next = new procedureClass()
    const last = this.current
    if (last) {
      last.status = 0
      last.onQuit()
    }
    this.current = next
    next.status = 1
    next.onInit(() => {
      if (next.status === 0) return
      next.status = 2
      next.onEnter()
    })
  }
}
