import { CardIcon, ChartIcon, ScaleIcon, WalletIcon } from '@/core/components/icons/drawings'
import type { Benefit } from './ProductLanding'

const icons = [ChartIcon, CardIcon, WalletIcon, ScaleIcon]
const listOf = (name: string, count: number, hasHeaders = false) =>
  icons.slice(0, count).map((icon, at): Benefit => {
    const key = `benefits.${name}.benefit${at + 1}`
    return [icon, key, hasHeaders ? { header: `${key}Header` } : {}]
  })

const ConvBasicSavingsBenefits = listOf('convBenefits', 3)
const IslamicBasicSavingsBenefits = listOf('islamicBenefits', 4)
const GoldPvtBasicSavingsBenefits = listOf('goldAndPvtBenefits', 3, true)

const usual = { subTitle: 'subtitle', benefits: ConvBasicSavingsBenefits, debitCardImage: '/UDVMF.png' }
const islamicGold = { subTitle: 'convPvtSubTitle', debitCardImage: '/UDVSI.png' }
const islamicPrivate = { subTitle: 'convPvtSubTitle', debitCardImage: '/UDVIG.png' }

const differences: Record<string, Partial<typeof usual>> = {
  ISLAMIC: { subTitle: 'islamicSubtitle', benefits: IslamicBasicSavingsBenefits, debitCardImage: '/UDVIG.png' },
  CONV_GOLD: { subTitle: 'convGoldSubTitle', debitCardImage: '/UDVSG.png' },
  CONV_PRIVATE: { subTitle: 'convPvtSubTitle', debitCardImage: '/UDVIR.png' },
  ISL_GOLD: islamicGold,
  ISLAMIC_GOLD: islamicGold,
  ISL_PVT: islamicPrivate,
  ISLAMIC_PRIVATE: islamicPrivate,
  CONV_PVT: { benefits: GoldPvtBasicSavingsBenefits },
}

/** How the basic savings account and its card are shown to a segment. */
export const basicSavingsOf = (segment: string) => ({ ...usual, ...differences[segment] })
