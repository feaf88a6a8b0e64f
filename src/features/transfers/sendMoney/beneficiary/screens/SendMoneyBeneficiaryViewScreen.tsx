import { useTranslation } from 'react-i18next'
import { Page, Section } from '@/core/components'
import { ReviewList } from '@/core/journey/ReviewList'
import { type ROUTE_SEND_MONEY_BENEFICIARY_VIEW, ROUTE_SEND_MONEY_MAIN_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { Panel } from '../../components/Panel'
import { PayeeRow } from '../components/PayeeRow'
import { bankRows, personRows } from '../detailRows'
import { fetchBeneficiaries } from '../state'
import { useBeneficiaryActions } from '../useBeneficiaryActions'

type Props = ScreenProps<typeof ROUTE_SEND_MONEY_BENEFICIARY_VIEW>

export default function SendMoneyBeneficiaryViewScreen({ navigation, route }: Props) {
  const { t } = useTranslation()
  const { beneficiaryData } = route.params
  const beneficiary =
    useRead(fetchBeneficiaries).response?.find(({ id }) => id === beneficiaryData.id) ?? beneficiaryData
  const actions = useBeneficiaryActions(() => navigation.goBack())
  const pay = () => navigation.navigate(ROUTE_SEND_MONEY_MAIN_SCREEN, { beneficiary })
  return (
    <Page title={t('sendMoney.beneficiary')} action={{ label: t('sendMoney.title'), onPress: pay }}>
      <Panel look="tinted">
        <PayeeRow payee={beneficiary} />
      </Panel>
      <Section title={t('sendMoney.addBeneficiary.bankDetails')}>
        <ReviewList rows={bankRows(beneficiary, t)} />
      </Section>
      <Section title={t('sendMoney.addBeneficiary.personalDetails')}>
        <ReviewList rows={personRows(beneficiary, t)} />
      </Section>
      <Section gap="none">{actions.rowsFor(beneficiary)}</Section>
      {actions.sheet}
    </Page>
  )
}
