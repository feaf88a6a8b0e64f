import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ListRow, Page, Sheet, successFloatingMessage } from '@/core/components'
import { BankIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_M2M_REGISTRATION_FORM,
  ROUTE_M2M_SETTINGS,
  type ROUTE_M2M_SETTINGS_EDIT,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { accountText } from '@/features/beneficiaries/shared/status'
import { requestDeLink } from '../state'

export default function M2MSettingsEditScreen({ navigation, route }: ScreenProps<typeof ROUTE_M2M_SETTINGS_EDIT>) {
  const { t } = useTranslation()
  const text = useTexts('moneyTransfer.m2m.settings')
  const dispatch = useDispatch()
  const { registration } = route.params
  const [isConfirming, setIsConfirming] = useState(false)
  const { send, waiting } = useOrder(requestDeLink, {
    onSuccess: () => {
      finishJourney(ROUTE_M2M_SETTINGS)
      successFloatingMessage(dispatch, text('delinked'), true)
    },
    // The account may have been de-linked on another phone, which the settings show.
    onError: (_, { tell }) => {
      finishJourney(ROUTE_M2M_SETTINGS)
      tell()
    },
    lost: { navTo: ROUTE_M2M_SETTINGS, btnText: t('global.settings') },
  })
  const delink = () => {
    setIsConfirming(false)
    send(registration.mobileNumber)
  }
  return (
    <Page
      title={text('editSettings')}
      heading={text('manageM2M')}
      intro={text('manageM2MSubTitle')}
      secondary={{ label: text('delinkAccount'), loading: waiting, onPress: () => setIsConfirming(true) }}
    >
      <ListRow
        icon={<BankIcon />}
        title={text('accountNumber')}
        text={accountText(registration.creditAccountNumber)}
        onPress={() => navigation.navigate(ROUTE_M2M_REGISTRATION_FORM, { editConfig: registration })}
      />
      <Sheet
        visible={isConfirming}
        onDismiss={() => setIsConfirming(false)}
        title={text('delinkTitle')}
        text={text('delinkText')}
        secondary={{ label: t('common.cancel'), onPress: () => setIsConfirming(false) }}
        action={{ label: text('delinkConfirm'), onPress: delink }}
      />
    </Page>
  )
}
