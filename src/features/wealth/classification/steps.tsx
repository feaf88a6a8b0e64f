import { useDispatch } from 'react-redux'
import { Page, RadioField, rules, useForm } from '@/core/components'
import { Markdown } from '@/core/components/markdown/Markdown'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_WEALTH_CLIENT_CLASSIFICATION_CONFIRMATION,
  ROUTE_WEALTH_CLIENT_CLASSIFICATION_DECLARATION,
  ROUTE_WEALTH_CLIENT_CLASSIFICATION_ERROR,
  type ROUTE_WEALTH_CLIENT_CLASSIFICATION_SELECTION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { useWealthTexts } from '../shared/useWealthTexts'
import { ClientClassificationTypes, postClientClassification, setClientClassificationSelection } from './state'
import { useWaysOn } from './useWaysOn'
import './texts'

const TYPES = Object.values(ClientClassificationTypes)

export function ClientClassificationSelectionScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_WEALTH_CLIENT_CLASSIFICATION_SELECTION>) {
  const t = useWealthTexts()
  const dispatch = useDispatch()
  const held = useAppSelector((state) => state.wealthOnboarding.clientClassificationEligibility.selectedItem)
  const form = useForm(
    { type: TYPES.find((type) => type === held?.clientClassification) },
    { type: rules.required(t('clientClassification.selectionScreen.choose')) },
  )
  const goOn = form.submit(({ type }) => {
    if (!type) return
    dispatch(setClientClassificationSelection({ clientClassification: type }))
    navigation.navigate(ROUTE_WEALTH_CLIENT_CLASSIFICATION_DECLARATION)
  })

  return (
    <Page
      title={t('clientClassification.title')}
      heading={t('clientClassification.selectionScreen.title')}
      intro={t(
        `clientClassification.selectionScreen.${route.params.isClientClassificationRemediation ? 'remediation' : 'intro'}`,
      )}
      action={{ label: t('next'), onPress: goOn }}
    >
      <RadioField
        options={TYPES.map((value) => ({
          value,
          label: t(`clientClassification.${value}.name`),
          text: t(`clientClassification.${value}.text`),
        }))}
        {...form.choice('type')}
      />
    </Page>
  )
}

export function ClientClassificationDeclarationScreen() {
  const t = useWealthTexts()
  const { toQuestionnaire, toHome } = useWaysOn()
  const selection = useAppSelector((state) => state.wealthOnboarding.clientClassificationSelection.selectedItem)
  const { clientClassification = ClientClassificationTypes.ORDINARY } = selection ?? {}
  const form = useForm({ agreed: false }, { agreed: rules.required(t('tickToGoOn')) })
  const { send, waiting } = useOrder(postClientClassification, {
    onSuccess: ({ data }) =>
      toQuestionnaire
        ? toQuestionnaire()
        : finishJourney(ROUTE_WEALTH_CLIENT_CLASSIFICATION_CONFIRMATION, {
            isOrdinary: clientClassification === ClientClassificationTypes.ORDINARY,
            reference: data?.trxnReferenceNumber,
          }),
    onError: ({ errorCode }) => finishJourney(ROUTE_WEALTH_CLIENT_CLASSIFICATION_ERROR, { errorCode }),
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
