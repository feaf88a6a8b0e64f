import { useState } from 'react'
import { loansClickEvents } from '@/core/analytics/journeys'
import { ListRow, Page, Section } from '@/core/components'
import {
  BoltIcon,
  CalendarIcon,
  CheckIcon,
  DocumentIcon,
  GiftIcon,
  ScaleIcon,
  ShieldIcon,
} from '@/core/components/icons/drawings'
import { useAppSelector } from '@/core/state/useAppSelector'
import { unreported, useOrder } from '@/core/state/useOrder'
import { useLoanJourney } from '../../shared/journey'
import { isShortTerm } from '../../shared/loansEnums'
import { ActionCard, Consents, InfoDetailCard, UaeftsConsent } from '../../shared/pieces'
import { PromoDialog } from '../../shared/PromoDialog'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { submitPromoCode } from '../state'
import { useVerifyCustomerJourney } from '../steps'

const benefitIcons = [BoltIcon, DocumentIcon, CalendarIcon, ScaleIcon, ShieldIcon]

export function Welcome({ onBack }: { onBack: () => void }) {
  const lt = useLoanTranslation()
  const { journeyType } = useLoanJourney()
  const { verify, loading } = useVerifyCustomerJourney()
  return (
    <Page
      title={lt('welcome.screenTitle')}
      progress={0.1}
      onBack={onBack}
      heading={lt('welcome.title')}
      intro={isShortTerm(journeyType) ? undefined : lt('welcome.intro')}
      action={{
        label: lt('actions.agreeAndBegin'),
        onPress: () => verify({}),
        loading,
        analyticsId: loansClickEvents.ETB_CONSENT_AGREE_AND_PROCEED,
      }}
    >
      {isShortTerm(journeyType) ? <LoanBenefitsContent /> : <ConventionalContent />}
    </Page>
  )
}

function LoanBenefitsContent() {
  const lt = useLoanTranslation()
  const benefits = lt<string[]>('welcome.loanBenefitsModal.items', { returnObjects: true })
  return (
    <>
      <Section gap="none">
        {benefits.map((benefit, at) => {
          const Drawing = benefitIcons[at] ?? CheckIcon
          return <ListRow key={benefit} icon={<Drawing />} title={benefit} />
        })}
      </Section>
      <UaeftsConsent />
    </>
  )
}

function ConventionalContent() {
  const lt = useLoanTranslation()
  const [isSheetOpen, setIsSheetOpen] = useState(false)
  const code = useAppSelector((state) => state.loans.personalLoanJourney.onBoarding.submitPromoCode.response?.promoCode)
  // The dialog shows the result itself.
  const { send, waiting } = useOrder(submitPromoCode, { ...unreported, onLost: unreported.onError })
  return (
    <>
      <Consents />
      <ActionCard
        icon={<GiftIcon />}
        title={code || lt('welcome.promoText')}
        text={lt(code ? 'welcome.promoTaken' : 'welcome.promoDesc')}
        onPress={() => setIsSheetOpen(true)}
      />
      <InfoDetailCard />
      {isSheetOpen && (
        <PromoDialog
          onDismiss={() => setIsSheetOpen(false)}
          applyPromo={(promoCode) => send({ promoCode })}
          waiting={waiting}
        />
      )}
    </>
  )
}
