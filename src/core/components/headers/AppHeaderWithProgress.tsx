import { ProgressBar } from '@/core/components/progress/ProgressBar'
import { useTheme } from '@/core/theme/theme'
import { AppHeader, type AppHeaderProps } from './AppHeader'

type Props = AppHeaderProps & {
  /** The progress of the journey, from 0 to 1. */
  progress?: number
  hideProgress?: boolean
  color?: string
  /** The theme path of the bar's colour, unless `color` is set. */
  themeVariant?: string
}

/** The header for the steps of a journey. */
export function AppHeaderWithProgress({
  progress = 0.5,
  hideProgress = false,
  color = '',
  themeVariant = 'accent',
  ...rest
}: Props) {
  const theme = useTheme()
  return (
    <>
      <AppHeader {...rest} />
      {!hideProgress && (
        <ProgressBar
          progress={progress}
          color={color || theme.get(themeVariant)}
          backgroundColor="#d7d7d7"
          borderRadius={0}
        />
      )}
    </>
  )
}
