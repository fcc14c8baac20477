/** How a drop gives its entries. */
export enum DropKind {
  /** Each by a chance of its own. */
  EACH = 1,
  ONE_OF,
  /** The player takes one. */
  CHOICE,
}
