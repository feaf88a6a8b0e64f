import { useTranslation } from 'react-i18next'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import { Done } from '../../shared/Outcome'

export default function CardCancellationSuccess() {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.cardCancellation')
  return (
    <Done
      title={text('success.heading')}
      text={text('success.desc')}
      action={{ label: t('common.backToHome'), onPress: backToDashboard }}
    />
  )
}
