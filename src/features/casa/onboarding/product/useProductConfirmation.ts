import { useDispatch } from 'react-redux'
import { ROUTE_CASA_ONBOARDING_IMAGE_CAPTURE } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { Endpoints } from '@/core/network/endpoints'
import { UploadImageType } from '@/core/utils/documents'
import { AccountTypes } from '../../shared/casaConstants'
import { setSelectedProductCode, setSelectedProductDetails } from '../customerRecord'
import { type Step, useCasaCommonSave } from '../useStep'
import {
  type AccountChoice,
  getAdjustEventAccountSelection,
  getGaEvent,
  getProductCodeLabel,
} from './productSelectionHelpers'

/** Saves the chosen product and opens the Emirates ID step. */
export function useProductConfirmation(step: Step) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { saveInfo, waiting } = useCasaCommonSave(step, () => {
    step.logAnalyticEvents({ adjustEventName: 'Zproduct_selection_completed' })
    navigation.navigate(ROUTE_CASA_ONBOARDING_IMAGE_CAPTURE, { uploadType: UploadImageType.EID })
  })

  const selectAccountProduct = (choice: AccountChoice) => {
    const { gold, productType, accountType } = choice
    const { productCode, productLabel } = getProductCodeLabel(gold, productType, accountType)
    const details = { productType, productLabel, accountType }
    dispatch(setSelectedProductCode(productCode))
    dispatch(setSelectedProductDetails(details))
    saveInfo({ url: Endpoints.CASA_SAVE_PRODUCT_SELECTION_ENDPOINT, selectedProdCode: productCode })
    const ofBank =
      accountType === AccountTypes.CURRENT_ACCOUNT
        ? 'CASA_Current_Benefits_SelectAccount'
        : 'CASA_Savings_Benefits_SelectAccount'
    step.logAnalyticEvents(
      {
        adjustVelmoraEventName: getAdjustEventAccountSelection(choice),
        gaEventName: getGaEvent(accountType) || ofBank,
      },
      details,
    )
  }
  return { selectAccountProduct, waiting }
}
