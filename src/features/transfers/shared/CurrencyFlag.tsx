import { Icon } from '@/core/components'
import { BanknoteIcon, VaultIcon } from '@/core/components/icons/drawings'
import { useTheme } from '@/core/theme/theme'
import { getCurrencyFlag, getFlag } from '@/core/utils/flags'
import { THEMES, USERTYPES } from '@/themes/segments'
import { selectThemeForSegment } from '@/themes/selectTheme'
import { InvestmentCurrency, isCcyXauXag } from './vocabulary'

const getThemeToApply = () =>
  selectThemeForSegment({ userSegments: THEMES.CONVENTIONALGOLD, userType: USERTYPES.RETAIL, countryCode: 'AE' })

/** The flag of a country or a currency, if there is one. */
function getValidFlag(code: string | undefined, byCurrency: boolean) {
  const flag = byCurrency ? getCurrencyFlag(code)?.flag : getFlag(code)
  return typeof flag === 'object' && !isCcyXauXag(code) ? flag : undefined
}

/** Replaces the flag for metals, in the same gold for every segment. */
function XauXagFlagHandler({ currency, size }: { currency?: string; size: number }) {
  const theme = useTheme()
  const grey = theme.get('neutral.BlueishGray')
  const metal = currency === InvestmentCurrency.XAU ? getThemeToApply().get('primary') : grey
  return isCcyXauXag(currency) ? (
    <Icon chip chipSize={size} bgcolour={metal} colour={theme.get('background')}>
      <VaultIcon />
    </Icon>
  ) : (
    <Icon chip chipSize={size} bgcolour={theme.get('neutral.200')} colour={grey}>
      <BanknoteIcon />
    </Icon>
  )
}

/** The flag of the currency, or of the country if there is no currency. */
export function CurrencyFlag({ code, country, size = 40 }: { code?: string; country?: string; size?: number }) {
  const flag = getValidFlag(code || country, Boolean(code))
  return flag ? <flag.default width={size} height={size} /> : <XauXagFlagHandler currency={code} size={size} />
}
