import type { ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useTranslation } from 'react-i18next'
import { ArrowBackIcon, CloseIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useHeading } from '@/core/components/titles/useHeading'
import { Text } from '@/core/components/typography/Text'
import { useCloseConfirm } from '@/core/gates/useCloseConfirm'
import { backOnce } from '@/core/navigation/backPresses'
import { InputUnlocked } from '@/core/navigation/inputLock'
import { useWayOut } from '@/core/navigation/leaving'
import { finishJourney, goBackToPreviousRoute } from '@/core/navigation/navigationService'
import { isLeavingBlocked } from '@/core/navigation/leaveGuard'
import { useTheme } from '@/core/theme/theme'
import { useBackArrow } from './backArrow'
import { useBackKey } from './useBackKey'

export type AppHeaderProps = {
  /** Replaces the back arrow. */
  left?: ReactNode
  middle?: ReactNode
  /** Replaces the close control. */
  right?: ReactNode
  /** The title, unless `middle` is set. */
  headerText?: string
  hideLeft?: boolean
  hideRight?: boolean
  disableLeft?: boolean
  /** Disables the phone's back key. */
  disableBack?: boolean
  handleLeft?: () => void
  /** Replaces the confirmation before closing; `true` keeps it. */
  handleRight?: (() => void) | true
  rightWidth?: number
  /** Called when the customer has confirmed that they want to leave the journey. By default it closes the journey. */
  onExitConfirm?: () => void
  closeConfirmTitle?: string
  closeConfirmMessage?: string
  /** Ignored: the header never has a background of its own. */
  transparent?: boolean
  showImageBg?: boolean
}

const ignore = () => {}

/** A page's title in its header. A long one gets a smaller font before it wraps. */
export function HeaderTitle({ children }: { children: string }) {
  const isTight = children.length * 10 > useWindowDimensions().width - 112
  return (
    <Text
      {...useHeading(children, true)}
      variant="caption1"
      align="center"
      role="heading"
      // With the largest text of an iPhone it would take half the space above the keyboard.
      maxFontSizeMultiplier={2}
      style={[styles.title, isTight && styles.tight]}
    >
      {children}
    </Text>
  )
}

/** The row at the top of a page: back, a title, close. */
export function AppHeader({
  left,
  middle,
  right,
  headerText,
  hideLeft = false,
  hideRight = false,
  disableLeft = false,
  disableBack = false,
  handleLeft,
  handleRight,
  rightWidth,
  onExitConfirm = finishJourney,
  closeConfirmTitle,
  closeConfirmMessage,
}: AppHeaderProps) {
  const { t } = useTranslation()
  const { CloseConfirmView, onShowCloseDialog } = useCloseConfirm({
    onExitConfirm,
    title: closeConfirmTitle,
    message: closeConfirmMessage,
  })
  const close = typeof handleRight === 'function' ? handleRight : () => onShowCloseDialog(true)
  const confirms = !hideRight && !right && close !== handleRight
  useWayOut(confirms ? { title: closeConfirmTitle, message: closeConfirmMessage, leave: onExitConfirm } : undefined)
  // If closing is the only way out, and asks for confirmation, so does the back key.
  const onBackKey = hideLeft ? (confirms ? close : undefined) : handleLeft
  useBackKey(disableBack ? ignore : onBackKey)
  useBackArrow(!hideLeft)
  const ink = useTheme().get('text')
  return (
    <InputUnlocked>
      <View style={styles.row}>
        <View style={styles.side}>
          {hideLeft
            ? null
            : (left ?? (
                <Icon
                  touchable
                  isRepeatable
                  size={ICON_SIZE.L}
                  colour={ink}
                  disabled={disableLeft}
                  aria-label={t('common.back')}
                  onPress={() => backOnce(handleLeft ?? goBackToPreviousRoute)}
                >
                  <ArrowBackIcon />
                </Icon>
              ))}
        </View>
        <View style={styles.middle}>{middle ?? (!!headerText && <HeaderTitle>{headerText}</HeaderTitle>)}</View>
        <View style={[styles.side, styles.end, rightWidth ? { width: rightWidth } : undefined]}>
          {hideRight
            ? null
            : (right ?? (
                <Icon
                  touchable
                  size={ICON_SIZE.L}
                  colour={ink}
                  aria-label={t('common.close')}
                  onPress={() => isLeavingBlocked() || close()}
                >
                  <CloseIcon />
                </Icon>
              ))}
        </View>
        {confirms && <CloseConfirmView />}
      </View>
    </InputUnlocked>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingHorizontal: spacing.lg, gap: spacing.sm },
  side: { minWidth: TOUCH_TARGET - 20, alignItems: 'flex-start', justifyContent: 'center' },
  // A nickname in one long word wraps instead of covering the controls beside it.
  title: { maxWidth: '100%', fontSize: 17, lineHeight: 26 },
  tight: { fontSize: 15, lineHeight: 22 },
  end: { alignItems: 'flex-end' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
