/*
 * Turns numbers into arguments for a bound text: the setters choose an id and hand the base class
 * either the plain number or a LocalizationParams from numberFormats. isRefresh tells whether the
 * last setter went through SetCurrencyNum, so that a language change knows whether the short form
 * must be picked again.
 */
import { LocalizationLable } from './localizationLable'
import { GetScienceNum, get_how_long_ago } from './numberFormats'

/** Shows numbers short enough to read at a glance, and ages. Without a number it repeats the last one. */
export class LocalizationCurrency extends LocalizationLable {
  private _num = 0
  /** The short form depends on the language. */
  private isRefresh = false

  SetCurrencyNum(n?: number | null) {
    this.isRefresh = true
    this._num = n ?? this._num
    this.langId ||= 'empty'
    this.SetParams(GetScienceNum(this._num))
  }

  SetFF(n?: number | null, id = 'Public.FF') {
    this.langId = id
    this.SetCurrencyNum(n)
  }

  SetAttVal(n?: number | null, id = 'Public.attVal') {
    this.langId = id
    this.SetCurrencyNum(n)
  }

  SetGoodNumber(n?: number | null, id = 'Public.itemNum') {
    this.langId = id
    this.SetCurrencyNum(n)
  }

  SetProgressNumber(done: number, needed: number, id = 'Pubiic.Prog') {
    this.isRefresh = false
    this.SetLangId(id, GetScienceNum(done), GetScienceNum(needed))
  }

  SetPercent(n?: number | null, id = 'Public.AddPercent') {
    this.isRefresh = false
    this._num = n ?? this._num
    this.SetLangId(id, this._num)
  }

  SetDotNum(n: number, id = 'empty') {
    this.isRefresh = false
    if (n > 99) this.SetLangId('empty', '···')
    else this.SetLangId(id, n)
  }

  HowlongAgo(ms?: number | null, id = 'empty') {
    this.isRefresh = false
    this._num = ms ?? this._num
    this.SetLangId(id, get_how_long_ago(this._num))
  }

  /**
   * Chinese and English shorten at different units, so the stored number is formatted anew: 123456
   * goes from 123.4K to 12.34万. Resolving the old argument again would keep the id of the K form.
   */
  override refresh() {
    if (this.isRefresh) this.SetCurrencyNum()
    else super.refresh()
  }
}
