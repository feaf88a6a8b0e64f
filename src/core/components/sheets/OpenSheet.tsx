import { memo, type ReactNode, useEffect, useRef, useState } from 'react'
import {
  type DimensionValue,
  type GestureResponderEvent,
  type ModalProps,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native'
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler'
import Animated from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { OverlayHost } from '@/core/components/banners/Overlay'
import { AboveKeyboard } from '@/core/components/layouts/AboveKeyboard'
import { EdgedScroll } from '@/core/components/layouts/EdgedScroll'
import { GUTTER, radius, shadow } from '@/core/components/scales'
import { useSheetScrolls } from '@/core/components/typography/useLargeText'
import { useIsLeftOver } from '@/core/navigation/doublePress'
import { InputLock } from '@/core/navigation/inputLock'
import { makeStyles } from '@/core/theme/theme'
import { HBar } from './HBar'
import { nameDialog } from './nameDialog'
import { type SheetAnimation, useSheetMotion } from './useSheetMotion'
import { Window } from './Window'

export type SheetProps = Omit<ModalProps, 'onDismiss' | 'style' | 'animationType' | 'visible'> & {
  /** When this turns false, the sheet leaves the screen and then calls `onGone`. */
  visible: boolean
  onGone: () => void
  onDismiss?: () => void
  /** A tap outside the sheet's controls closes it. */
  dismissable?: boolean
  /** Dims the screen behind. */
  backdrop?: boolean
  /** Shows the grab handle. */
  topbar?: boolean
  color?: string
  minHeight?: DimensionValue
  maxHeight?: DimensionValue
  noRightPadding?: boolean
  /** For fields and lists: the content does its own scrolling, and no tap closes the sheet. */
  useViewInContent?: boolean
  /** Only a tap outside the sheet closes it, not one on its background. */
  keepsTaps?: boolean
  /**
   * Above and below the scrolling content. They only scroll with it if there is too little space. Put no text field
   * there: they are remounted when the keyboard opens.
   */
  header?: ReactNode
  footer?: ReactNode
  /** Whether the sheet scrolls its content. Lists do their own scrolling. */
  scrolls?: boolean
  animationType?: SheetAnimation
  style?: StyleProp<ViewStyle>
}

type Point = { pageX: number; pageY: number }

/** The mounted sheet, over the dimmed page. */
export function OpenSheet({
  visible,
  onDismiss,
  dismissable = true,
  backdrop = false,
  topbar = false,
  color,
  minHeight = 110,
  maxHeight = '90%',
  noRightPadding = false,
  useViewInContent = false,
  keepsTaps = false,
  header,
  footer,
  scrolls = !useViewInContent,
  animationType = 'slide',
  onRequestClose = dismissable ? onDismiss : undefined,
  style,
  onGone,
  children,
  ...modal
}: SheetProps) {
  const styles = useStyles()
  const { bottom, top } = useSafeAreaInsets()
  const close = dismissable && onDismiss ? () => onDismiss() : undefined
  const isLeftOver = useIsLeftOver(undefined, true)
  // Otherwise a double press would open the sheet and close it again.
  const tapOutside = (event: GestureResponderEvent) => isLeftOver(event) || close?.()
  const start = useRef<Point>({ pageX: 0, pageY: 0 })
  const area = useRef<ViewInstance>(null)
  useEffect(() => nameDialog(area.current))
  const [room, setRoom] = useState(0)
  const [needed, setNeeded] = useState(0)
  const { pull, dimStyle, sheetStyle, measure } = useSheetMotion({
    visible,
    animation: animationType,
    onPullDown: close,
    // On a long text the gesture scrolls the text instead.
    pullAnywhere: scrolls && needed <= room + 1,
    onGone,
  })

  const end = noRightPadding ? 0 : GUTTER
  // Edges and the footer span the full width, and the shadows of cards aren't clipped.
  const outward = { marginStart: -GUTTER, marginEnd: -end }
  const foot = footer && <View style={outward}>{footer}</View>
  const { scrollsAll, hidesEnds, onLayout } = useSheetScrolls()
  const isOneScroll = scrolls && scrollsAll
  const hasFixedEnds = !(scrolls ? scrollsAll : hidesEnds)
  const sheet = (
    <GestureDetector gesture={pull} touchAction="pan-x">
      <Animated.View
        style={[
          styles.sheet,
          { minHeight, maxHeight, paddingBottom: footer ? bottom : bottom + 12, paddingEnd: end },
          color ? { backgroundColor: color } : undefined,
          style,
          sheetStyle,
        ]}
        onLayout={({ nativeEvent }) => measure(nativeEvent.layout.height)}
        accessibilityViewIsModal
        onAccessibilityEscape={close}
      >
        {topbar && <HBar />}
        <InputLock locked={!visible}>
          <Content leaving={!visible}>
            {hasFixedEnds && header}
            {scrolls ? (
              <EdgedScroll
                roomStyle={[styles.scroll, outward]}
                contentContainerStyle={[styles.grow, { paddingStart: GUTTER, paddingEnd: end }]}
                // Lets the arrow keys scroll a text that contains no control to focus.
                tabIndex={needed > room + 1 ? 0 : undefined}
                alwaysBounceVertical={false}
                onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
                onContentSizeChange={(_width, height) => setNeeded(height)}
              >
                {isOneScroll && header}
                {children}
                {isOneScroll && foot}
              </EdgedScroll>
            ) : (
              children
            )}
            {hasFixedEnds && foot}
          </Content>
        </InputLock>
      </Animated.View>
    </GestureDetector>
  )

  return (
    <Window {...modal} statusBarTranslucent navigationBarTranslucent onRequestClose={onRequestClose}>
      <GestureHandlerRootView style={styles.fill}>
        <OverlayHost>
          <Animated.View style={[StyleSheet.absoluteFill, backdrop && styles.dim, dimStyle]} />
          {/* An iPhone's keyboard also covers the space for the home indicator. */}
          <AboveKeyboard keyboardVerticalOffset={-bottom} style={[styles.fill, { paddingTop: top }]}>
            {useViewInContent || keepsTaps ? (
              <View
                ref={area}
                testID={keepsTaps ? undefined : 'dismissSlideUpModal'}
                onLayout={onLayout}
                style={styles.area}
              >
                {keepsTaps && (
                  <Pressable
                    testID="dismissSlideUpModal"
                    accessible={false}
                    tabIndex={-1}
                    onPress={tapOutside}
                    style={styles.beside}
                  />
                )}
                {sheet}
              </View>
            ) : (
              <Pressable
                ref={area}
                testID="dismissSlideUpModal"
                accessible={false}
                tabIndex={-1}
                onLayout={onLayout}
                onPressIn={({ nativeEvent }) => {
                  start.current = nativeEvent
                }}
                onPress={(event) => {
                  if (isTapOutside(event, start.current)) tapOutside(event)
                }}
                style={styles.area}
              >
                {sheet}
              </Pressable>
            )}
          </AboveKeyboard>
        </OverlayHost>
      </GestureHandlerRootView>
    </Window>
  )
}

/**
 * Ignores a finger that has moved, and a press on a text field, which browsers also report to the elements around it.
 */
function isTapOutside(event: GestureResponderEvent | undefined, start: Point) {
  if (!event) return true
  const { pageX, pageY, target } = event.nativeEvent
  const { tagName = '' } = (target ?? {}) as { tagName?: string }
  return Math.hypot(pageX - start.pageX, pageY - start.pageY) < 12 && !/^(INPUT|TEXTAREA|SELECT)$/.test(tagName)
}

/** Shows the last content while the sheet closes, because the caller may have cleared it already. */
const Content = memo(
  ({ children }: { leaving: boolean; children: ReactNode }) => children,
  (_, next) => next.leaving,
)

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    fill: { flex: 1 },
    area: { flex: 1, justifyContent: 'flex-end', cursor: 'auto', outlineWidth: 0 },
    beside: { ...StyleSheet.absoluteFill, cursor: 'auto', outlineWidth: 0 },
    dim: { backgroundColor: 'rgba(1, 1, 1, 0.4)' },
    sheet: {
      width: '100%',
      maxWidth: 560,
      alignSelf: 'center',
      paddingStart: GUTTER,
      paddingTop: 4,
      borderTopStartRadius: radius.lg,
      borderTopEndRadius: radius.lg,
      backgroundColor: theme.get('surface'),
      boxShadow: shadow.high,
    },
    scroll: { flexGrow: 0, flexShrink: 1 },
    grow: { flexGrow: 1 },
  }),
)
