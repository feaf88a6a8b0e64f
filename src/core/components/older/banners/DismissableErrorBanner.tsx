import { Link } from '@/core/components/links/Link'
import { Text } from '@/core/components/typography/Text'
import { inkOn } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { MessageStrip } from '@/core/components/banners/MessageStrip'

type Props = {
  showError?: boolean
  setShowError?: (show: boolean) => void
  heading?: string
  message?: string
  hideHeading?: boolean
  /** Hides the close control. The caller closes it. */
  hideRight?: boolean
  /** A link that replaces the close control. */
  dismissText?: string
  leftIconChipColor?: string
  bgColor?: string
  iconColor?: string
}

/** An error within a page, shown while `showError` is true. */
export function DismissableErrorBanner({
  showError = false,
  setShowError,
  heading,
  message,
  hideHeading = false,
  hideRight = false,
  dismissText = '',
  leftIconChipColor,
  bgColor,
  iconColor,
}: Props) {
  const theme = useTheme()
  if (!showError) return null
  const close = () => setShowError?.(false)
  return (
    <MessageStrip
      variant="error"
      role="alert"
      title={hideHeading ? undefined : heading || 'Error'}
      message={message}
      textVariant="paragraph5"
      chipColor={leftIconChipColor}
      bgColor={bgColor}
      iconColor={iconColor}
      end={
        !hideRight && dismissText ? (
          <Link onPress={close}>
            <Text variant="buttonLink2" color={inkOn(bgColor || theme.get('category.red.50'), theme.get('action'))}>
              {dismissText}
            </Text>
          </Link>
        ) : undefined
      }
      onClose={hideRight ? undefined : close}
    />
  )
}
