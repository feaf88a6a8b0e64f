import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { backToDashboard } from '@/core/navigation/navigationService'
import './texts'

/** The question before a journey is left for the home; `sheet` goes to a `JourneyExitConfirmSheet`. */
export function useReturnBackConfirm(hasUnsavedInput: boolean) {
  const { t } = useTranslation()
  const [exitConfirm, setExitConfirm] = useState(false)
  const sheet = {
    visible: exitConfirm,
    title: t('codes.wealthOnboarding.return_back.confirmation'),
    // An empty one would give way to the sheet's own warning.
    message: hasUnsavedInput ? t('codes.wealthOnboarding.return_back.warning_not_saved') : ' ',
    onClose: () => setExitConfirm(false),
    onConfirm: () => backToDashboard(),
  }
  return { setExitConfirm, sheet }
}
