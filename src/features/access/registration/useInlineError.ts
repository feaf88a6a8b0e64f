import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { TROTTLE_TEXT_INPUT } from '@/core/components/forms/fieldTypes'
import { useTimer } from '@/core/state/useTimer'
import { setUnPwConfigError } from './credentialRules'

/** The error text of a field, updated when the customer stops typing. */
export function useInlineError(field: Parameters<typeof setUnPwConfigError>[3], loginId = '') {
  const { t } = useTranslation()
  const [error, setError] = useState('')
  const pause = useTimer()

  const checkLater = (text: string) => {
    setError('')
    pause.start(() => setUnPwConfigError(text, setError, t, field, loginId), TROTTLE_TEXT_INPUT)
  }
  return [error, checkLater] as const
}
