import { useTranslation } from 'react-i18next'
import { finishJourney, navigate } from '@/core/navigation/navigationService'
import { ROUTE_CHARITY_SUCCESS } from '@/core/navigation/routeNames'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { OTP_REQUIRED_ERROR_CODE } from '@/features/transfers/shared/vocabulary'
import { charityName, donationOf, type TransferDetails } from './donating'
import { type Charity, donation, type Donation } from './state'

/**
 * Gives to a charity and opens the thanks. A refusal lies over the filled step. `debited` is what leaves an account in
 * another currency.
 */
export function useDonation(charity: Charity, debited?: string) {
  const { t } = useTranslation()
  const name = charityName(t, charity)
  const step = { header: { headerText: name } }

  const finishDonation = (transactionId: string | undefined, { amount, currency }: Donation) =>
    finishJourney(ROUTE_CHARITY_SUCCESS, {
      transferInfo: {
        charity: true,
        transactionId,
        imageCode: charity.serviceTypeCode,
        fromMessage: t('charity.youHaveContributed'),
        fromAmountSentDetails: getCurrencyFormattedString(amount, currency),
        toSentDetails: name,
        thankyouMessage: t('charity.thankyouForContribution'),
        thankyouDetail: debited && t('charity.debited', { amount: debited }),
      },
    })

  const { send, sendWithCode, waiting } = useOrderWithCode(donation, {
    onSuccess: ({ mwReferenceNo }, request) => finishDonation(mwReferenceNo, request),
    onError: ({ errorCode }, { payload }): void => {
      if (errorCode === OTP_REQUIRED_ERROR_CODE) return sendWithCode(payload, step)
      const errorDetail = t(`charity.refusals.${errorCode}`, { defaultValue: t('charity.refusals.default') })
      navigate(ROUTE_CHARITY_SUCCESS, { error: true, errorDetail })
    },
  })
  return {
    waiting,
    /** Asks for a one-time password only when the bank wants one. */
    donate: (details: TransferDetails) => send(donationOf(charity, details)),
    donateWithOtp: (details: TransferDetails) => sendWithCode(donationOf(charity, details), step),
  }
}
