import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { CommonActions, type ParamListBase, type PartialState, type TabNavigationState } from '@react-navigation/native'
import { type ComponentType, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Icon, ICON_SIZE, Text, Touchable } from '@/core/components'
import { fitLine } from '@/core/components/cards/fitLine'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { MotionView } from '@/core/components/motion/MotionView'
import { motion, radius } from '@/core/components/scales'
import type { TextKey } from '@/core/i18n/textKeys'
import { inkOf } from '@/core/theme/readableOn'
import { makeStyles, useTheme } from '@/core/theme/theme'

export type TabLook = {
  name: string
  /** The key of the text. */
  label: TextKey
  icon: ComponentType<DrawingProps>
  /** A press always opens the tab's first screen. */
  startsOver?: boolean
}

type Route = BottomTabBarProps['state']['routes'][number]

/** Tabs narrower than this use a smaller font, so that no label is cut. */
const ROOMY = 54
/** A second press within this time, in milliseconds, is ignored. */
const DOUBLE_PRESS = 500

/** The tabs at the bottom of the screen. */
export function TabBar({ state, navigation, tabs }: BottomTabBarProps & { tabs: readonly TabLook[] }) {
  const styles = useStyles()
  const { bottom } = useSafeAreaInsets()
  const isTight = useWindowDimensions().width / tabs.length < ROOMY
  const focused = state.routes[state.index]

  const pressedAt = useRef(0)

  const press = (route: Route, { startsOver }: TabLook) => {
    const isRepeated = route === focused && Date.now() - pressedAt.current < DOUBLE_PRESS
    pressedAt.current = Date.now()
    if (isRepeated) return
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true })
    if (defaultPrevented) return
    const reopened = {
      index: state.routes.indexOf(route),
      routes: state.routes.map((one) => (one === route ? { name: one.name } : one)),
    } as PartialState<TabNavigationState<ParamListBase>>
    const action = startsOver ? CommonActions.reset(reopened) : CommonActions.navigate(route.name)
    if (startsOver || route !== focused) navigation.dispatch({ ...action, target: state.key })
  }

  return (
    <View role="tablist" style={[styles.bar, { paddingBottom: Math.max(bottom, 4) }]}>
      {tabs.map((tab) => {
        const route = state.routes.find(({ name }) => name === tab.name)
        return (
          route && (
            <Tab
              key={tab.name}
              {...tab}
              isTight={isTight}
              active={route === focused}
              onPress={() => press(route, tab)}
            />
          )
        )
      })}
    </View>
  )
}

type TabProps = TabLook & { active: boolean; isTight: boolean; onPress: () => void }

function Tab({ label, icon: Drawing, active, isTight, onPress }: TabProps) {
  const { t } = useTranslation()
  const theme = useTheme()
  const styles = useStyles()
  const ink = inkOf(theme, 'action')
  return (
    <Touchable role="tab" aria-selected={active} aria-label={t(label)} onPress={onPress} style={styles.tab}>
      <View style={styles.icon}>
        <MotionView style={[styles.pill, grow, active ? full : hidden]} />
        <Icon size={ICON_SIZE.L - 2} colour={active ? ink : theme.get('neutral.BlueishGray')}>
          <Drawing />
        </Icon>
      </View>
      <Text
        {...fitLine}
        align="center"
        maxFontSizeMultiplier={1.4}
        style={isTight && styles.small}
        variant={active ? 'caption3' : 'paragraph6'}
        color={active ? ink : theme.get('category.gray.700')}
      >
        {t(label)}
      </Text>
    </Touchable>
  )
}

const grow = { transitionProperty: 'all', transitionDuration: motion.normal } as const
const full = { opacity: 1, transform: [{ scaleX: 1 }] }
const hidden = { opacity: 0, transform: [{ scaleX: 0.5 }] }

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      paddingTop: 6,
      paddingHorizontal: 4,
      // Dark themes use the platform's default background.
      backgroundColor: theme.dark ? undefined : theme.get('surface'),
      boxShadow: '0 -1px 10px rgba(27, 24, 24, 0.08)',
    },
    tab: { flex: 1, minWidth: 0, minHeight: 52, alignItems: 'center', gap: 2 },
    small: { fontSize: 10 },
    icon: { width: '100%', maxWidth: 56, height: 30, alignItems: 'center', justifyContent: 'center', zIndex: 0 },
    pill: {
      zIndex: -1,
      position: 'absolute',
      inset: 0,
      borderRadius: radius.round,
      backgroundColor: theme.get('action.50'),
    },
  }),
)
