import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Currency } from '@/core/components/amounts/Currency'
import { DetailsCard } from '@/core/components/cards/DetailsCard'
import { fitLine } from '@/core/components/cards/fitLine'
import { CertificateIcon, PiggyBankIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { type Amount, formattedNumber } from '@/core/utils/amounts'

export type ProductInfoProps = {
  header?: ReactNode
  info?: { primaryValue?: Amount; secondaryValue?: Amount; tertiaryValue?: Amount; currencyValue?: string }
  labels?: { primaryLabel?: string; secondaryLabel?: string; tertiaryLabel?: string }
  /** only the heading */
  hideInfo?: boolean
  /** Callers give it; the heading has a press of its own. */
  onSelect?: unknown
}

type Line = { label?: string; value?: Amount; variant: string }
type SheetProps = { header?: ReactNode; hideInfo?: boolean; lines: Line[]; end?: ReactNode }

/** Labels with their values under the product's heading. */
const Sheet = ({ header, hideInfo, lines, end }: SheetProps) => (
  <DetailsCard header={header}>
    {!hideInfo && (
      <View style={{ gap: spacing.lg }}>
        {lines.map(({ label, value, variant }, index) => (
          <View key={index} style={{ gap: spacing.xs }}>
            <Text grey variant="caption1">
              {label}
            </Text>
            <Text {...fitLine} variant={variant} style={{ fontVariant: ['tabular-nums'] }}>
              {value}
            </Text>
          </View>
        ))}
        {end}
      </View>
    )}
  </DetailsCard>
)

/** The balances of an account, a card or a loan. */
export const BalanceInfo = ({ header, info = {}, labels = {}, hideInfo }: ProductInfoProps) => (
  <Sheet
    header={header}
    hideInfo={hideInfo}
    lines={[
      { label: labels.primaryLabel, value: formattedNumber(info.primaryValue), variant: 'heading6' },
      { label: labels.secondaryLabel, value: formattedNumber(info.secondaryValue), variant: 'body3' },
    ]}
    end={info.secondaryValue ? <Currency text={info.currencyValue} /> : null}
  />
)

/** The first and last number of a run of prize certificates, and their value. */
export const VTCDetailInfo = ({ header, info = {}, labels = {}, hideInfo }: ProductInfoProps) => (
  <Sheet
    header={header}
    hideInfo={hideInfo}
    lines={[
      { label: labels.primaryLabel, value: info.primaryValue, variant: 'heading7' },
      { label: labels.secondaryLabel, value: info.secondaryValue, variant: 'body3' },
      { label: labels.tertiaryLabel, value: info.tertiaryValue, variant: 'body3' },
    ]}
    end={
      info.tertiaryValue ? (
        <Icon size={30}>
          <CertificateIcon />
        </Icon>
      ) : null
    }
  />
)

/** A deposit's balance, and what it pays when. */
export const DepositDetailInfo = ({ header, info = {}, labels = {}, hideInfo }: ProductInfoProps) => (
  <Sheet
    header={header}
    hideInfo={hideInfo}
    lines={[
      { label: labels.primaryLabel, value: info.primaryValue, variant: 'subtitle1' },
      { label: labels.secondaryLabel, value: info.secondaryValue, variant: 'body3' },
      { label: labels.tertiaryLabel, value: info.tertiaryValue, variant: 'subtitle1' },
    ]}
    end={
      info.tertiaryValue ? (
        <Icon size={30}>
          <PiggyBankIcon />
        </Icon>
      ) : null
    }
  />
)
