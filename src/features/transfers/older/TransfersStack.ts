import {
  ROUTE_TRANSFERS_CHOOSE_ACCOUNT,
  ROUTE_TRANSFERS_SELECT_AMOUNT,
  ROUTE_TRANSFERS_TRANSFER_NOW_LATER,
  ROUTE_TRANSFERS_TRANSFER_PURPOSE_CHARGE_CONFIRMATION,
  ROUTE_TRANSFERS_TRANSFER_REVIEW,
  ROUTE_TRANSFERS_TRANSFER_REVIEW_CONFIRMATION,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { transfersRoutesMap } from './routes'
import TransferConfirmationScreen from './screens/TransferConfirmationScreen'
import TransferNowLaterScreen from './screens/TransferNowLaterScreen'
import TransferPurposeChargeScreen from './screens/TransferPurposeChargeScreen'
import TransferReviewScreen from './screens/TransferReviewScreen'
import TransfersChooseAccountScreen from './screens/TransfersChooseAccountScreen'
import TransfersSelectAmountScreen from './screens/TransfersSelectAmountScreen'

export default stack(transfersRoutesMap, {
  [ROUTE_TRANSFERS_CHOOSE_ACCOUNT]: TransfersChooseAccountScreen,
  [ROUTE_TRANSFERS_SELECT_AMOUNT]: TransfersSelectAmountScreen,
  [ROUTE_TRANSFERS_TRANSFER_NOW_LATER]: TransferNowLaterScreen,
  [ROUTE_TRANSFERS_TRANSFER_PURPOSE_CHARGE_CONFIRMATION]: TransferPurposeChargeScreen,
  [ROUTE_TRANSFERS_TRANSFER_REVIEW]: TransferReviewScreen,
  [ROUTE_TRANSFERS_TRANSFER_REVIEW_CONFIRMATION]: TransferConfirmationScreen,
})
