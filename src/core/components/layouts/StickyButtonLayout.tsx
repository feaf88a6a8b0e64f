import { type ReactNode, useState } from 'react'
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Button, type ButtonProps } from '@/core/components/buttons/Button'
import { Footer } from '@/core/components/buttons/Footer'
import { Flex } from '@/core/components/containers/Flex'
import { AppHeaderWithProgress } from '@/core/components/headers/AppHeaderWithProgress'
import { spacing } from '@/core/components/spacing/Spacer'
import { isRightToLeft } from '@/core/i18n/texts'
import { Scrollable, type ScrollableProps } from './Scrollable'

const SIZE = 62

type Props = {
  header?: ReactNode
  headerText?: string
  progress?: number
  hideProgress?: boolean
  handleLeft?: () => void
  children?: ReactNode
  btnText?: ReactNode | ((state: { scrollingUp: boolean }) => ReactNode)
  btnPress?: () => void
  btnDisabled?: boolean
  /** Shrinks the button to a round one while the customer scrolls down. */
  isButtonFloating?: boolean
  buttonProps?: ButtonProps
  hideButton?: boolean
  layoutProps?: ScrollableProps
  hideLeft?: boolean
  btnIcon?: unknown
}

/** A long page, such as terms, whose button stays on the screen. */
export function StickyButtonLayout({
  header,
  headerText = '',
  progress,
  hideProgress = false,
  handleLeft,
  children,
  btnText,
  btnPress,
  btnDisabled,
  isButtonFloating = false,
  buttonProps,
  hideButton = false,
  layoutProps,
}: Props) {
  const { bottom } = useSafeAreaInsets()
  const [offset, setOffset] = useState({ current: 0, previous: 0 })
  const scrollingUp = offset.current <= offset.previous

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setOffset(({ current, previous }) => ({
      current: nativeEvent.contentOffset.y,
      previous: current > 0 ? current : previous,
    }))

  const button = (
    <Button
      primary
      isRounded={isButtonFloating}
      disabled={btnDisabled}
      onPress={btnPress}
      style={isButtonFloating && [styles.content, !scrollingUp && styles.round]}
      {...buttonProps}
      {...(isRightToLeft() && { paddingTopArabic: 0 })}
    >
      {typeof btnText === 'function' ? btnText({ scrollingUp }) : btnText}
    </Button>
  )

  return (
    <Flex style={styles.page}>
      <Scrollable
        header={
          header ?? (
            <AppHeaderWithProgress
              hideLeft
              hideRight
              headerText={headerText}
              progress={progress}
              hideProgress={hideProgress}
              handleLeft={handleLeft}
            />
          )
        }
        isScrollTracked={isButtonFloating}
        onScrollHandler={isButtonFloating ? follow : undefined}
        // Lets the last lines scroll out from under the floating button.
        bottom={isButtonFloating && !hideButton ? SIZE + 40 : undefined}
        footer={!isButtonFloating && !hideButton && <Footer footer={button} />}
        isTextOnly
        style={styles.body}
        {...layoutProps}
      >
        {children}
      </Scrollable>
      {isButtonFloating && !hideButton && <View style={[styles.floating, { bottom: bottom + 10 }]}>{button}</View>}
    </Flex>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { paddingTop: spacing.lg },
  floating: { position: 'absolute', end: 20, zIndex: 99 },
  content: { minHeight: SIZE, alignItems: 'center', justifyContent: 'center' },
  round: { width: SIZE, minWidth: SIZE, paddingStart: 15, paddingEnd: 15 },
})
