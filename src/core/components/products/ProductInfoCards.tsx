import type { ReactNode } from 'react'
import { View } from 'react-native'
import { CurrencyCode } from '@/core/components/amounts/CurrencyCode'
import { DetailsCard } from '@/core/components/cards/DetailsCard'
import { fitLine } from '@/core/components/cards/fitLine'
import { CertificateIcon, PiggyBankIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { type Amount, formatCurrency } from '@/core/utils/amounts'

export type ProductInfoProps = {
  header?: ReactNode
  info?: { primaryValue?: Amount; secondaryValue?: Amount; tertiaryValue?: Amount; currencyValue?: string }
  labels?: { primaryLabel?: string; secondaryLabel?: string; tertiaryLabel?: string }
  /** shows only the heading */
  hideInfo?: boolean
  /** Ignored: the heading has a press handler of its own. */
  onSelect?: unknown
}

type SheetProps = ProductInfoProps & {
  /** The text variants of the values. There are as many values as variants. */
  variants: string[]
  end?: ReactNode
}

/** Labels with their values, below the product's heading. */
function Sheet({ header, info = {}, labels = {}, hideInfo, variants, end }: SheetProps) {
  const lines = [
    { label: labels.primaryLabel, value: info.primaryValue },
    { label: labels.secondaryLabel, value: info.secondaryValue },
    { label: labels.tertiaryLabel, value: info.tertiaryValue },
  ]
  return (
    <DetailsCard header={header}>
      {!hideInfo && (
        <View style={{ gap: spacing.lg }}>
          {variants.map((variant, at) => (
            <View key={at} style={{ gap: spacing.xs }}>
              <Text grey variant="caption1">
                {lines[at]?.label}
              </Text>
              <Text {...fitLine} variant={variant} style={{ fontVariant: ['tabular-nums'] }}>
                {lines[at]?.value}
              </Text>
            </View>
          ))}
          {end}
        </View>
      )}
    </DetailsCard>
  )
}

/** The balances of an account, a card or a loan. */
export const BalanceInfo = ({ info = {}, ...sheet }: ProductInfoProps) => (
  <Sheet
    {...sheet}
    info={{
      primaryValue: formatCurrency(info.primaryValue, info.currencyValue),
      secondaryValue: formatCurrency(info.secondaryValue, info.currencyValue),
    }}
    variants={['heading6', 'body3']}
    end={(info.secondaryValue ?? '') !== '' && <CurrencyCode text={info.currencyValue} />}
  />
)

const certificate = (
  <Icon size={30}>
    <CertificateIcon />
  </Icon>
)

/** The first and last number of a series of prize certificates, and their value. */
export const VTCDetailInfo = (props: ProductInfoProps) => (
  <Sheet {...props} variants={['heading7', 'body3', 'body3']} end={props.info?.tertiaryValue ? certificate : null} />
)

const piggyBank = (
  <Icon size={30}>
    <PiggyBankIcon />
  </Icon>
)

/** A deposit's balance, and the date and amount of its payment. */
export const DepositDetailInfo = (props: ProductInfoProps) => (
  <Sheet {...props} variants={['subtitle1', 'body3', 'subtitle1']} end={props.info?.tertiaryValue ? piggyBank : null} />
)
