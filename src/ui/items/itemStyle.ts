/** Which optional parts an item cell shows. Icon and frame are always there. */
export enum ITEM_STYLE {
  DEFAULT = 0,
  TOGGLE = 2,
  NAME = 4,
  NUM = 8,
  TIMES = 16,
  SYNTHESIS = 32,
  REDDOT = 64,
  LEVEL = 128,
  STAR = 256,
}
