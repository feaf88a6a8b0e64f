import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { successFloatingMessage } from '@/core/components'
import { copyText } from '@/core/platform/clipboard'

/** Copies a text, and confirms it on the banner. */
export function useCopy() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  return async (text: string) => {
    if (await copyText(text)) successFloatingMessage(dispatch, t('global.copied', { copyText: text }), true)
  }
}
