import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { CheckField, InfoMessageRow, rules, Section, Sheet, Text, useForm } from '@/core/components'
import { useFeedback } from '@/core/feedback/useFeedback'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { ReviewList } from '@/core/journey/ReviewList'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_WEALTH_LOMBARD,
  ROUTE_LEARN_THE_RISKS,
  ROUTE_SECURE_LOAN_CONFIRMATION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { getFormattedDate } from '@/core/utils/dates'
import { WEALTH_BUNDLE_PRODUCT } from '@/features/casa/onboarding/wealthBundle/products'
import { mayRepeat, useStepEnd } from '../../bundle/useBundleStep'
import { DocumentToAccept } from '../../shared/DocumentToAccept'
import { useWealthTexts } from '../../shared/useWealthTexts'
import { WealthErrorView } from '../../shared/WealthErrorView'
import { secureLoanAgreement, secureLoanFacility, secureLoanTermCondition } from '../state'
import { useIsPrivate, useLoanStep } from '../useLoanStep'
import { useBorrower } from '../useWealthLombard'
import '../texts'

export function SecureLoanTermsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const w = useWealthTexts('investment.securedLoanTerms')
  const terms = useRead(secureLoanTermCondition, useBorrower())
  return (
    <DocumentToAccept
      {...useLoanStep('terms')}
      heading={w('facilityTerms')}
      intro={w('eviewScroll')}
      state={terms}
      head={({ date, referenceNo }) => (
        <ReviewList
          rows={[
            { label: w('date'), value: getFormattedDate(date) },
            { label: w('referenceNo'), value: referenceNo },
          ]}
        />
      )}
      sectionsOf={({ sections }) => sections}
      confirmText={w('herebyAccep')}
      action={{ label: t('common.confirm'), onPress: () => navigation.navigate(ROUTE_LEARN_THE_RISKS) }}
    >
      <Section title={w('importantNotice')}>
        <Text heighted>{w('termsConditions')}</Text>
      </Section>
      <Section title={w('clientAcceptance')}>
        <Text grey heighted>
          {w('clickingOn')}
        </Text>
      </Section>
    </DocumentToAccept>
  )
}

export function SecurityAgreementScreen() {
  const w = useWealthTexts('bundlePreposition.lombard.securityAgreement')
  const risk = useWealthTexts('bundlePreposition.learnTheRisks')
  const step = useStepEnd(WEALTH_BUNDLE_PRODUCT.SECURED_LOAN)
  const borrower = useBorrower()
  const kfsCheck = useAppSelector((state) => state.wealthLombard.kfsCheck)
  const agreement = useRead(secureLoanAgreement, borrower)
  const [isAsking, setIsAsking] = useState(false)
  const form = useForm(
    { risks: false, penalInterest: false },
    { risks: rules.required(), penalInterest: rules.required() },
  )

  const page = useLoanStep('security')
  const isNew = borrower.mode === 'ntb'
  const { send, waiting } = useOrder(secureLoanFacility, {
    onSuccess: () => (isNew ? step.end('done') : finishJourney(ROUTE_SECURE_LOAN_CONFIRMATION)),
    onError: (error, { tell }) => {
      setIsAsking(false)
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
              { label: w('civilId'), value: civilId },
              { label: w('nationality'), value: nationality },
              { label: w('address'), value: address },
            ]}
          />
        </Section>
      )}
      sectionsOf={({ sections }) => sections}
      confirmText={w('customerAckhowlegement')}
      action={{ label: w('proceed'), onPress: () => setIsAsking(true) }}
    >
      <InfoMessageRow infoMessage={w('info')} />
      <Sheet
        visible={isAsking}
        onDismiss={() => setIsAsking(false)}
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

export function SecureLoanConfirmationScreen() {
  const w = useWealthTexts('investment.secureLoanConfirmation')
  const facility = useAppSelector((state) => state.wealthLombard.secureLoanFacility.response)
  const limit = w(useIsPrivate() ? 'pvtLimit' : 'goldLimit')
  useFeedback(facility?.status === 'success' && 'wealthSecureLoanFacilityFeedback')
  if (!facility) return <WealthErrorView label={w('done')} onPress={backToDashboard} />
  return (
    <ReceiptPage
      title={w('congratulations')}
      text={w('desc1')}
      reference={facility.data?.txnReference}
      referenceLabel={w('description1')}
      summary={{ rows: [{ label: w('preapprovedLimit'), value: limit, strong: true }] }}
      doneLabel={w('done')}
      onDone={backToDashboard}
    >
      <InfoMessageRow infoMessage={w('rmContact')} />
    </ReceiptPage>
  )
}
