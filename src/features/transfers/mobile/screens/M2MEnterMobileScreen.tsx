import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ListRow, Page, TextField } from '@/core/components'
import { UsersIcon } from '@/core/components/icons/drawings'
import {
  type ROUTE_M2M_GENERATION_ENTER_MOBILE,
  ROUTE_M2M_REQUEST_GENERATION_AMOUNT,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { MobileNumberField } from '../components/MobileNumberField'
import { DIGITS, digitsOfContact, UAE_PREFIX } from '../numbers'
import { pickMobileContact } from '../pickMobileContact'
import { requestNumberDetails } from '../state'

const noPayee = { number: '', name: '', isSettled: false }

export default function M2MEnterMobileScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_M2M_GENERATION_ENTER_MOBILE>) {
  const { t } = useTranslation()
  const [payee, setPayee] = useState(noPayee)
  const { number, name, isSettled } = payee
  const { send, waiting } = useLazyRead(requestNumberDetails)
  const isWrong = number.length === DIGITS && !digitsOfContact(number)

  const pickContact = async () => {
    const picked = await pickMobileContact()
    if (picked) setPayee({ ...picked, isSettled: true })
  }
  // After a contact was picked or Continue was pressed, the name belongs to that number. Editing the number clears it.
  const typeNumber = (text: string) => setPayee({ ...(isSettled ? noPayee : payee), number: text })
  const next = async () => {
    const benMobileNo = UAE_PREFIX + number
    const outcome = await send(benMobileNo)
    if (!outcome.ok) return
    setPayee({ ...payee, isSettled: true })
    navigation.navigate(ROUTE_M2M_REQUEST_GENERATION_AMOUNT, {
      from: route.params?.from,
      benMobileNo,
      benName: name.trim(),
      details: outcome.response,
    })
  }

  return (
    <Page
      title={t('moneyTransfer.m2m.generating.headerTitle')}
      progress={0.33}
      heading={t('moneyTransfer.m2m.generating.toWhom')}
      action={{ label: t('common.continue'), disabled: !digitsOfContact(number), loading: waiting, onPress: next }}
    >
      <MobileNumberField
        value={number}
        onChangeText={typeNumber}
        error={isWrong && t('validation.phoneValidationError')}
      />
      <TextField
        label={t('moneyTransfer.m2m.generating.name')}
        maxLength={50}
        value={name}
        onChangeText={(text) => setPayee({ number, name: text, isSettled: false })}
      />
      <ListRow icon={<UsersIcon />} title={t('moneyTransfer.m2m.generating.pickContact')} onPress={pickContact} />
    </Page>
  )
}
