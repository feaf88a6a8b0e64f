import { useTranslation } from 'react-i18next'
import { ListRow, Page, Section } from '@/core/components'
import { BankIcon, ChartIcon, SearchIcon, SwapIcon } from '@/core/components/icons/drawings'
import { ROUTE_SEND_MONEY_TRANSFER_AMOUNT_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CloseHeader } from '../../components/CloseHeader'

const benefits = [
  { icon: <ChartIcon />, title: 'sendMoney.higherTransferLimit', text: 'sendMoney.higherTransferLimitInfo' },
  { icon: <SwapIcon />, title: 'sendMoney.fxRateBenefit', text: 'sendMoney.fxRateBenefitLabel' },
  { icon: <SearchIcon />, title: 'sendMoney.trackSwiftNetwork', text: 'sendMoney.trackSwiftNetworkLabel' },
  { icon: <BankIcon />, title: 'sendMoney.routeCorrespondentBank', text: 'sendMoney.routeCorrespondentBankLabel' },
] as const

export default function SendMoneyNormalTransferInfoScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const toAmount = () => navigation.replace(ROUTE_SEND_MONEY_TRANSFER_AMOUNT_SCREEN)
  return (
    <Page
      header={<CloseHeader title={t('sendMoney.normalTransfer')} onClose={toAmount} />}
      intro={t('sendMoney.normalTransferInfo')}
    >
      <Section gap="none">
        {benefits.map(({ icon, title, text }) => (
          <ListRow key={title} icon={icon} title={t(title)} text={t(text)} />
        ))}
      </Section>
    </Page>
  )
}
