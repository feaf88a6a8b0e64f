import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, successFloatingMessage } from '@/core/components'
import { downloadDocument, shareDocument } from '@/core/files/files'
import type { Document } from '@/core/files/fileTypes'
import './texts'

/** Saves or shares a document, and shows the result in a banner. */
export function useHandOver() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const [isBusy, setIsBusy] = useState(false)

  const run = (handOver: () => Promise<boolean>, done?: string) => {
    if (isBusy) return
    setIsBusy(true)
    handOver()
      .then((isDone) => isDone && done && successFloatingMessage(dispatch, done, true))
      .catch(() => errorFloatingMessage(dispatch, t('docVault.documentDetails.quickActions.failed'), true))
      .finally(() => setIsBusy(false))
  }
  return {
    isBusy,
    save: (document: Document & { customFormat?: boolean }) =>
      run(() => downloadDocument(document), t('docVault.documentDetails.quickActions.downloadSuccess')),
    share: (document: Document) => run(() => shareDocument(document)),
  }
}
