import { Page } from '@/core/components'
import { CertificateIcon, GiftIcon, ShieldIcon, WalletIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_CASA_TAVRINOR_BOOK_CERTIFICATE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { IconTextList } from '../../shared/cards'
import { CERTIFICATE_PRICE } from '../state'

export default function TavrinorCertificateIntroScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.casa.tavrinor.certificate')
  const price = getCurrencyFormattedString(CERTIFICATE_PRICE, 'AED')
  const TavrinorBenefitsList = [CertificateIcon, GiftIcon, ShieldIcon, WalletIcon].map((Drawing, at) => ({
    icon: <Drawing />,
    text: text(`list.${at + 1}`, { price }),
  }))
  return (
    <Page
      title={text('heading')}
      heading={text('title')}
      intro={text('subTitle')}
      action={{ label: text('buttonLabel'), onPress: () => navigation.navigate(ROUTE_CASA_TAVRINOR_BOOK_CERTIFICATE) }}
    >
      <IconTextList rows={TavrinorBenefitsList} />
    </Page>
  )
}
