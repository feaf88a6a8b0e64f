import { useState } from 'react'
import { CheckField, InfoMessageRow, rules, Section, Sheet, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { finishJourney } from '@/core/navigation/navigationService'
import { NAVIGATOR_WEALTH_LOMBARD, ROUTE_SECURE_LOAN_CONFIRMATION } from '@/core/navigation/routeNames'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { documentNumber } from '@/core/utils/texts'
import { WEALTH_BUNDLE_PRODUCT } from '@/features/casa/onboarding/wealthBundle/products'
import { mayRepeat, useStepEnd } from '../../bundle/useBundleStep'
import { DocumentToAccept } from '../../shared/DocumentToAccept'
import { secureLoanAgreement, secureLoanFacility } from '../state'
import { useLoanStep } from '../useLoanStep'
import { useBorrower } from '../useWealthLombard'

export default function SecurityAgreementScreen() {
  const w = useTexts('codes.wealthOnboarding.bundlePreposition.lombard.securityAgreement')
  const risk = useTexts('codes.wealthOnboarding.bundlePreposition.learnTheRisks')
  const step = useStepEnd(WEALTH_BUNDLE_PRODUCT.SECURED_LOAN)
  const borrower = useBorrower()
  const kfsCheck = useAppSelector((state) => state.wealthLombard.kfsCheck)
  const agreement = useRead(secureLoanAgreement, borrower)
  const [isSheetOpen, setIsSheetOpen] = useState(false)
  const form = useForm(
    { risks: false, penalInterest: false },
    { risks: rules.required(), penalInterest: rules.required() },
    { keeps: false },
  )

  const page = useLoanStep('security')
  const isNew = borrower.mode === 'ntb'
  const { send, waiting } = useOrder(secureLoanFacility, {
    onSuccess: (facility) => (isNew ? step.end('done') : finishJourney(ROUTE_SECURE_LOAN_CONFIRMATION, { facility })),
    onError: (error, { tell }) => {
      setIsSheetOpen(false)
      return isNew ? step.onError(error, { tell }) : tell()
    },
    lost: isNew ? mayRepeat() : { btnText: page.title, navTo: NAVIGATOR_WEALTH_LOMBARD },
  })

  return (
    <DocumentToAccept
      {...page}
      heading={w('heading')}
      intro={w('subheader')}
      state={agreement}
      head={({ name, civilId, nationality, address }) => (
        <Section title={w('subheader2')}>
          <ReviewList
            rows={[
              { label: w('partnerSubheader'), value: name },
              { label: w('civilId'), value: documentNumber(civilId) },
              { label: w('nationality'), value: nationality },
              { label: w('address'), value: address },
            ]}
          />
        </Section>
      )}
      sectionsOf={({ sections }) => sections}
      confirmText={w('customerAckhowlegement')}
      action={{ label: w('proceed'), onPress: () => setIsSheetOpen(true) }}
    >
      <InfoMessageRow infoMessage={w('info')} />
      <Sheet
        visible={isSheetOpen}
        onDismiss={() => setIsSheetOpen(false)}
        title={w('lastStep')}
        text={risk('ByClickingSubmit')}
        action={{
          label: risk('submit'),
          onPress: form.submit(() => send({ ...borrower, kfsCheck })),
          loading: waiting,
        }}
      >
        <CheckField label={risk('risksAssociated')} {...form.choice('risks')} />
        <CheckField label={risk('penalInterest')} {...form.choice('penalInterest')} />
      </Sheet>
    </DocumentToAccept>
  )
}
