import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, Loaded, Page } from '@/core/components'
import type { KeyIn } from '@/core/i18n/textKeys'
import { isShort, SourceList } from '@/core/journey/SourcePicker'
import { unlessActive } from '@/core/journey/sources'
import { useSource } from '@/core/journey/useSource'
import { navigate } from '@/core/navigation/navigationService'
import {
  ROUTE_IPO_SUBSCRIPTION_IMADOCUMENT,
  ROUTE_IPO_SUBSCRIPTION_LEVERAGEDOCUMENT,
  ROUTE_IPO_SUBSCRIPTION_REVIEW,
} from '@/core/navigation/routeNames'
import { useLazyRead } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { aed } from '@/core/utils/amounts'
import { Emphasis } from '../components/Emphasis'
import { CURRENCY, CURRENT_IPO, VALIDATION_ERROR_CODE } from '../ipoConstants'
import { freezeDetails, ipoAccounts, validateData } from '../state'
import { leverageFee, subscriptionOf } from '../subscription'
import type { IpoAccount } from '../types'
import { useIpoStep } from '../useIpoStep'

/** Validates the subscription with the exchange, which moves no money, then opens the next document or the review. */
function useDFMValidate() {
  const { w, ipo, selection, eligibility, giveUp } = useIpoStep('account')
  const missing = (
    part: KeyIn<'codes.wealthOnboarding.ipoSubscription.investmentAmount.errorMessage.missingInfoSubheader'>,
  ) => w(`investmentAmount.errorMessage.missingInfoSubheader.${part}`)
  return useLazyRead(validateData, {
    onSuccess: () => {
      if (!selection.isLeverage) return navigate(ROUTE_IPO_SUBSCRIPTION_REVIEW)
      const isAgreed = eligibility.imaUpdated || ipo.submitIpoIma.response
      navigate(isAgreed ? ROUTE_IPO_SUBSCRIPTION_LEVERAGEDOCUMENT : ROUTE_IPO_SUBSCRIPTION_IMADOCUMENT)
    },
    onError: ({ errorCode }) =>
      giveUp({
        variant: 'error',
        ...(errorCode === VALIDATION_ERROR_CODE.MISSING_INFO && {
          heading: w('investmentAmount.errorMessage.missingInfoHeader'),
          subHeading: (
            <>
              {missing('part1')} <Emphasis>{missing('part2')}</Emphasis> {missing('part3')}
            </>
          ),
        }),
      }),
  })
}

export default function IpoAccountScreen() {
  const { t, w, page, details, selection, choose } = useIpoStep('account')
  const dispatch = useDispatch()
  const listing = useRead(ipoAccounts, { issuer: CURRENT_IPO })
  const freeze = useLazyRead(freezeDetails, {
    onError: () => errorFloatingMessage(dispatch, w('account.unchecked'), true),
  })
  const validation = useDFMValidate()
  const [frozen, setFrozen] = useState<string[]>([])

  const { contributionAmount = 0, leverageAmount = 0 } = selection
  const due = contributionAmount + leverageFee(leverageAmount, details?.leverage)
  const whyNot = (one: IpoAccount) =>
    unlessActive(one) ||
    (frozen.includes(one.accountNumber) && w('account.frozen')) ||
    (isShort(one, { amount: due, currency: CURRENCY }) && t('global.insufficientFunds'))
  const [account, setAccount] = useSource(listing.response, { suggested: selection.account, whyNot })
  const isChecking = freeze.waiting || validation.waiting

  const next = async () => {
    const data = subscriptionOf({ ...selection, account })
    if (!data) return
    const checked = await freeze.send({ accountNumber: data.accountNumber })
    if (!checked.ok) return
    if (checked.response.data) {
      // Stays selected, so that no other account is selected automatically.
      setAccount(account)
      return setFrozen([...frozen, data.accountNumber])
    }
    choose({ account })
    validation.send({ issuer: CURRENT_IPO, data })
  }

  return (
    <Page
      {...page}
      heading={w('account.title')}
      intro={w('account.subtitle', { amount: aed(due) })}
      action={{ label: t('common.continue'), onPress: next, disabled: !account, loading: isChecking }}
    >
      <Loaded state={listing} empty={w('account.none')}>
        {(accounts) => (
          <SourceList
            sources={accounts}
            value={account}
            onChange={(one) => isChecking || setAccount(one)}
            whyNot={whyNot}
          />
        )}
      </Loaded>
    </Page>
  )
}
