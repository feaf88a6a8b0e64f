import { CardIcon, ChartIcon, ScaleIcon, WalletIcon } from '@/core/components/icons/drawings'
import type { KeyIn } from '@/core/i18n/textKeys'
import type { Benefit } from './components/ProductLanding'

const icons = [ChartIcon, CardIcon, WalletIcon, ScaleIcon]
const listOf = (name: 'convBenefits' | 'islamicBenefits' | 'goldAndPvtBenefits', count: number, hasHeaders = false) =>
  icons.slice(0, count).map((icon, at): Benefit => {
    const key = `benefits.${name}.benefit${at + 1}` as const
    return [icon, key, hasHeaders ? { header: `${key}Header` } : {}]
  })

const ConvBasicSavingsBenefits = listOf('convBenefits', 3)
const IslamicBasicSavingsBenefits = listOf('islamicBenefits', 4)
const GoldPvtBasicSavingsBenefits = listOf('goldAndPvtBenefits', 3, true)

type Look = { subTitle: KeyIn<'codes.casa.products.basicSavingsAccount.screen1'>; benefits: Benefit[] }
const usual: Look = { subTitle: 'subtitle', benefits: ConvBasicSavingsBenefits }
const privileged: Partial<Look> = { subTitle: 'convPvtSubTitle' }

const differences: Record<string, Partial<Look>> = {
  ISLAMIC: { subTitle: 'islamicSubtitle', benefits: IslamicBasicSavingsBenefits },
  CONV_GOLD: { subTitle: 'convGoldSubTitle' },
  CONV_PRIVATE: privileged,
  ISL_GOLD: privileged,
  ISLAMIC_GOLD: privileged,
  ISL_PVT: privileged,
  ISLAMIC_PRIVATE: privileged,
  CONV_PVT: { benefits: GoldPvtBasicSavingsBenefits },
}

export const basicSavingsOf = (segment: string) => ({ ...usual, ...differences[segment] })
