import './texts'
import '../flow/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { transfersRoutesMap } from './routes'
import TransferConfirmationScreen from './screens/TransferConfirmationScreen'
import TransferNowLaterScreen from './screens/TransferNowLaterScreen'
import TransferPurposeChargeScreen from './screens/TransferPurposeChargeScreen'
import TransferReviewScreen from './screens/TransferReviewScreen'
import TransfersChooseAccountScreen from './screens/TransfersChooseAccountScreen'
import TransfersSelectAmountScreen from './screens/TransfersSelectAmountScreen'

export default stack(transfersRoutesMap, {
  [names.ROUTE_TRANSFERS_CHOOSE_ACCOUNT]: TransfersChooseAccountScreen,
  [names.ROUTE_TRANSFERS_SELECT_AMOUNT]: TransfersSelectAmountScreen,
  [names.ROUTE_TRANSFERS_TRANSFER_NOW_LATER]: TransferNowLaterScreen,
  [names.ROUTE_TRANSFERS_TRANSFER_PURPOSE_CHARGE_CONFIRMATION]: TransferPurposeChargeScreen,
  [names.ROUTE_TRANSFERS_TRANSFER_REVIEW]: TransferReviewScreen,
  [names.ROUTE_TRANSFERS_TRANSFER_REVIEW_CONFIRMATION]: TransferConfirmationScreen,
})
