const GREEN = 'color: green'
const TEAL = 'color: #00ae9d'

/** The one writer of diagnostic lines. */
export class logger {
  static debug(..._args: unknown[]) {}

  static info(...args: unknown[]) {
    coloured('[info]    ', GREEN, GREEN, args)
  }

  /** What the network does. */
  static message(...args: unknown[]) {
    coloured('[net]   ', TEAL, TEAL, args)
  }

  static messageSend(...args: unknown[]) {
    coloured('[net]   ', TEAL, 'color: #00008B', args)
  }

  static messageReceive(...args: unknown[]) {
    coloured('[net]   ', TEAL, 'color: #008B00', args)
  }

  static warn(...args: unknown[]) {
    console.warn('[wran]    ', ...args)
  }

  static error(...args: unknown[]) {
    console.error('[error]  ', ...args, `\n${new Error().stack}`)
  }
}

/** An account id, key or token as a log line may show it. */
export const masked = (secret: unknown) => (secret ? `${String(secret).slice(0, 2)}***` : '')

const SECRET_FIELD = /("(?:uid|token|key)"\s*:\s*)("[^"]*"|\d+)/gi

/** An answer in JSON as a log line may show it. */
export const maskedJson = (text: string) => text.replace(SECRET_FIELD, '$1"***"')

function coloured(prefix: string, prefixStyle: string, style: string, args: unknown[]) {
  const pieces = [prefix, ...args.map(textOf)].map(piece => `%c${piece.replaceAll('%', '%%')}`)
  console.log(pieces.join(''), prefixStyle, ...args.map(() => style))
}

function textOf(value: unknown) {
  try {
    return String(value)
  } catch {
    return Object.prototype.toString.call(value)
  }
}
