import { useTranslation } from 'react-i18next'
import { CheckField, Page, rules, TextField, useForm } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { CUSTOMER } from '@/core/navigation/answers'
import {
  ROUTE_CARD_ONBOARDING_EID_UPLOAD,
  type ROUTE_CARD_ONBOARDING_ENTER_RODE_DETAILS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { progressOf } from '../application'
import { postVerifyRodeId } from '../state'

export default function EnterRodeDetails({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_ONBOARDING_ENTER_RODE_DETAILS>) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.cardOnboarding')
  const form = useForm({ rodeId: '', sendToRode: false }, { rodeId: rules.required() }, { keeps: CUSTOMER })
  const { send, waiting } = useLazyRead(postVerifyRodeId, {
    onSuccess: ({ verified }) =>
      verified === false
        ? form.refuse('rodeId', text('rode.unknown'))
        : navigation.navigate(ROUTE_CARD_ONBOARDING_EID_UPLOAD, {
            ...route.params,
            sendToRode: form.values.sendToRode,
          }),
  })
  return (
    <Page
      title={text('title')}
      progress={progressOf(route.params, 0)}
      heading={text('rode.heading')}
      intro={text('rode.intro')}
      action={{
        label: t('common.continue'),
        onPress: form.submit(({ rodeId }) => send({ rodeId: rodeId.trim() })),
        loading: waiting,
      }}
    >
      <TextField
        label={text('rode.label')}
        keyboardType="email-address"
        autoCapitalize="none"
        {...form.text('rodeId')}
      />
      <CheckField label={text('rode.share')} {...form.choice('sendToRode')} />
    </Page>
  )
}
