import { useTranslation } from 'react-i18next'
import { type Option, Page, RadioField, rules, Text, TextField, useForm } from '@/core/components'
import { ConsentLine } from '@/core/journey/ConsentLine'
import type { ROUTE_ESTATEMENT_SUBSCRIPTION_DETAILS_FORM } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { useRead } from '@/core/state/useRead'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { getCustomerProfile } from '@/features/profile/details/state'
import { backToEstatements } from '../backToEstatements'
import { frequencies, sendSubscriptionData } from '../state'

type Props = ScreenProps<typeof ROUTE_ESTATEMENT_SUBSCRIPTION_DETAILS_FORM>

export default function EStatementSubscriptionFormScreen({ navigation, route }: Props) {
  const { frequency = 'MONTHLY', secondaryEmail = '' } = route.params.formValues
  const { t } = useTranslation()
  const profile = useRead(getCustomerProfile)
  const email = profile.response?.email
  const form = useForm(
    { frequency, secondaryEmail, agreed: false },
    {
      secondaryEmail: [rules.email(), rules.atMost(40, secondaryEmail)],
      agreed: rules.required(t('estatements.pleaseAgree')),
    },
    { keeps: false },
  )
  const { sendWithCode } = useOrderWithCode(sendSubscriptionData, {
    onSuccess: (_, sent) =>
      showMessage(navigation, {
        variant: 'success',
        heading: t('estatements.successSubscribeViewTitle'),
        subHeading: t('estatements.successViewDescription', {
          frequency: t(`estatements.frequencies.${sent.frequency}`, { defaultValue: '' }).toLowerCase(),
        }),
        ...backToEstatements(),
      }),
    lost: backToEstatements(),
  })
  const submit = form.submit((values) =>
    sendWithCode(
      { frequency: values.frequency, secondaryEmail: values.secondaryEmail.toLowerCase() },
      { header: { headerText: t('estatements.headerTitle') } },
    ),
  )
  return (
    <Page
      title={t('estatements.yourSubscription')}
      footer={<ConsentLine {...form.choice('agreed')} links={{ terms: { tncType: 'e-statement' } }} />}
      action={{ label: t('common.confirm'), onPress: submit }}
    >
      <RadioField
        label={t('estatements.frequency')}
        options={frequencies.map((value): Option<string> => ({ value, label: t(`estatements.frequencies.${value}`) }))}
        {...form.choice('frequency')}
      />
      <Text heighted grey>
        {email ? t('estatements.sentTo', { email }) : t('estatements.sentToRegistered')}
      </Text>
      <TextField
        label={t('estatements.secondaryEmailPopupSetup.title')}
        tip={t('estatements.secondaryEmailPopupSetup.description')}
        keyboardType="email-address"
        autoCapitalize="none"
        {...form.text('secondaryEmail')}
      />
    </Page>
  )
}
