import { StyleSheet, View } from 'react-native'
import { withAnalytics } from '@/core/analytics/withAnalytics'
import type { IconProps } from '@/core/components/icons/Icon'
import { VelmoraLogo } from '@/core/components/logos/VelmoraLogo'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { ActionIcon } from './ActionIcon'
import { Base, type CardBaseProps } from './Base'
import { CardIcon } from './CardIcon'

type Props = Omit<CardBaseProps, 'children'> & {
  title?: string
  desc?: string
  /** the bank's logo in the icon's place, and nothing at the end */
  logo?: boolean
  leftIconProps?: Parameters<typeof CardIcon>[0]
  themeVariant?: IconProps['themeVariant']
  rightIcon?: boolean
  dismissable?: boolean
  onDismiss?: () => void
}

const Card = ({
  title,
  desc,
  logo,
  leftIconProps,
  themeVariant,
  rightIcon = true,
  dismissable,
  onDismiss,
  ...card
}: Props) => (
  <Base {...card}>
    <View style={styles.row}>
      {logo ? (
        <VelmoraLogo />
      ) : (
        <CardIcon
          component={leftIconProps?.component}
          iconProps={{ chip: true, themeVariant, ...leftIconProps?.iconProps }}
        />
      )}
      <View style={styles.texts}>
        <Text variant="subtitle3">{title}</Text>
        {!!desc && <Text variant="paragraph5">{desc}</Text>}
      </View>
      {!logo && rightIcon && (
        <View style={dismissable && styles.top}>
          <ActionIcon dismissable={dismissable} onPress={onDismiss} />
        </View>
      )}
    </View>
  </Base>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  texts: { flex: 1, gap: spacing.xs },
  top: { alignSelf: 'flex-start' },
})

/** A card that calls for something to be done; a press is reported under its `analyticsId`. */
export const CallOutCard = withAnalytics()(Card)
