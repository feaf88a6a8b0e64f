import { useEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { TROTTLE_TEXT_INPUT } from '@/core/components/forms/fieldTypes'
import { debounce } from '@/core/utils/timing'
import { setUnPwConfigError } from './credentialRules'

/** What a field says about its text once typing rests. */
export function useInlineError(field: Parameters<typeof setUnPwConfigError>[3], loginId = '') {
  const { t } = useTranslation()
  const [error, setError] = useState('')
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(pause.current), [])

  const checkLater = (text: string) => {
    setError('')
    debounce(() => setUnPwConfigError(text, setError, t, field, loginId), TROTTLE_TEXT_INPUT, pause)
  }
  return [error, checkLater] as const
}
