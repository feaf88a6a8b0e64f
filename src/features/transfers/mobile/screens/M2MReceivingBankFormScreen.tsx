import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  type ROUTE_M2M_RECEIVING_BANK_FORM,
  ROUTE_M2M_RECEIVING_REGISTRATION_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { TncCallout } from '../../flow/components/notes'
import { BankForm, useBankForm } from '../components/BankForm'
import { UAE_PREFIX } from '../numbers'
import { useUserRegistration } from '../useUserRegistration'

export default function M2MReceivingBankFormScreen({ route }: ScreenProps<typeof ROUTE_M2M_RECEIVING_BANK_FORM>) {
  const { t } = useTranslation()
  const form = useBankForm()
  const { register, waiting } = useUserRegistration({
    isSignedIn: false,
    onSuccess: () => finishJourney(ROUTE_M2M_RECEIVING_REGISTRATION_SUCCESS),
  })
  return (
    <Page
      title={t('moneyTransfer.m2m.registration.bottomCta')}
      progress={0.5}
      onExit={() => finishJourney()}
      heading={t('moneyTransfer.m2m.registration.formTitle')}
      intro={t('moneyTransfer.m2m.registration.codeHint')}
      action={{
        label: t('common.continue'),
        loading: waiting,
        onPress: form.submit((account) => register({ ...account, mobileNo: UAE_PREFIX + route.params.mobileNumber })),
      }}
    >
      <BankForm form={form} isSignedIn={false} />
      <TncCallout tncType="m2m" />
    </Page>
  )
}
