import { type DrawerContentComponentProps, useDrawerStatus } from '@react-navigation/drawer'
import { DrawerActions } from '@react-navigation/native'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Platform, StatusBar, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'
import { reportClick } from '@/core/analytics/reportClick'
import { useCasaJourneyAnalytics } from '@/core/analytics/useCasaJourneyAnalytics'
import { ChevronForwardIcon, CloseIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { CHIP_SIZE, ICON_SIZE } from '@/core/components/icons/sizes'
import { ActionItem } from '@/core/components/lists/ActionItem'
import { SectionedActionList } from '@/core/components/lists/SectionedActionList'
import { GUTTER } from '@/core/components/scales'
import { LanguageSelection } from '@/core/components/sheets/LanguageSelection'
import { Text } from '@/core/components/typography/Text'
import { handleSlideDeeplink } from '@/core/navigation/linking'
import { selectLanguage } from '@/core/state/appActions'
import { useAppSelector } from '@/core/state/useAppSelector'
import { type MenuItem, NavigationMenuItems, preLoginDrawerItems, quickLinksFor } from '../menuItems'

const { moreOptions } = preLoginDrawerItems

/** The drawer menu of the screens before sign-in. */
export function PreLoginDrawerMenu({ state, navigation }: DrawerContentComponentProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { top, bottom } = useSafeAreaInsets()
  const segment = useAppSelector((root) => root.app.setup.userSegments)
  const firstTime = useAppSelector((root) => root.device.info.firstTime)
  const { logAnalyticEvents } = useCasaJourneyAnalytics('Welcome', 'LandingPage')
  const [choosesLanguage, chooseLanguage] = useState(false)
  const isClosed = useDrawerStatus() === 'closed'
  const toggle = () => navigation.dispatch(DrawerActions.toggleDrawer())

  const press = ({ event, click, key, route = '', type }: MenuItem) => {
    if (event) logAnalyticEvents({ gaEventName: event })
    if (click) reportClick(click)
    toggle()
    if (key === NavigationMenuItems.DEEPLINK) handleSlideDeeplink({ url: route, navigation })
    else if (key === NavigationMenuItems.CHANGE_LANGUAGE) chooseLanguage(true)
    else navigation.navigate(route, type && { type })
  }

  const sections = [
    {
      sectionLabel: 'quickLinks' as const,
      data: quickLinksFor(state.routeNames[state.index] ?? '', segment, firstTime === true),
    },
    { sectionLabel: 'moreOptions' as const, data: moreOptions },
  ].filter(({ data }) => data.length)

  return (
    <View style={[styles.menu, isClosed && hidden, { paddingTop: top, paddingBottom: bottom }]}>
      {!isClosed && <StatusBar barStyle="dark-content" />}
      <View style={styles.header}>
        <Icon touchable size={ICON_SIZE.L} themeVariant="text" aria-label={t('common.close')} onPress={toggle}>
          <CloseIcon />
        </Icon>
      </View>
      <SectionedActionList
        data={sections}
        contentContainerStyle={styles.list}
        renderSectionHeader={({ section }) => (
          <View style={styles.section} role="heading">
            <Text variant="subtitle3" grey>
              {t(`prelaunch.drawerContent.section.${section.sectionLabel}`)}
            </Text>
          </View>
        )}
        renderItem={({ item }) => (
          <ActionItem
            left={
              <Icon chip chipSize={CHIP_SIZE.S}>
                <item.icon />
              </Icon>
            }
            middleText={t(`prelaunch.drawerContent.links.${item.title}`)}
            right={
              <Icon themeVariant="neutral.700">
                <ChevronForwardIcon />
              </Icon>
            }
            alignRight="center"
            onSelect={() => press(item)}
          />
        )}
      />
      <LanguageSelection
        visible={choosesLanguage}
        onDismiss={() => chooseLanguage(false)}
        onSave={({ code }) => {
          chooseLanguage(false)
          dispatch(selectLanguage(code))
        }}
      />
    </View>
  )
}

/** Screen readers on phones skip a closed menu. In a browser the tab key would still reach it. */
const hidden = Platform.select<ViewStyle>({
  web: { visibility: 'hidden', transition: 'visibility 0.3s' } as object,
  default: {},
})

const styles = StyleSheet.create({
  menu: { flex: 1 },
  header: { height: 64, paddingHorizontal: GUTTER, alignItems: 'flex-end', justifyContent: 'center' },
  list: { paddingHorizontal: GUTTER },
  section: { paddingTop: 24, paddingBottom: 8, backgroundColor: '#ffffff' },
})
