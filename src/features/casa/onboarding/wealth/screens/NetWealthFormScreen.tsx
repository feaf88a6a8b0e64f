import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page } from '@/core/components'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { NetWealthForm } from '@/features/applicant/wealth/forms'
import { getItemName, type NetWealth } from '@/features/applicant/wealth/wealth'
import { setSowDetails } from '../state'
import { useSowItems } from '../useSowItems'

export default function NetWealthFormScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { netWealthList = [] } = useSowItems().details
  const save = (entry: NetWealth) => {
    const name = getItemName(netWealthList, t('codes.casa.onboarding.netWealth.item'))
    dispatch(setSowDetails({ netWealthList: [...netWealthList, { name, ...entry }] }))
    navigation.goBack()
  }
  return (
    <Page title={t('codes.casa.onboarding.netWealth.addSourceOfWealth')}>
      <NetWealthForm onSave={save} />
    </Page>
  )
}
