import { StyleSheet, View } from 'react-native'
import { useTranslation } from 'react-i18next'
import { reach, Touchable } from '@/core/components/buttons/Touchable'
import { IconChip } from '@/core/components/icons/IconChip'
import { CHIP_SIZE } from '@/core/components/icons/sizes'
import { SegmentLogo } from '@/core/components/logos/SegmentLogo'
import { GUTTER, TOUCH_TARGET } from '@/core/components/scales'
import { Text } from '@/core/components/typography/Text'
import { InputUnlocked } from '@/core/navigation/inputLock'
import { ActionKeys } from '@/core/session/actionKeys'
import { Permission } from '@/core/session/Permission'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { getInitials } from '@/core/utils/texts'

type Props = { fullName?: string; navigateToProfile?: () => void }

/** The bar of signed-in pages: the segment's logo, and the customer's initials, which open the profile. */
export function Auth({ fullName, navigateToProfile }: Props) {
  const theme = useTheme()
  const { t } = useTranslation()
  return (
    <InputUnlocked>
      <View style={[styles.bar, { backgroundColor: theme.get('background') }]}>
        <SegmentLogo logoStyle={{ width: 24, height: 24, nameBeside: true }} />
        <View style={styles.title} />
        <Permission restrictKeys={[ActionKeys.NOTIFICATIONS_VIEW]}>
          <View style={styles.notifications} />
        </Permission>
        <Touchable
          pressedOpacity={1}
          aria-label={navigateToProfile && t('kit.profile')}
          onPress={navigateToProfile}
          style={reach(CHIP_SIZE.S)}
        >
          <IconChip size={CHIP_SIZE.S} color={theme.get('action.50')}>
            <Text variant="subtitle3" maxFontSizeMultiplier={1.3} color={inkOf(theme, 'action')}>
              {getInitials(fullName)}
            </Text>
          </IconChip>
        </Touchable>
      </View>
    </InputUnlocked>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: 72, paddingHorizontal: GUTTER },
  title: { flex: 1 },
  notifications: { width: TOUCH_TARGET, height: TOUCH_TARGET },
})
