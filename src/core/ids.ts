import { host } from '@/engine/host'

let lastId = 0

/** 1, 2, 3 …, unique within a run. */
export const genOnlyId = () => ++lastId

/** A random id such as "3F2A…-…" that names a player without an account. */
export function generateGuid() {
  const hex = Array.from(host.random(16), byte => byte.toString(16).padStart(2, '0'))
    .join('')
    .toUpperCase()
  return hex.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-')
}
