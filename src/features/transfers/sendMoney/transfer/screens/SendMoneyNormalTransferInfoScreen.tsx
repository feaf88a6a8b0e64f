import { useTranslation } from 'react-i18next'
import { ListRow, Page, Section } from '@/core/components'
import { BankIcon, ChartIcon, SearchIcon, SwapIcon } from '@/core/components/icons/drawings'
import '../../texts'

const benefits = [
  { icon: <ChartIcon />, title: 'higherTransferLimit', text: 'higherTransferLimitInfo' },
  { icon: <SwapIcon />, title: 'fxRateBenefit', text: 'fxRateBenefitLabel' },
  { icon: <SearchIcon />, title: 'trackSwiftNetwork', text: 'trackSwiftNetworkLabel' },
  { icon: <BankIcon />, title: 'routeCorrespondentBank', text: 'routeCorrespondentBankLabel' },
]

export default function SendMoneyNormalTransferInfoScreen() {
  const { t } = useTranslation()
  return (
    <Page title={t('sendMoney.normalTransfer')} intro={t('sendMoney.normalTransferInfo')}>
      <Section gap="none">
        {benefits.map(({ icon, title, text }) => (
          <ListRow key={title} icon={icon} title={t(`sendMoney.${title}`)} text={t(`sendMoney.${text}`)} />
        ))}
      </Section>
    </Page>
  )
}
