import { View } from 'react-native'
import { AppBody, type AppBodyProps } from '@/core/components/containers/AppBody'
import { Spacer, spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'
import { Button, type ButtonProps } from './Button'

type Props = Omit<ButtonProps, 'children' | 'onPress' | 'disabled'> & {
  buttonLabel?: string
  onClick?: () => void
  isDisabled?: boolean
  primaryButtonLink?: boolean
  primaryButtonTestId?: string
  /** Shows the second button above the main one, below it, or in both places. */
  showSecondaryTopButton?: boolean
  showSecondaryBottomButton?: boolean
  secondaryTopButtonLabel?: string
  secondaryTopButtonOnClick?: () => void
  secondaryButtonTransparent?: boolean
  secondaryButtonIsDisabled?: boolean
  isSecondaryLinkButton?: boolean
  appBodyProps?: AppBodyProps
  isContainerBgWhite?: boolean
  secondaryButtonTheme?: unknown
}

const nothing = () => {}

/** One to three buttons at the foot of a page. */
export function StickyFooterButtons({
  buttonLabel,
  onClick,
  isDisabled,
  primaryButtonLink,
  primaryButtonTestId = '',
  showSecondaryTopButton = false,
  showSecondaryBottomButton = false,
  secondaryTopButtonLabel = '',
  secondaryTopButtonOnClick = nothing,
  secondaryButtonTransparent = true,
  secondaryButtonIsDisabled,
  isSecondaryLinkButton = false,
  appBodyProps,
  isContainerBgWhite = true,
  secondaryButtonTheme: _secondaryButtonTheme,
  ...rest
}: Props) {
  const theme = useTheme()
  const secondary = (
    <Button
      transparent={secondaryButtonTransparent}
      link={isSecondaryLinkButton}
      disabled={secondaryButtonIsDisabled}
      onPress={secondaryTopButtonOnClick}
    >
      {secondaryTopButtonLabel}
    </Button>
  )
  return (
    <View style={isContainerBgWhite && { backgroundColor: theme.get('background') }}>
      <AppBody bottom={spacing.md} {...appBodyProps}>
        <Spacer size="md" />
        {showSecondaryTopButton && (
          <>
            {secondary}
            <Spacer size="sm" />
          </>
        )}
        <Button
          primary
          link={primaryButtonLink}
          testID={primaryButtonTestId}
          {...rest}
          disabled={isDisabled}
          onPress={onClick}
        >
          {buttonLabel}
        </Button>
        {showSecondaryBottomButton && (
          <>
            <Spacer size="sm" />
            {secondary}
          </>
        )}
      </AppBody>
    </View>
  )
}
