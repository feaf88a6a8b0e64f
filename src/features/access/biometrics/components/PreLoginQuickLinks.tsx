import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { GiftIcon, LocationIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { NAVIGATOR_ATM_LOCATOR, ROUTE_VELMORA_OFFERS } from '@/core/navigation/routeNames'
import type { Navigate } from '@/core/navigation/screenProps'
import { useTheme } from '@/core/theme/theme'

const links = [
  { caption: 'biometric.offers', icon: <GiftIcon />, route: ROUTE_VELMORA_OFFERS },
  { caption: 'biometric.atmBranchLocator', icon: <LocationIcon />, route: NAVIGATOR_ATM_LOCATOR },
] as const

/** Shortcuts to what customers need without signing in. */
export function PreLoginQuickLinks({ navigation }: { navigation: Navigate }) {
  const { t } = useTranslation()
  const theme = useTheme()
  return (
    <View style={styles.row}>
      {links.map(({ caption, icon, route }) => (
        <Touchable key={route} role="link" onPress={() => navigation.navigate(route)} style={styles.link}>
          <Icon chip bgcolour={theme.get('neutral.Field')}>
            {icon}
          </Icon>
          <Text variant="caption2" align="center">
            {t(caption)}
          </Text>
        </Touchable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: spacing.md, paddingTop: spacing.sm },
  link: { flex: 1, maxWidth: 160, alignItems: 'center', gap: spacing.sm, paddingVertical: spacing.sm },
})
