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
import { InputLock } from '@/core/navigation/inputLock'
import { makeStyles } from '@/core/theme/theme'
import { HBar } from './HBar'
import { nameDialog } from './nameDialog'
import { type SheetAnimation, useSheetMotion } from './useSheetMotion'
import { Window } from './Window'

export type SheetProps = Omit<ModalProps, 'onDismiss' | 'style' | 'animationType' | 'visible'> & {
  /** A sheet that is no longer visible leaves the screen and then calls `onGone`. */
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
  /** For fields and lists: the content scrolls by itself, and no tap closes the sheet. */
  useViewInContent?: boolean
  /** Only a tap beside the sheet closes it, none on its own ground. */
  keepsTaps?: boolean
  /** These stay in sight above and below what scrolls. */
  header?: ReactNode
  footer?: ReactNode
  /** Whether the sheet scrolls what does not fit; lists do so themselves. */
  scrolls?: boolean
  animationType?: SheetAnimation
  style?: StyleProp<ViewStyle>
}

type Point = { pageX: number; pageY: number }

/** A sheet on the screen, with the dimmed page behind it. */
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
  const began = useRef<Point>({ pageX: 0, pageY: 0 })
  const area = useRef<ViewInstance>(null)
  useEffect(() => nameDialog(area.current))
  const [room, setRoom] = useState(0)
  const [needed, setNeeded] = useState(0)
  const { pull, dimStyle, sheetStyle, measure } = useSheetMotion({
    visible,
    animation: animationType,
    onPullDown: close,
    // A finger on a long text moves the text.
    pullAnywhere: scrolls && needed <= room + 1,
    onGone,
  })

  const end = noRightPadding ? 0 : GUTTER
  // Edges and the footer reach from side to side, and no card's shadow is cut off.
  const outward = { marginStart: -GUTTER, marginEnd: -end }
  const sheet = (
    <GestureDetector gesture={pull} touchAction="pan-x">
      <Animated.View
        style={[
          styles.sheet,
          { minHeight, maxHeight, paddingBottom: footer ? bottom : Math.max(bottom, 12), paddingEnd: end },
          color ? { backgroundColor: color } : undefined,
          style,
          sheetStyle,
        ]}
        onLayout={({ nativeEvent }) => measure(nativeEvent.layout.height)}
        accessibilityViewIsModal
        onAccessibilityEscape={close}
      >
        {topbar && <HBar />}
        <InputLock>
          <Content leaving={!visible}>
            {header}
            {scrolls ? (
              <EdgedScroll
                roomStyle={[styles.scroll, outward]}
                contentContainerStyle={[styles.grow, { paddingStart: GUTTER, paddingEnd: end }]}
                // For the arrow keys: a text alone offers them nothing to hold on to.
                tabIndex={needed > room + 1 ? 0 : undefined}
                alwaysBounceVertical={false}
                onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
                onContentSizeChange={(_width, height) => setNeeded(height)}
              >
                {children}
              </EdgedScroll>
            ) : (
              children
            )}
            {footer && <View style={outward}>{footer}</View>}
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
          <AboveKeyboard style={[styles.fill, { paddingTop: top }]}>
            {useViewInContent || keepsTaps ? (
              <View ref={area} testID={keepsTaps ? undefined : 'dismissSlideUpModal'} style={styles.area}>
                {keepsTaps && (
                  <Pressable
                    testID="dismissSlideUpModal"
                    accessible={false}
                    tabIndex={-1}
                    onPress={close}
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
                onPressIn={({ nativeEvent }) => {
                  began.current = nativeEvent
                }}
                onPress={(event) => {
                  if (isTapOutside(event, began.current)) close?.()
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

/** Not a finger that has moved on, nor the press of a text field, of which a browser tells what stands around it too. */
function isTapOutside(event: GestureResponderEvent | undefined, began: Point) {
  if (!event) return true
  const { pageX, pageY, target } = event.nativeEvent
  const { tagName = '' } = (target ?? {}) as { tagName?: string }
  return Math.hypot(pageX - began.pageX, pageY - began.pageY) < 12 && !/^(INPUT|TEXTAREA|SELECT)$/.test(tagName)
}

/** While the sheet leaves it shows what it showed last: the owner may have let go of the content already. */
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
