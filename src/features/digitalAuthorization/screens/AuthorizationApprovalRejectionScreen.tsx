import { useTranslation } from 'react-i18next'
import { LogoLoader } from '@/core/components'
import type { KeyIn } from '@/core/i18n/textKeys'
import { finishJourney } from '@/core/navigation/navigationService'
import { type ROUTE_AUTHORIZATION_APPROVAL_REJECTION, ROUTE_DIGITAL_AUTHORIZATION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { useOnMount } from '@/core/navigation/useOnMount'
import { useOrder } from '@/core/state/useOrder'
import { RequestAction } from '../decisions'
import { ErrorCode, requestApproveDocument, requestRejectDocument } from '../state'

type Props = ScreenProps<typeof ROUTE_AUTHORIZATION_APPROVAL_REJECTION>

/** Sends the decision on mount, then opens the list or a message. */
export default function AuthorizationApprovalRejectionScreen({ navigation, route }: Props) {
  const { request, requestAction } = route.params
  const { t } = useTranslation()
  const isApproval = requestAction === RequestAction.APPROVE

  const showHistory = (key: KeyIn<'digitalAuthorization.pdfViewScreen'>) =>
    finishJourney(ROUTE_DIGITAL_AUTHORIZATION, {
      activeTab: 1,
      bannerInfo: {
        variant: key === 'approveMsg' ? 'success' : 'error',
        message: t(`digitalAuthorization.pdfViewScreen.${key}`),
      },
    })
  const toList = { navTo: ROUTE_DIGITAL_AUTHORIZATION, btnText: t('digitalAuthorization.globalError.btnText') } as const
  const { send } = useOrder(isApproval ? requestApproveDocument : requestRejectDocument, {
    onSuccess: () => showHistory(isApproval ? 'approveMsg' : 'rejectMsg'),
    onError: ({ errorCode }) =>
      errorCode === ErrorCode.EXPIRED
        ? showHistory('rejectApproveError')
        : showMessage(navigation, {
            variant: 'error',
            closing: true,
            heading: t('digitalAuthorization.globalError.title'),
            subHeading: t('digitalAuthorization.globalError.subTitle'),
            ...toList,
          }),
    lost: toList,
  })
  useOnMount(() => send({ trxRefNumber: request.transactionReferenceNumber ?? '' }))
  return <LogoLoader />
}
