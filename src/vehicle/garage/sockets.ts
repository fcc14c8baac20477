/** Where the sockets of a car with so many chips lie on the bench. */
export const SOCKETS: Record<number, [x: number, y: number][]> = {
  2: [
    [-88, 0],
    [88, 0],
  ],
  3: [
    [-184, 34],
    [0, 0],
    [184, 34],
  ],
  4: [
    [-252, 34],
    [-88, 0],
    [88, 0],
    [252, 34],
  ],
}
