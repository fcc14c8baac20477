import { app } from './app'
import { LocalizationLable } from './localizationLable'

/** Shows what a shop takes off: Chinese names the tenths still to pay, other languages the percentage saved. */
export class LocalizationDiscount extends LocalizationLable {
  private value: number | null = null

  /** Tenths of the price. Without a value it repeats the last one. */
  SetDiscount(value?: number | null) {
    this.value = value ?? this.value ?? 0
    const shown = app.localization.language === 'zh' ? this.value : 100 - 10 * this.value
    this.SetLangId(this.langId || 'Shop.Discount', shown)
  }

  override refresh() {
    if (this.value === null) super.refresh()
    else this.SetDiscount()
  }
}
