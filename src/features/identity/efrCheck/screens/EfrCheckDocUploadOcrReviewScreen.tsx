import { useTranslation } from 'react-i18next'
import { Page, rules, TextField, useForm } from '@/core/components'
import { digitsOf } from '@/core/components/forms/textFormats'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_DASHBOARD,
  ROUTE_EFR_CHECK_DOC_UPLOAD_OCR_REVIEW,
  ROUTE_EFR_CHECK_LIVELINESS_RESULT,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showRepeatable } from '@/core/state/showFailure'
import { useOrder } from '@/core/state/useOrder'
import { reportEvent } from '../../shared/report'
import { EfrCheckLivenessCheckCodes, getErrorMessage } from '../errors'
import { efrCheckConfirmIdentity } from '../state'
import { tellError } from '../tellError'

export default function EfrCheckDocUploadOcrReviewScreen({
  route,
}: ScreenProps<typeof ROUTE_EFR_CHECK_DOC_UPLOAD_OCR_REVIEW>) {
  const { options, livenessPayload, idNumber } = route.params
  const { t } = useTranslation()
  const form = useForm({ idNumber: digitsOf(idNumber) }, { idNumber: rules.required() }, { keeps: idNumber })
  const finish = () => {
    reportEvent('EFRConfirmIdentitySuccess')
    if (options.skipSuccessScreen) finishJourney(options.successRoute ?? ROUTE_DASHBOARD, undefined)
    else finishJourney(ROUTE_EFR_CHECK_LIVELINESS_RESULT, options)
  }
  const { send, waiting } = useOrder(efrCheckConfirmIdentity, {
    onSuccess: finish,
    onError: ({ errorCode }) => {
      if (errorCode === EfrCheckLivenessCheckCodes.EFR_CHECK_CONFIRM_IDENTITY_FAILED) return finish()
      reportEvent(
        getErrorMessage(errorCode ?? '').stop ? 'EFRConfirmIdentity_Hard_Stop' : 'EFRConfirmIdentity_Soft_Stop',
      )
      tellError(errorCode)
    },
    onLost: showRepeatable,
  })
  const confirm = form.submit(({ idNumber: eid }) => send({ emiratesIdNumber: eid, ...livenessPayload, eid }))
  return (
    <Page
      title={t('efrCheck.livenessCheck.docUpload.title')}
      progress={0.9}
      heading={t('efrCheck.livenessCheck.docUpload.reviewTitle')}
      action={{
        label: t('efrCheck.livenessCheck.docUpload.buttonLabel'),
        onPress: confirm,
        disabled: !form.isValid,
        loading: waiting,
      }}
    >
      <TextField
        label={t('efrCheck.livenessCheck.docUpload.idNumber')}
        format="emiratesId"
        returnKeyType="done"
        {...form.text('idNumber')}
      />
    </Page>
  )
}
