import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'

type Props = {
  /** For a notice that isn't a failure. */
  variant?: 'info'
  errorMessage?: string
  /** A text, or any view. */
  errorDetails?: ReactNode
  label: string
  onPress: () => void
  secondary?: boolean
  labelSecondary?: string
  onPressSecondary?: () => void
  /** Handles the back key, if it leads elsewhere than the main button. */
  onBack?: () => void
}

/** Explains why a wealth journey can't continue, with a button to the next step. */
export function WealthErrorView(props: Props) {
  const { t } = useTranslation()
  const { errorMessage = t('errors.somethingSeemsWrong'), errorDetails = t('errors.thisCouldBeBecause') } = props
  const { label, onPress, secondary, labelSecondary = '', onPressSecondary, onBack = onPress } = props
  const isText = typeof errorDetails === 'string'
  useBackKey(onBack)
  return (
    <ResultPage
      variant={props.variant ?? 'warning'}
      title={errorMessage}
      titleID="somethingSeemsWrong"
      text={isText ? errorDetails : undefined}
      action={{ label, onPress }}
      secondary={secondary && { label: labelSecondary, onPress: onPressSecondary }}
    >
      {!isText && errorDetails}
    </ResultPage>
  )
}
