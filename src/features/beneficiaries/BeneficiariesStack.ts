import RouteErrorScreen from '@/core/components/errors/RouteErrorScreen'
import {
  BENE_CREATED_SUCCESS,
  BENE_INTERNATIONAL_DETAILS,
  BENE_NON_VELMORA_DETAILS,
  BENE_VELMORA_DETAILS,
  ERROR,
  ROUTE_INTERNATIONAL_BENE,
  ROUTE_INTERNATIONAL_BENE_ADD_BENE_DETAIL,
  ROUTE_INTERNATIONAL_BENE_DETAIL_FORM,
  ROUTE_MONEY_TRANSFER_BENEFICIARY_DETAILS_SCREEN,
  ROUTE_MY_MONEY_TRANSFER_BENEFICIARIES,
  ROUTE_NON_AED_UAE_ADD_BENE,
  ROUTE_NON_AED_UAE_ADD_BENE_DETAIL,
  ROUTE_NON_AED_UAE_BENE_DETAIL_FORM,
  ROUTE_NON_VELMORA_UAE_ADD_BENE,
  ROUTE_NON_VELMORA_UAE_ADD_BENE_DETAIL,
  ROUTE_NON_VELMORA_UAE_ADD_BENE_DETAIL_FORM,
  ROUTE_QR_BENE,
  ROUTE_QR_BENE_ADD_BENE_DETAIL,
  ROUTE_QR_BENE_DETAIL_FORM,
  ROUTE_WITHIN_VELMORA_ADD_BENE,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import AddBeneficiaryBankScreen from './add/screens/AddBeneficiaryBankScreen'
import AddBeneficiaryDetailForm from './add/screens/AddBeneficiaryDetailForm'
import AddBeneficiaryNonVelmoraUAE from './add/screens/AddBeneficiaryNonVelmoraUAE'
import AddBeneficiaryWithinVelmora from './add/screens/AddBeneficiaryWithinVelmora'
import BeneficiaryCreatedSuccess from './add/screens/BeneficiaryCreatedSuccess'
import {
  AddInternationalBeneficiary,
  AddNonAEDBeneficiary,
  AddQuickRemitanceBeneficiary,
} from './add/screens/searchScreens'
import { beneficiaryRoutes } from './routes'
import { BeneficiaryDetailView, MoneyTransferBeneficiaryDetailsScreen } from './screens/detailScreens'
import MyMoneyTransferBeneficiariesScreen from './screens/MyMoneyTransferBeneficiariesScreen'
import './texts'

export default stack(beneficiaryRoutes, {
  [ROUTE_MY_MONEY_TRANSFER_BENEFICIARIES]: MyMoneyTransferBeneficiariesScreen,
  [BENE_VELMORA_DETAILS]: BeneficiaryDetailView,
  [BENE_NON_VELMORA_DETAILS]: BeneficiaryDetailView,
  [BENE_INTERNATIONAL_DETAILS]: BeneficiaryDetailView,
  [ROUTE_MONEY_TRANSFER_BENEFICIARY_DETAILS_SCREEN]: MoneyTransferBeneficiaryDetailsScreen,
  [ROUTE_WITHIN_VELMORA_ADD_BENE]: AddBeneficiaryWithinVelmora,
  [ROUTE_NON_VELMORA_UAE_ADD_BENE]: AddBeneficiaryNonVelmoraUAE,
  [ROUTE_NON_VELMORA_UAE_ADD_BENE_DETAIL]: AddBeneficiaryBankScreen,
  [ROUTE_NON_VELMORA_UAE_ADD_BENE_DETAIL_FORM]: AddBeneficiaryDetailForm,
  [ROUTE_NON_AED_UAE_ADD_BENE]: AddNonAEDBeneficiary,
  [ROUTE_NON_AED_UAE_ADD_BENE_DETAIL]: AddBeneficiaryBankScreen,
  [ROUTE_NON_AED_UAE_BENE_DETAIL_FORM]: AddBeneficiaryDetailForm,
  [ROUTE_INTERNATIONAL_BENE]: AddInternationalBeneficiary,
  [ROUTE_INTERNATIONAL_BENE_ADD_BENE_DETAIL]: AddBeneficiaryBankScreen,
  [ROUTE_INTERNATIONAL_BENE_DETAIL_FORM]: AddBeneficiaryDetailForm,
  [ROUTE_QR_BENE]: AddQuickRemitanceBeneficiary,
  [ROUTE_QR_BENE_ADD_BENE_DETAIL]: AddBeneficiaryBankScreen,
  [ROUTE_QR_BENE_DETAIL_FORM]: AddBeneficiaryDetailForm,
  [BENE_CREATED_SUCCESS]: BeneficiaryCreatedSuccess,
  [ERROR]: RouteErrorScreen,
})
