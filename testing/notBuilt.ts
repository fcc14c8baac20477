/** Requests that no feature of the server answers yet. */
export const notBuilt: number[] = [
  104001, // free pick of a hero
  111011, // recruiting at events
  113001, // lottery
  114001, // friends
  121009, // guild
  122029, // lucky wheel
  128001, // world boss
  122001, // activities
  122023, // limited packs
  148001, // exploring
  153001, // camp
  153015, // camp log
]
