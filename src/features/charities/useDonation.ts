import { useTranslation } from 'react-i18next'
import { finishJourney, navigate } from '@/core/navigation/navigationService'
import { ROUTE_CHARITY_SUCCESS } from '@/core/navigation/routeNames'
import { isLimitError } from '@/core/network/errors'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { OTP_REQUIRED_ERROR_CODE } from '@/features/transfers/shared/vocabulary'
import { charityName, donationOf, type TransferDetails } from './donating'
import { type Charity, donation, type Donation } from './state'

/**
 * Sends a donation and opens the result. A refusal is shown on top of the filled step. `debited` is the amount debited
 * from an account in another currency.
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
    onError: ({ errorCode }, { payload, tell }): void => {
      if (errorCode === OTP_REQUIRED_ERROR_CODE) return sendWithCode(payload, step)
      if (isLimitError(errorCode)) return tell()
      const errorDetail = t(`charity.refusals.${errorCode}`, { defaultValue: t('charity.refusals.default') })
      navigate(ROUTE_CHARITY_SUCCESS, { error: true, errorDetail })
    },
  })
  return {
    waiting,
    /** Requests a one-time password only if the bank requires one. */
    donate: (details: TransferDetails) => send(donationOf(charity, details)),
    donateWithOtp: (details: TransferDetails) => sendWithCode(donationOf(charity, details), step),
  }
}
