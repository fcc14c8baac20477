// The oldest browsers that the game runs in know these functions of ES2023 and none of the others.

interface Array<T> {
  findLast<S extends T>(isWanted: (value: T, index: number, all: T[]) => value is S): S | undefined
  findLast(isWanted: (value: T, index: number, all: T[]) => unknown): T | undefined
  findLastIndex(isWanted: (value: T, index: number, all: T[]) => unknown): number
}

interface ReadonlyArray<T> {
  findLast<S extends T>(isWanted: (value: T, index: number, all: readonly T[]) => value is S): S | undefined
  findLast(isWanted: (value: T, index: number, all: readonly T[]) => unknown): T | undefined
  findLastIndex(isWanted: (value: T, index: number, all: readonly T[]) => unknown): number
}
