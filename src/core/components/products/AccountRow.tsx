import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'
import { Balance } from '@/core/components/amounts/Balance'
import { Touchable } from '@/core/components/buttons/Touchable'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { makeStyles } from '@/core/theme/theme'
import type { Amount } from '@/core/utils/amounts'
import { Segment, StackCount, Title, type TitleProps } from './ProductCardParts'

export const ACCOUNT_ROW_HEIGHT = 64

export type AccountLinesProps = Pick<TitleProps, 'icon' | 'customIcon'> & {
  name?: string
  /** its number, or another detail that distinguishes it */
  identifier?: string
  amount?: Amount
  currency?: string
  /** shows the currency even without an amount */
  showAmountAlways?: boolean
  label?: string
  extraLabel?: string
  grayLabel?: string
  /** dormant or blocked: icon and labels are grey */
  inActiveStatus?: boolean
  /** how many further cards belong to it */
  noOfCards?: number | string
  /** first in the row: a card's picture, a flag */
  left?: ReactNode
  /** last in the row: a radio button, an arrow */
  right?: ReactNode
  endStyle?: StyleProp<ViewStyle>
}

/** The layout of every account, card, deposit and loan: its name above its number, and the balance at the end. */
export function AccountLines(props: AccountLinesProps) {
  const { name, identifier, amount, currency, label, extraLabel, grayLabel, inActiveStatus, noOfCards } = props
  const hasAmount = props.showAmountAlways || (amount ?? '') !== ''
  return (
    <View style={styles.lines}>
      {props.left}
      <View style={styles.texts}>
        <View style={styles.names}>
          <Title title={name} icon={props.icon} customIcon={props.customIcon} disabled={inActiveStatus} />
          <View style={styles.details}>
            {!!identifier && (
              <Text grey variant="paragraph5">
                {identifier}
              </Text>
            )}
            {!!grayLabel && <Segment grayed label={grayLabel} />}
            {!!extraLabel && <Segment grayed={inActiveStatus} label={extraLabel} />}
            {!!label && <Segment grayed={inActiveStatus} label={label} />}
            {!!Number(noOfCards) && <StackCount count={noOfCards} />}
          </View>
        </View>
        {hasAmount && (
          <View style={[styles.end, props.endStyle]}>
            <Balance size="row" currency={currency} amount={amount} />
          </View>
        )}
      </View>
      {props.right}
    </View>
  )
}

type Props = AccountLinesProps &
  Pick<ViewProps, 'testID' | 'accessibilityLabel' | 'role' | 'aria-checked' | 'style'> & {
    /** adds a line above, for every row of a list except the first */
    divided?: boolean
    onSelect?: () => void
  }

/** A product as a row of a list. `Product` has the same layout on a card. */
export function AccountRow({ divided, onSelect, style, testID, accessibilityLabel, role, ...lines }: Props) {
  const { line } = useLine()
  const row = {
    ...(role && { role, 'aria-checked': lines['aria-checked'] }),
    testID,
    accessibilityLabel,
    style: [styles.row, divided && line, style],
    children: <AccountLines {...lines} />,
  }
  return onSelect ? <Touchable {...row} onPress={() => onSelect()} /> : <View {...row} />
}

const useLine = makeStyles((theme) =>
  StyleSheet.create({ line: { borderTopWidth: 1, borderTopColor: theme.get('neutral.200') } }),
)

const styles = StyleSheet.create({
  row: { minHeight: ACCOUNT_ROW_HEIGHT, justifyContent: 'center', paddingVertical: spacing.sm },
  lines: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  // With large text, the balance wraps below the names.
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing.sm },
  names: { flex: 1, minWidth: '42%', gap: spacing.xxs },
  details: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing.sm, rowGap: spacing.xs },
  end: { maxWidth: '100%', marginStart: 'auto' },
})
