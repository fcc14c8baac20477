import { defaultWord } from './defaultWord'

/** Signs, digits, Greek letters and lines that people put between the letters of a word. */
const NOISE =
  /[\t\n\r\u0020-\u002B\u002D\u0030-\u003B=@^_{-~\u00A4\u00A7\u00A8\u00B0\u00B1\u00B7\u00D7\u00F7\u02C9\u0391-\u03A1\u03A3-\u03A9\u03B1-\u03C1\u03C3-\u03C9\u2014-\u2016\u2018\u2019\u201C\u201D\u2026\u2030\u203B\u20AC\u2103\u2116\u2160-\u216B\u2190-\u2193\u2208\u220F\u2211\u221A\u221D\u221E\u2220\u2225\u2227-\u222B\u222E\u2234-\u2237\u223D\u2248\u224C\u2260\u2261\u2264\u2265\u226E\u226F\u2299\u22A5\u2312\u2460-\u2469\u2474-\u249B\u2500-\u250E\u2510-\u254B\u25A0\u25A1\u25B2\u25B3\u25C6\u25C7\u25CB\u25CE\u25CF\u2605\u2606\u2640\u2642\u3001-\u3003\u3005\u3008-\u3011\u3013-\u3017\u3220-\u3229\uFE3F\uFF01-\uFF03\uFF06-\uFF09\uFF0B-\uFF0F\uFF1A-\uFF20\uFF3B-\uFF3D\uFF3F\uFF40\uFF5B-\uFF5E\uFFE3]/

const WordEndTag = '__endTag__'

/** Leads from one letter to the next. Under `WordEndTag` it holds an entry when a word ends here. */
interface WordNode extends Map<string, WordNode> {}

interface Options {
  wordList?: string[]
  /** Takes the place of the usual noise. */
  noiseWords?: string
  useDefaultWords?: boolean
}

/** Finds and masks forbidden words, whatever case they have and whatever noise stands between their letters. */
export class SensitiveWordTool {
  private static inst?: SensitiveWordTool
  private map: WordNode = new Map()
  private noiseWordMap?: Set<string>

  static GetInst() {
    SensitiveWordTool.inst ??= new SensitiveWordTool()
    return SensitiveWordTool.inst
  }

  static generateNoiseWordMap(text: string) {
    return new Set(text.split(''))
  }

  static isWordEnd(node: WordNode) {
    return node.has(WordEndTag)
  }

  constructor({ wordList = [], noiseWords = '', useDefaultWords = true }: Options = {}) {
    if (noiseWords) this.setNoiseWords(noiseWords)
    if (useDefaultWords) this.addWords(defaultWord)
    this.addWords(wordList)
  }

  setNoiseWords(text: string) {
    this.noiseWordMap = SensitiveWordTool.generateNoiseWordMap(text)
  }

  addWords(list: string[]) {
    for (const word of list) {
      let node = this.map
      for (const unit of this.filterNoiseChar(word).split('')) {
        const letter = unit.toLowerCase()
        const next: WordNode = node.get(letter) ?? new Map()
        node.set(letter, next)
        node = next
      }
      if (node !== this.map) node.set(WordEndTag, new Map())
    }
  }

  clearWords() {
    this.map.clear()
  }

  filterNoiseChar(text: string) {
    return text
      .split('')
      .filter(unit => !this.isNoise(unit))
      .join('')
  }

  /** The forbidden words as the text writes them, without their noise. */
  match(text: string) {
    const found = new Set<string>()
    for (let start = 0; start < text.length; start++) {
      for (const end of this.wordsFrom(text, start))
        found.add(this.filterNoiseChar(text.slice(start, end + 1)))
    }
    return [...found]
  }

  verify(text: string) {
    for (let start = 0; start < text.length; start++) if (this.wordsFrom(text, start).length) return true
    return false
  }

  /** Masks letter by letter; noise stays. */
  filter(text: string, replacement = '*') {
    let masked = ''
    let covered = -1
    for (let i = 0; i < text.length; i++) {
      covered = Math.max(covered, this.wordsFrom(text, i).at(-1) ?? -1)
      masked += i <= covered && !this.isNoise(text[i]) ? replacement : text[i]
    }
    return masked
  }

  private isNoise(unit: string) {
    return this.noiseWordMap ? this.noiseWordMap.has(unit) : NOISE.test(unit)
  }

  /** Where the words that begin at `start` end, shortest first. */
  private wordsFrom(text: string, start: number) {
    const ends: number[] = []
    if (this.isNoise(text[start])) return ends
    let node = this.map
    for (let i = start; i < text.length; i++) {
      if (this.isNoise(text[i])) continue
      const next = node.get(text[i].toLowerCase())
      if (!next) break
      if (SensitiveWordTool.isWordEnd(next)) ends.push(i)
      node = next
    }
    return ends
  }
}
