import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { ProductType } from '@/core/components/products/productTypes'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import { ROUTE_LOANS_WELCOME } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useLast } from '@/core/state/useLast'
import { testProps } from '@/core/utils/testProps'
import { JOURNEY_TYPE, LOANS_APPLICATION_TYPE } from '@/features/loans/shared/loansEnums'
import { requestLoanActiveOffer, requestLoanActiveOfferClear } from '@/features/products/holdings/state'
import type { LoanOffer } from '@/features/products/holdings/types'
import { useSummaryState } from '@/features/products/holdings/useSummaryState'
import { Invitation } from './Invitation'
import { ProductLoading } from './ProductTileContainer'

/** The section of an offer's texts. */
function textsOf({ journeyType, applicatonType }: LoanOffer) {
  if (journeyType === JOURNEY_TYPE.PBST) return 'loans.dashboard.pbst'
  if (journeyType === JOURNEY_TYPE.OZA) return 'loans.dashboard.oza'
  return applicatonType === LOANS_APPLICATION_TYPE.TOP_UP ? 'loans.dashboard.topUp' : 'loans.dashboard.freshLoan'
}

/** A loan that the bank has already approved for the customer. */
export function LoansActiveOfferTile({ themeColor }: { themeColor?: string }) {
  const dispatch = useDispatch()
  const text = useSegmentBasedTranslation()
  const navigation = useNavigation()
  const { response, error } = useSummaryState((all) => all.loanActiveOffer)
  const offer = useLast(response)

  useEffect(() => {
    dispatch(requestLoanActiveOfferClear())
    dispatch(requestLoanActiveOffer())
  }, [dispatch])

  if (error) return null
  if (!offer) return <ProductLoading />
  if (!offer.offerExists) return null
  const { journeyType } = offer
  const texts = textsOf(offer)
  return (
    <Invitation
      type={ProductType.Loan}
      {...testProps('LoansActiveOfferTile')}
      heading={text(`${texts}.heading`)}
      subHeading={text(`${texts}.subHeading`)}
      themeColor={themeColor}
      onSelect={() => navigation.navigate(ROUTE_LOANS_WELCOME, { journeyType })}
    />
  )
}
