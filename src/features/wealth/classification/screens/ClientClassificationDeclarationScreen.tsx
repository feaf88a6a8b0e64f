import { Page, rules, useForm } from '@/core/components'
import { Markdown } from '@/core/components/markdown/Markdown'
import { useTexts } from '@/core/i18n/useTexts'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_WEALTH_CLIENT_CLASSIFICATION_CONFIRMATION,
  ROUTE_WEALTH_CLIENT_CLASSIFICATION_ERROR,
} from '@/core/navigation/routeNames'
import { showRepeatable } from '@/core/state/showFailure'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { ClientClassificationTypes, postClientClassification } from '../state'
import { useWaysOn } from '../useWaysOn'

export default function ClientClassificationDeclarationScreen() {
  const t = useTexts('codes.wealthOnboarding')
  const { toHome } = useWaysOn()
  const selection = useAppSelector((state) => state.wealthOnboarding.clientClassificationSelection.selectedItem)
  const { clientClassification = ClientClassificationTypes.ORDINARY } = selection ?? {}
  const form = useForm({ agreed: false }, { agreed: rules.required(t('tickToGoOn')) }, { keeps: false })
  const { send, waiting } = useOrder(postClientClassification, {
    onSuccess: ({ data }) =>
      finishJourney(ROUTE_WEALTH_CLIENT_CLASSIFICATION_CONFIRMATION, {
        isOrdinary: clientClassification === ClientClassificationTypes.ORDINARY,
        reference: data?.trxnReferenceNumber,
      }),
    onError: ({ errorCode }) => finishJourney(ROUTE_WEALTH_CLIENT_CLASSIFICATION_ERROR, { errorCode }),
    onLost: showRepeatable,
  })

  return (
    <Page
      title={t('clientClassification.title')}
      onExit={toHome}
      heading={t(`clientClassification.${clientClassification}.heading`)}
      action={{
        label: t('submit'),
        loading: waiting,
        onPress: form.submit(() => send({ clientClassification, declarationAccepted: true })),
      }}
    >
      <Markdown>{t(`clientClassification.${clientClassification}.declaration`)}</Markdown>
      <ConsentLine {...form.choice('agreed')} text={t('clientClassification.declarationScreen.consent')} />
    </Page>
  )
}
