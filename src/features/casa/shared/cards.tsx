import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon, Text } from '@/core/components'
import { LocationIcon } from '@/core/components/icons/drawings'
import { BenefitRow, type BenefitRowProps } from '@/core/components/lists/BenefitRow'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { makeStyles } from '@/core/theme/theme'
import { getCurrencyFlag } from '@/core/utils/flags'
import { formatIban, formatMobile } from '@/core/utils/masks'
import type { Contact } from './delivery'

export function InfoCard({ mark, title, children }: { mark?: ReactNode; title: string; children?: ReactNode }) {
  const styles = useStyles()
  return (
    <View accessible style={[styles.card, styles.row]}>
      {mark}
      <View style={styles.words}>
        <Text variant="subtitle3">{title}</Text>
        {children}
      </View>
    </View>
  )
}

export function CurrencyMark({ currency }: { currency?: string }) {
  const Flag = getCurrencyFlag(currency)?.flag.default
  return Flag ? <Flag width={32} /> : null
}

export const AccountIbanCard = ({
  accountName,
  ibanNumber,
  ibanPrefix = '',
  flag = 'AED',
}: {
  accountName: string
  ibanNumber?: string
  ibanPrefix?: string
  flag?: string
}) => (
  <InfoCard mark={<CurrencyMark currency={flag} />} title={accountName}>
    {!!ibanNumber && (
      <Text grey variant="paragraph5">
        {ibanPrefix + formatIban(ibanNumber)}
      </Text>
    )}
  </InfoCard>
)

export function DeliveryAddressCard({ addressLines = [], phoneNumber }: Partial<Contact>) {
  const text = useTexts('codes.casa.common.components.deliveryAddressCard')
  return (
    <InfoCard
      mark={
        <Icon>
          <LocationIcon />
        </Icon>
      }
      title={text('title')}
    >
      {!addressLines.length && <Text grey>{text('onFile')}</Text>}
      {addressLines.map((line, at) => (
        <Text grey key={at}>
          {line}
        </Text>
      ))}
      {!!phoneNumber && <Text grey>{formatMobile(`971${phoneNumber.slice(-9)}`)}</Text>}
    </InfoCard>
  )
}

export const IconTextList = ({ rows }: { rows: BenefitRowProps[] }) =>
  rows.map((row) => <BenefitRow key={row.text} {...row} />)

type TableProps = { columns: { header: string; caption?: string }[]; rows: readonly (readonly string[])[] }

/** A table with the first column at the start and the others at the end. */
export function FigureTable({ columns, rows }: TableProps) {
  const styles = useStyles()
  const align = (at: number) => (at ? 'end' : undefined)
  return (
    <View role="table">
      <View role="row" style={styles.line}>
        {columns.map(({ header, caption }, at) => (
          <View role="columnheader" key={at} style={at ? styles.cell : styles.band}>
            <Text variant="subtitle3" align={align(at)}>
              {header}
            </Text>
            {!!caption && (
              <Text variant="paragraph5" grey align={align(at)}>
                {caption}
              </Text>
            )}
          </View>
        ))}
      </View>
      {rows.map((row) => (
        <View role="row" key={row[0]} style={[styles.line, styles.divided]}>
          {row.map((cell, at) => (
            <View role="cell" key={at} style={at ? styles.cell : styles.band}>
              <Text variant={at ? 'subtitle3' : undefined} align={align(at)}>
                {cell}
              </Text>
            </View>
          ))}
        </View>
      ))}
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    card: { padding: spacing.md, borderRadius: radius.lg, backgroundColor: theme.get('neutral.100') },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
    words: { flex: 1, gap: spacing.xxs, alignItems: 'flex-start' },
    line: { flexDirection: 'row', gap: spacing.sm, paddingVertical: spacing.md },
    divided: { borderTopWidth: 1, borderTopColor: theme.get('neutral.200') },
    band: { flex: 3 },
    cell: { flex: 2 },
  }),
)
