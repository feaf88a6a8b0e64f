import { useTranslation } from 'react-i18next'
import type { KeyIn } from '@/core/i18n/textKeys'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import type { ROUTE_CARD_ACTIVATION_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Done } from '../../shared/Outcome'
import { Bullets } from '../../shared/lists'
import { useCardWalletApp } from '../walletApp'

export default function ActivationSuccess({ route }: ScreenProps<typeof ROUTE_CARD_ACTIVATION_SUCCESS>) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.cardActivation.succeeded')
  const openCardWalletApp = useCardWalletApp()
  const home = { label: text('secondaryBtnText'), onPress: backToDashboard }
  if (route.params.isChildCard) {
    const childs = (key: KeyIn<'codes.oza.pim.parent.dashboard.cardActivation.success'>) =>
      t(`codes.oza.pim.parent.dashboard.cardActivation.success.${key}`)
    return (
      <Done title={childs('heading')} text={childs('subHeading')} action={home}>
        <Bullets lines={[childs('walletBenefits.text1'), childs('walletBenefits.text2')]} />
      </Done>
    )
  }
  return (
    <Done
      title={text('title')}
      text={text('subTitle')}
      onBack={backToDashboard}
      secondary={home}
      action={{ label: text('mainBtnText'), onPress: openCardWalletApp }}
    >
      <Bullets lines={[text('benefitsList.easyPayment'), text('benefitsList.financialInfoInWallet')]} />
    </Done>
  )
}
