import { Icon } from '@/core/components'
import { BanknoteIcon, VaultIcon } from '@/core/components/icons/drawings'
import { useTheme } from '@/core/theme/theme'
import { getCurrencyFlag, getFlag } from '@/core/utils/flags'
import { THEMES, USERTYPES } from '@/themes/segments'
import { selectThemeForSegment } from '@/themes/selectTheme'
import { InvestmentCurrency, isCcyXauXag } from '../../vocabulary'
import type { Payee } from '../types'

const SIZE = 40

const getThemeToApply = () =>
  selectThemeForSegment({ userSegments: THEMES.CONVENTIONALGOLD, userType: USERTYPES.RETAIL, countryCode: 'AE' })

/** The flag of a country or a currency, where there is one. */
function getValidFlag(code: string | undefined, byCurrency: boolean) {
  const flag = byCurrency ? getCurrencyFlag(code)?.flag : getFlag(code)
  return typeof flag === 'object' && !isCcyXauXag(code) ? flag : undefined
}

/** Stands in for a flag: gold is golden in every segment. */
function XauXagFlagHandler({ currency }: { currency?: string }) {
  const theme = useTheme()
  const grey = theme.get('neutral.BlueishGray')
  const metal = currency === InvestmentCurrency.XAU ? getThemeToApply().get('primary') : grey
  return isCcyXauXag(currency) ? (
    <Icon chip chipSize={SIZE} bgcolour={metal} colour={theme.get('background')}>
      <VaultIcon />
    </Icon>
  ) : (
    <Icon chip chipSize={SIZE} bgcolour={theme.get('neutral.200')} colour={grey}>
      <BanknoteIcon />
    </Icon>
  )
}

export function Flag({ currency, country }: { currency?: string; country?: string }) {
  const flag = getValidFlag(currency || country, Boolean(currency))
  return flag ? <flag.default width={SIZE} height={SIZE} /> : <XauXagFlagHandler currency={currency} />
}

export const PayeeFlag = ({ payee }: { payee: Pick<Payee, 'currency' | 'bankCountryISO'> }) => (
  <Flag currency={payee.currency} country={payee.bankCountryISO} />
)
