import { ListRow } from '@/core/components'
import { MailIcon } from '@/core/components/icons/drawings'
import { sendEmail } from '@/core/utils/outsideApps'
import { useCardSupport } from '../../onboarding/components/CardOnboardingMessageView'
import { useCardTexts } from '../../shared/hooks'
import '../texts'

export function QuestionTile() {
  const text = useCardTexts('suppOnboarding')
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
