import { open } from 'lmdb'

// Reads a whole database, and fails when anything in it is damaged. Plain JavaScript: it starts at once.

const [path, isNew] = process.argv.slice(2)
const texts = open({ path, encoding: 'string', readOnly: !isNew })
let count = 0
for (const { value } of texts.getRange()) {
  JSON.parse(value)
  count++
}
const { entryCount } = texts.getStats()
if (count !== entryCount) throw new Error(`${count} of ${entryCount} records can be read`)
