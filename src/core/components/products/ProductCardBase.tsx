import type { ComponentType, ReactElement, ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Base, type CardBaseProps } from '@/core/components/cards/Base'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { LineSeparator } from '@/core/components/spacing/LineSeparator'
import { spacing } from '@/core/components/spacing/Spacer'
import { logicalStyle } from '@/core/theme/logicalStyle'
import type { Amount } from '@/core/utils/amounts'
import { AccountLines } from './AccountRow'

export type ProductCardBaseProps = CardBaseProps & {
  title?: string
  leftIcon?: ComponentType<DrawingProps>
  customIcon?: ReactElement
  amount?: Amount
  currency?: string
  /** shows the currency even without an amount */
  showAmountAlways?: boolean
  identifier?: string
  segment?: string
  extraSegment?: string
  grayLabel?: string
  /** how many further cards there are */
  count?: number | string
  rightPaneExtra?: ReactNode
  containerOptions?: { flexEndContainerProps?: ViewStyle }
}

/** The card of an account, card, deposit or loan. Its children are shown below a line. */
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
  const end = containerOptions?.flexEndContainerProps
  return (
    <Base border disabled={disabled} hideBottomPadding={!!children} {...card}>
      <AccountLines
        name={title}
        icon={leftIcon}
        customIcon={customIcon}
        identifier={identifier}
        amount={amount}
        currency={currency}
        showAmountAlways={showAmountAlways}
        label={segment}
        extraLabel={extraSegment}
        grayLabel={grayLabel}
        inActiveStatus={disabled}
        noOfCards={count}
        right={rightPaneExtra}
        endStyle={end && logicalStyle(end)}
      />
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
  line: { paddingTop: spacing.md, paddingBottom: spacing.sm, marginHorizontal: -spacing.md },
  below: { paddingBottom: spacing.sm },
})
