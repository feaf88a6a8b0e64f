import { Markdown } from '@/core/components/markdown/Markdown'
import type { KeyIn } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import type { ROUTE_WEALTH_CLIENT_CLASSIFICATION_ERROR } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { WealthErrorView } from '../../shared/WealthErrorView'
import { CLIENT_CLASSIFICATION_ERROR_CODES } from '../state'
import { useWaysOn } from '../useWaysOn'

export default function ClientClassificationErrorScreen({
  route,
}: ScreenProps<typeof ROUTE_WEALTH_CLIENT_CLASSIFICATION_ERROR>) {
  const t = useTexts('codes.wealthOnboarding')
  const { toHome, toQuestionnaire } = useWaysOn()
  const label = t(toQuestionnaire ? 'next' : 'done')

  if (route.params.errorCode !== CLIENT_CLASSIFICATION_ERROR_CODES.PROFESSIONAL_DOC_REQUIRED)
    return (
      <WealthErrorView
        errorMessage={t('errors.weAreUnableToContinueHeader')}
        errorDetails={t('errors.weAreUnableToContinueDetails')}
        label={label}
        onPress={toHome}
      />
    )

  const part = (key: KeyIn<'codes.wealthOnboarding.clientClassification.errorScreen.additionalDocuments'>) =>
    t(`clientClassification.errorScreen.additionalDocuments.${key}`)
  const details = [
    t('clientClassification.errorScreen.professionalDesc'),
    `**${part('header.part1')}** ${part('header.part2')}`,
    `- ${part('point1.part1')} **${part('point1.part2')}**`,
    `- **${part('point2.part1')}** ${part('point2.part2')}`,
    `- **${part('point3.part1')}** ${part('point3.part2')}`,
  ]
  return (
    <WealthErrorView
      variant="info"
      errorMessage={t('clientClassification.errorScreen.professionalHeader')}
      errorDetails={<Markdown>{details.join('\n\n')}</Markdown>}
      label={label}
      onPress={toQuestionnaire ?? toHome}
    />
  )
}
