import { Platform, StyleSheet, View } from 'react-native'
import { buttonLook } from '@/core/components/buttons/buttonLook'
import { Base } from '@/core/components/cards/Base'
import { fitLine } from '@/core/components/cards/fitLine'
import { LeftToRight } from '@/core/components/forms/LeftToRight'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useTheme } from '@/core/theme/theme'

type Props = {
  info?: string
  infoDetail?: string
  infoDetailDesc?: string
  /** the label of the coloured panel, which is hidden without one */
  action?: string
  onSelect?: () => void
  touchable?: boolean
  shadow?: boolean
  hideAvatar?: boolean
}

/** A card with a text and its action. */
export function InfoActionCard({
  info,
  infoDetail,
  infoDetailDesc,
  action,
  onSelect,
  touchable = true,
  shadow = true,
  hideAvatar = false,
}: Props) {
  const button = buttonLook({}, useTheme(), Platform.OS)
  return (
    <Base
      hidePadding
      flat={!shadow}
      onPress={touchable ? onSelect : undefined}
      style={[styles.card, shadow && styles.round]}
    >
      {!hideAvatar && <View style={styles.avatar} />}
      <View style={styles.texts}>
        <Text variant="heading7">{info}</Text>
        <LeftToRight style={styles.detail}>
          <Text variant="subTitle2">{infoDetail}</Text>
          <Text {...fitLine} variant="subtitle3" style={styles.amount}>
            {infoDetailDesc}
          </Text>
        </LeftToRight>
      </View>
      {!!action && (
        <View style={[styles.action, { backgroundColor: button.color }]}>
          <Text align="center" variant="subTitle2" color={String(button.labelStyle.color)}>
            {action}
          </Text>
        </View>
      )}
    </Base>
  )
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', minHeight: 60, marginVertical: 5, borderRadius: 0 },
  round: { borderRadius: 10 },
  avatar: {
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: '#ddd',
    alignSelf: 'center',
    marginStart: spacing.md,
  },
  texts: {
    flex: 1,
    justifyContent: 'center',
    marginHorizontal: 12,
    paddingVertical: spacing.xs,
  },
  detail: { flexWrap: 'wrap', alignSelf: 'flex-start', alignItems: 'baseline', columnGap: spacing.sm },
  amount: { fontVariant: ['tabular-nums'] },
  action: {
    minWidth: 72,
    paddingHorizontal: spacing.sm,
    justifyContent: 'center',
    borderTopEndRadius: 6,
    borderBottomEndRadius: 6,
  },
})
