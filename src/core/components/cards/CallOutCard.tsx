import { StyleSheet, View } from 'react-native'
import { withAnalytics } from '@/core/analytics/withAnalytics'
import { Touchable } from '@/core/components/buttons/Touchable'
import type { IconProps } from '@/core/components/icons/Icon'
import { VelmoraLogo } from '@/core/components/logos/VelmoraLogo'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { ActionIcon } from './ActionIcon'
import { Base, type CardBaseProps } from './Base'
import { IconOnCard } from './IconOnCard'

type Props = Omit<CardBaseProps, 'children'> & {
  title?: string
  desc?: string
  /** shows the bank's logo instead of the icon, and nothing at the end */
  logo?: boolean
  leftIconProps?: Parameters<typeof IconOnCard>[0]
  themeVariant?: IconProps['themeVariant']
  rightIcon?: boolean
  dismissable?: boolean
  onDismiss?: () => void
}

function Card({
  title,
  desc,
  logo,
  leftIconProps,
  themeVariant,
  rightIcon = true,
  dismissable,
  onDismiss,
  onPress,
  testID,
  ...card
}: Props) {
  const call = (
    <>
      {logo ? (
        <VelmoraLogo />
      ) : (
        <IconOnCard
          component={leftIconProps?.component}
          iconProps={{ chip: true, themeVariant, ...leftIconProps?.iconProps }}
        />
      )}
      <View style={styles.texts}>
        <Text variant="subtitle3">{title}</Text>
        {!!desc && <Text variant="paragraph5">{desc}</Text>}
      </View>
    </>
  )
  if (logo || !rightIcon || !dismissable)
    return (
      <Base {...card} onPress={onPress} testID={testID}>
        <View style={styles.row}>
          {call}
          {!logo && rightIcon && <ActionIcon />}
        </View>
      </Base>
    )
  // Two controls side by side: a screen reader doesn't find a control within another one.
  return (
    <Base {...card} hidePadding style={[styles.row, card.style]}>
      <Touchable onPress={onPress} testID={testID} style={[styles.row, styles.call]}>
        {call}
      </Touchable>
      <View style={styles.dismiss}>
        <ActionIcon dismissable onPress={onDismiss} />
      </View>
    </Base>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  texts: { flex: 1, gap: spacing.xs },
  call: { flex: 1, padding: spacing.md, paddingEnd: 0 },
  dismiss: { alignSelf: 'flex-start', margin: spacing.md, marginStart: 0 },
})

/** A card with a call to action. A press is reported under its `analyticsId`. */
export const CallOutCard = withAnalytics()(Card)
