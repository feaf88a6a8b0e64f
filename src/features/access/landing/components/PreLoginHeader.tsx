import { DrawerActions } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useBackArrow } from '@/core/components/headers/backArrow'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { ArrowBackIcon, MenuIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { backOnce } from '@/core/navigation/backPresses'
import { goBackToPreviousRoute, isAtBottom } from '@/core/navigation/navigationService'
import { BrandLine } from '../../shared/Brand'

type Props = {
  middleText?: boolean
  navigation?: { dispatch: (action: ReturnType<typeof DrawerActions.toggleDrawer>) => void }
  /** Adds a back arrow. */
  onBack?: () => void
}

/** The header of the screens before sign-in, with the menu button. */
export function PreLoginHeader({ middleText = false, navigation, onBack }: Props) {
  const { t } = useTranslation()
  // The back key first closes the menu.
  useBackKey(onBack && (() => (isAtBottom() ? onBack() : goBackToPreviousRoute())))
  useBackArrow(Boolean(onBack))
  return (
    <View style={styles.row}>
      {onBack && (
        <Icon touchable isRepeatable size={ICON_SIZE.L} aria-label={t('common.back')} onPress={() => backOnce(onBack)}>
          <ArrowBackIcon />
        </Icon>
      )}
      <BrandLine />
      <View style={styles.middle}>
        {middleText && (
          <Text variant="caption1" align="center">
            {t('prelaunch.signIn')}
          </Text>
        )}
      </View>
      {navigation && (
        <Icon
          touchable
          size={ICON_SIZE.L}
          aria-label={t('prelaunch.menu')}
          onPress={() => navigation.dispatch(DrawerActions.toggleDrawer())}
        >
          <MenuIcon />
        </Icon>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 64, paddingHorizontal: GUTTER, gap: spacing.sm },
  middle: { flex: 1 },
})
