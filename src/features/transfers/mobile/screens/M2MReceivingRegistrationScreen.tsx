import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { BankLogoChip, ListRow, Page } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_LOGIN_SETUP_USERNAME, ROUTE_M2M_RECEIVING_BANK_FORM } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { MobileNumberField } from '../components/MobileNumberField'
import { DIGITS } from '../numbers'

export default function M2MReceivingRegistrationScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const [mobileNumber, setMobileNumber] = useState('')
  return (
    <Page
      title={t('moneyTransfer.m2m.registration.bottomCta')}
      progress={0.25}
      onExit={() => finishJourney()}
      heading={t('moneyTransfer.m2m.signInFlow.inputTitle')}
      intro={t('moneyTransfer.m2m.signInFlow.intro')}
      action={{
        label: t('moneyTransfer.m2m.signInFlow.bottomCta'),
        disabled: mobileNumber.length !== DIGITS,
        onPress: () => navigation.navigate(ROUTE_M2M_RECEIVING_BANK_FORM, { mobileNumber }),
      }}
    >
      <MobileNumberField testID="newRegistrationFormField" value={mobileNumber} onChangeText={setMobileNumber} />
      <ListRow
        left={<BankLogoChip />}
        title={t('moneyTransfer.m2m.signInFlow.itemHeader')}
        text={t('moneyTransfer.m2m.signInFlow.itemDesc')}
        onPress={() => navigation.navigate(ROUTE_LOGIN_SETUP_USERNAME)}
      />
    </Page>
  )
}
