import type { Translate } from '@/core/i18n/textKeys'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_KYC_WEB_VIEW } from '@/core/navigation/routeNames'
import { getApiErrorType } from '@/core/utils/errorTexts'
import '../texts'

/** The button for updating the customer's details, if a transfer is refused because they are out of date. */
export const kycActionOf = (t: Translate, errorCode?: string | null) =>
  getApiErrorType(t, { errorCode }).kyc
    ? { label: t('moneyTransfer.result.label.updateKyc'), onPress: () => finishJourney(ROUTE_KYC_WEB_VIEW) }
    : undefined
