import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { resetJourneyState } from '@/core/analytics/analyticsActions'
import { JourneyType } from '@/core/analytics/types'
import { contactUsData, ListRow, useUserSegment } from '@/core/components'
import { MailIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { Reference } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import { sendEmail } from '@/core/utils/outsideApps'
import { Done } from '../../shared/Outcome'
import { getOBEligibleCards } from '../state'
import '../texts'

type Props = Omit<ComponentProps<typeof Done>, 'action'> & {
  reference?: string
  /** Becomes the main button. The button to the home is then the secondary one. */
  retry?: { label: string; onPress: () => void }
}

/** The last page of an application, for every outcome. */
export function CardOnboardingMessageView({ reference, retry, children, ...page }: Props) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding')
  const dispatch = useDispatch()
  const leave = () => {
    backToDashboard()
    dispatch(getOBEligibleCards.clear())
    dispatch(resetJourneyState(JourneyType.CARDS))
  }
  const home = { label: text('error.backToOverviewBtnLabel'), onPress: leave, testID: 'backToOverviewButton' }
  return (
    <Done {...page} {...(retry ? { action: retry, secondary: home } : { action: home })}>
      {!!reference && <Reference reference={reference} label={text('success.referenceNumberLabel')} />}
      {children}
    </Done>
  )
}

/** The contacts of card support for the customer's segment. */
export function useCardSupport() {
  const { t } = useTranslation()
  const contacts = contactUsData(t)[useUserSegment().userSegments]
  return { email: contacts?.email ?? '', phone: contacts?.helpLines[0]?.number ?? '' }
}

export function WriteToUs() {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.selfEmployeeError')
  const { email } = useCardSupport()
  return (
    <ListRow
      icon={<MailIcon />}
      title={text('writeUsAction')}
      text={email}
      onPress={() => sendEmail(email, 'Card Support')}
    />
  )
}
