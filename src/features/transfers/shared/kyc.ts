import type { Translate } from '@/core/i18n/textKeys'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_KYC_WEB_VIEW } from '@/core/navigation/routeNames'
import { getApiErrorType } from '@/core/utils/errorTexts'
import '../texts'

/** The button that leads to the update, for a refusal because the customer's details are out of date. */
export const kycActionOf = (t: Translate, errorCode?: string | null) =>
  getApiErrorType(t, { errorCode }).kyc
    ? { label: t('moneyTransfer.result.label.updateKyc'), onPress: () => finishJourney(ROUTE_KYC_WEB_VIEW) }
    : undefined
