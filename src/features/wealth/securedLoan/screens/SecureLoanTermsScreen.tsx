import { useTranslation } from 'react-i18next'
import { Section, Text } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { ROUTE_LEARN_THE_RISKS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { getFormattedDate } from '@/core/utils/dates'
import { DocumentToAccept } from '../../shared/DocumentToAccept'
import { secureLoanTermCondition } from '../state'
import { useLoanStep } from '../useLoanStep'
import { useBorrower } from '../useWealthLombard'

export default function SecureLoanTermsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const w = useTexts('codes.wealthOnboarding.investment.securedLoanTerms')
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
