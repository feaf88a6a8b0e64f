import { ListRow } from '@/core/components'
import { MailIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { sendEmail } from '@/core/utils/outsideApps'
import { useCardSupport } from '../../onboarding/components/CardOnboardingMessageView'

export function QuestionTile() {
  const text = useSegmentTexts('productCreditCard.suppOnboarding')
  const { email } = useCardSupport()
  return (
    <ListRow
      icon={<MailIcon />}
      title={text('thankYou.gotQuestionTitle')}
      text={text('thankYou.gotQuestionDesc')}
      onPress={() => sendEmail(email, text('success.cardSupportEmailTile'))}
    />
  )
}
