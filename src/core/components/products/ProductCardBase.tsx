import type { ComponentType, ReactElement, ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Base, type CardBaseProps } from '@/core/components/cards/Base'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { LineSeparator } from '@/core/components/spacing/LineSeparator'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { logicalStyle } from '@/core/theme/logicalStyle'
import { Currency, Segment, StackCount, Title } from './ProductCardParts'

export type ProductCardBaseProps = CardBaseProps & {
  title?: string
  leftIcon?: ComponentType<DrawingProps>
  customIcon?: ReactElement
  amount?: string | number
  currency?: string
  /** the currency line stays without an amount */
  showAmountAlways?: boolean
  /** short, at the top of the card's end */
  identifier?: string
  segment?: string
  extraSegment?: string
  grayLabel?: string
  /** how many further cards there are */
  count?: number | string
  rightPaneExtra?: ReactNode
  containerOptions?: { flexEndContainerProps?: ViewStyle }
}

/** The card that shows an account, card, deposit or loan; its children stand under a line. */
export function ProductCardBase({
  title,
  leftIcon,
  customIcon,
  amount,
  currency,
  showAmountAlways,
  identifier,
  segment,
  extraSegment,
  grayLabel,
  count = 0,
  rightPaneExtra,
  containerOptions,
  disabled,
  children,
  ...card
}: ProductCardBaseProps) {
  const labels = [
    grayLabel && <Segment key="gray" grayed label={grayLabel} />,
    extraSegment && <Segment key="extra" grayed={disabled} label={extraSegment} />,
    segment && <Segment key="segment" grayed={disabled} label={segment} />,
    rightPaneExtra && <View key="more">{rightPaneExtra}</View>,
  ].filter(Boolean)
  return (
    <Base border disabled={disabled} hideBottomPadding={!!children} {...card}>
      <View style={styles.row}>
        <View style={styles.start}>
          <Title disabled={disabled} title={title} icon={leftIcon} customIcon={customIcon} />
          {(amount || showAmountAlways) && <Currency currency={currency} amount={amount} />}
        </View>
        {!!Number(count) && <StackCount count={count} />}
        <View
          style={[
            styles.end,
            containerOptions?.flexEndContainerProps && logicalStyle(containerOptions.flexEndContainerProps),
          ]}
        >
          {!!identifier && (
            <Text grey variant="caption2" align="right">
              {identifier}
            </Text>
          )}
          {labels.length > 0 && <View style={styles.labels}>{labels}</View>}
        </View>
      </View>
      {children && (
        <>
          <View style={styles.line}>
            <LineSeparator />
          </View>
          <View style={styles.below}>{children}</View>
        </>
      )}
    </Base>
  )
}

const styles = StyleSheet.create({
  // Where the text is large, what stands at the end moves under name and amount.
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  start: { flex: 1, minWidth: '40%', justifyContent: 'space-between', gap: spacing.sm },
  end: { alignItems: 'flex-end', gap: spacing.sm, maxWidth: '50%', marginStart: 'auto' },
  labels: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', alignItems: 'center', gap: 5 },
  line: { paddingTop: spacing.md, paddingBottom: spacing.sm, marginHorizontal: -spacing.md },
  below: { paddingBottom: spacing.sm },
})
