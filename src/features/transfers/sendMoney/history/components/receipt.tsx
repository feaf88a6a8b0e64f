import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Button, errorFloatingMessage, successFloatingMessage } from '@/core/components'
import { DownloadIcon, ShareIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { downloadDocument, shareDocument } from '@/core/files/files'
import { useLazyRead } from '@/core/state/useOrder'
import { downloadTransactionRequest } from '../state'

export const ACTIVITY = {
  DOWNLOAD: 'DOWNLOAD',
  SHARE: 'SHARE',
} as const
export type ACTIVITY = (typeof ACTIVITY)[keyof typeof ACTIVITY]

const receiptFile = (data: string) => ({ name: `eStatement_${Date.now()}`, fileType: 'pdf', data, customFormat: true })

/** Saves or shares the receipt of a transfer, and reports success only once it is saved. */
export function useReceipt(reference: string) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const [activity, setActivity] = useState<ACTIVITY>()
  const showDownloadError = () => errorFloatingMessage(dispatch, t('sendMoney.moneyTransferDashboard.downloadError'))
  const { send } = useLazyRead(downloadTransactionRequest, { onError: showDownloadError })

  const start = async (wanted: ACTIVITY) => {
    if (activity) return
    setActivity(wanted)
    const answer = await send(reference)
    if (answer.ok) {
      const isDownload = wanted === ACTIVITY.DOWNLOAD
      const isDone = await (isDownload ? downloadDocument : shareDocument)(
        receiptFile(answer.response.fileBase64),
      ).catch(showDownloadError)
      if (isDone && isDownload) successFloatingMessage(dispatch, t('sendMoney.receiptSaved'))
    }
    setActivity(undefined)
  }
  return { activity, handleDownload: () => start(ACTIVITY.DOWNLOAD), handleShare: () => start(ACTIVITY.SHARE) }
}

export function ReceiptButtons({ receipt }: { receipt: ReturnType<typeof useReceipt> }) {
  const { t } = useTranslation()
  const { activity, handleDownload, handleShare } = receipt
  return (
    <View style={styles.buttons}>
      <Button link icon={<DownloadIcon />} loading={activity === ACTIVITY.DOWNLOAD} onPress={handleDownload}>
        {t('sendMoney.downloadReceipt')}
      </Button>
      <Button link icon={<ShareIcon />} loading={activity === ACTIVITY.SHARE} onPress={handleShare}>
        {t('sendMoney.shareReceipt')}
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: spacing.md },
})
