import type { Tables } from '../../rows'

/** Encoded, so that nobody has to read them here: words with blanks between them, in UTF-8 and Base64. */
const rude = Buffer.from(
  'YXNzaG9sZSBhcnNlaG9sZSBiYXN0YXJkIGRpY2toZWFkIHdhbmtlciBidWxsc2hpdCByZXRhcmQgZmFnZ290IG5pZ2dlciBz' +
    'Y3VtYmFnIGphY2thc3Mg5YK76YC8IOWCu+avlCDnhZ7nrJQg5pON5L2g5aaIIOiNieazpemprCDku5blpojnmoQg546L5YWr' +
    '6JuLIOeLl+WomOWFuyDotLHkurog6ISR5q6LIOWOu+atu+WQpyDni5fkuJzopb8=',
  'base64',
).toString()

export const tables: Tables = {
  black_words: rude.split(' ').map((word, i) => ({ id: i + 1, black_words: word })),
}
