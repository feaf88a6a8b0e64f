import { ErrorState, Page, ResultPage } from '@/core/components'
import {
  ROUTE_LOANS_POSTPONEMENT_APPLY,
  ROUTE_LOANS_POSTPONEMENT_DECLINE,
  ROUTE_LOANS_POSTPONEMENT_FUNDS,
  ROUTE_LOANS_POSTPONEMENT_VERIFICATION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { saysNo } from '@/core/state/performRequest'
import { useRead } from '@/core/state/useRead'
import { POSTPONEMENT_FEE } from '../../shared/loansConstants'
import { WaitingAnimation } from '../../shared/pieces'
import { getPostponementEligibility, postponementStepOf } from '../state'
import { useLoanTranslation } from '../../shared/useLoanTranslation'

export default function PostponementVerification({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_LOANS_POSTPONEMENT_VERIFICATION>) {
  const lt = useLoanTranslation()
  const loan = { accountNumber: route.params.productDetails?.loanAccNo ?? '' }
  const { response, error, retry } = useRead(getPostponementEligibility, loan, {
    onSuccess: ({ status, data }) => {
      const answer = { applicationFees: POSTPONEMENT_FEE, ...data }
      const step = postponementStepOf(answer)
      if (step === 'decline') return navigation.replace(ROUTE_LOANS_POSTPONEMENT_DECLINE, { answer })
      if (saysNo(status)) return
      if (step === 'funds') navigation.replace(ROUTE_LOANS_POSTPONEMENT_FUNDS, { answer })
      else navigation.replace(ROUTE_LOANS_POSTPONEMENT_APPLY, { ...loan, answer })
    },
  })
  if (!error && !saysNo(response?.status)) return <PostponementEligibilityWaiting />
  return (
    <Page title={lt('postPonement.verification.header')}>
      <ErrorState onRetry={retry} />
    </Page>
  )
}

function PostponementEligibilityWaiting() {
  const lt = useLoanTranslation()
  return (
    <ResultPage
      picture={<WaitingAnimation />}
      title={lt('postPonement.eligibilityWaiting.title')}
      text={lt('postPonement.eligibilityWaiting.description')}
    />
  )
}
