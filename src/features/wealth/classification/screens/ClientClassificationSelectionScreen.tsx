import { useDispatch } from 'react-redux'
import { Page, RadioField, rules, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_WEALTH_CLIENT_CLASSIFICATION_DECLARATION,
  type ROUTE_WEALTH_CLIENT_CLASSIFICATION_SELECTION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { ClientClassificationTypes, setClientClassificationSelection } from '../state'

const TYPES = Object.values(ClientClassificationTypes)

export default function ClientClassificationSelectionScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_WEALTH_CLIENT_CLASSIFICATION_SELECTION>) {
  const t = useTexts('codes.wealthOnboarding')
  const dispatch = useDispatch()
  const held = useAppSelector((state) => state.wealthOnboarding.clientClassificationEligibility.selectedItem)
  const form = useForm(
    { type: TYPES.find((type) => type === held?.clientClassification) },
    { type: rules.required(t('clientClassification.selectionScreen.choose')) },
    { keeps: false },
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
