/*
 * Turns a look into a full set of slot drawings by dressing a person first and then replacing
 * parts. The human face goes before the head of the kind is added, or eyes and mouths the head
 * lacks would remain. Later spreads win, so bodies override clothes.
 */
import { PLAIN_LOOK } from '../people/look'
import { type Parts, person } from '../people/person'
import { bareBody, bruteBody, robotBody } from './bodies'
import { HEADS } from './heads'
import { type Kind, type MonsterLook, PLAIN_MONSTER } from './look'

/**
 * A kind missing here, such as zombie or tv, keeps the human clothes; a boss ignores this table.
 */
const BODIES: Partial<Record<Kind, typeof bareBody>> = {
  robot: robotBody,
  washer: robotBody,
  teddy: bareBody,
  rat: bareBody,
  frog: bareBody,
  pigeon: bareBody,
  cactus: bareBody,
  slime: bareBody,
}
const FACE_SLOT = /眼|嘴/

/** Draws a monster in the slots of people, so that animations, weapons and hats fit it too. */
export function monster(given: Partial<MonsterLook> & { kind: Kind }, boss = false): Parts {
  const look = { ...PLAIN_LOOK, ...PLAIN_MONSTER, ...given }
  const human = Object.entries(person(look)).filter(([slot]) => !FACE_SLOT.test(slot))
  // The front fist is taken out because a boss must not have it: bruteBody draws fists on its
  // forearms.
  const { yifu右手前: fist, ...clothes } = Object.fromEntries(human)
  return {
    ...clothes,
    ...HEADS[look.kind](look),
    ...(boss ? bruteBody(look) : { yifu右手前: fist, ...BODIES[look.kind]?.(look) }),
  }
}
