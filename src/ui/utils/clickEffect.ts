/** Set to false by whoever answers a tap with an effect of its own: that tap shows no other. */
export const clickEffect = { isclickEffect: true }
