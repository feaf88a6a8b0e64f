import { Page } from '@/core/components'
import { CertificateIcon, GiftIcon, ShieldIcon, WalletIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_CASA_TAVRINOR_BOOK_CERTIFICATE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { IconTextList } from '../../shared/cards'
import '../texts'

export default function TavrinorCertificateIntroScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.casa.tavrinor.certificate')
  const TavrinorBenefitsList = [CertificateIcon, GiftIcon, ShieldIcon, WalletIcon].map((Drawing, at) => ({
    icon: <Drawing />,
    text: text(`list.${at + 1}`),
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
