/*
 * Ends a failed capture or upload, with or without another try. The sender of the params decides
 * this through canTryAgain: with it the main button goes back and home becomes the second one,
 * without it home is the only button.
 */
import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import type { ROUTE_SIGNATURE_CPATURE_FAILED } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { isCheckbookJourney } from '../state'

type Props = ScreenProps<typeof ROUTE_SIGNATURE_CPATURE_FAILED>

export default function SignatureFailedScreen({ navigation, route }: Props) {
  const { t } = useTranslation()
  const text = useTexts('codes.oza.signatureCapture.errorScreen')
  const { journeyType, canTryAgain } = route.params
  // Cheque book journeys get one more sentence, joined with a space.
  const more = isCheckbookJourney(journeyType) ? ` ${text('checkbookDesc')}` : ''
  const home = { label: text('button'), onPress: backToDashboard }
  // Going back returns to the screen that opened this one, so canTryAgain suits senders that stay
  // in the stack.
  const retry = { label: t('common.tryAgain'), onPress: () => navigation.goBack() }
  return (
    <ResultPage
      variant="error"
      header={<PageHeader />}
      title={text('main')}
      text={text('desc') + more}
      action={canTryAgain ? retry : home}
      secondary={canTryAgain && home}
    />
  )
}
