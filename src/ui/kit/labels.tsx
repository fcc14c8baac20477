import { LocalizationCurrency } from '@/core/localizationCurrency'
import { LocalizationDiscount } from '@/core/localizationDiscount'
import { LocalizationLable } from '@/core/localizationLable'
import type { ComponentClass } from '@/engine/component'
import { Text, Title } from './text'

// Labels whose words a screen sets while it runs: `bind` gives the component that speaks the player's language.

type WordsProps = Parameters<typeof Title>[0]

const words = (Words: ComponentClass<LocalizationLable>, { langId, bind, use, ...props }: WordsProps) => ({
  ...props,
  use: [<Words langId={langId} bind={bind} />, use],
})

/** A headline that the screen fills with `SetLangId` or `SetParams`. */
export const LangTitle = (props: WordsProps) => <Title {...words(LocalizationLable, props)} />
/** Quiet words that the screen fills. */
export const LangText = (props: WordsProps) => <Text {...words(LocalizationLable, props)} />
/** A number in big letters; the screen calls `SetCurrencyNum`, `SetFF`, `SetProgressNumber` … */
export const Amount = (props: WordsProps) => <Title {...words(LocalizationCurrency, props)} />
/** A number in quiet letters. */
export const AmountText = (props: WordsProps) => <Text {...words(LocalizationCurrency, props)} />
/** What a shop takes off. */
export const Discount = (props: WordsProps) => <Title {...words(LocalizationDiscount, props)} />
