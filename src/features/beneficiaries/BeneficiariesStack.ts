import RouteErrorScreen from '@/core/components/errors/RouteErrorScreen'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import AddBeneficiaryBankScreen from './add/screens/AddBeneficiaryBankScreen'
import AddBeneficiaryDetailForm from './add/screens/AddBeneficiaryDetailForm'
import AddBeneficiaryNonVelmoraUAE from './add/screens/AddBeneficiaryNonVelmoraUAE'
import AddBeneficiaryWithinVelmora from './add/screens/AddBeneficiaryWithinVelmora'
import AddInternationalBeneficiary from './add/screens/AddInternationalBeneficiary'
import AddNonAEDBeneficiary from './add/screens/AddNonAEDBeneficiary'
import AddQuickRemitanceBeneficiary from './add/screens/AddQuickRemitanceBeneficiary'
import BeneficiaryCreatedSuccess from './add/screens/BeneficiaryCreatedSuccess'
import { beneficiaryRoutes } from './routes'
import BeneficiaryDetailView from './screens/BeneficiaryDetailView'
import MoneyTransferBeneficiaryDetailsScreen from './screens/MoneyTransferBeneficiaryDetailsScreen'
import MyMoneyTransferBeneficiariesScreen from './screens/MyMoneyTransferBeneficiariesScreen'
import './texts'

export default stack(beneficiaryRoutes, {
  [names.ROUTE_MY_MONEY_TRANSFER_BENEFICIARIES]: MyMoneyTransferBeneficiariesScreen,
  [names.BENE_VELMORA_DETAILS]: BeneficiaryDetailView,
  [names.BENE_NON_VELMORA_DETAILS]: BeneficiaryDetailView,
  [names.BENE_INTERNATIONAL_DETAILS]: BeneficiaryDetailView,
  [names.ROUTE_MONEY_TRANSFER_BENEFICIARY_DETAILS_SCREEN]: MoneyTransferBeneficiaryDetailsScreen,
  [names.ROUTE_WITHIN_VELMORA_ADD_BENE]: AddBeneficiaryWithinVelmora,
  [names.ROUTE_NON_VELMORA_UAE_ADD_BENE]: AddBeneficiaryNonVelmoraUAE,
  [names.ROUTE_NON_VELMORA_UAE_ADD_BENE_DETAIL]: AddBeneficiaryBankScreen,
  [names.ROUTE_NON_VELMORA_UAE_ADD_BENE_DETAIL_FORM]: AddBeneficiaryDetailForm,
  [names.ROUTE_NON_AED_UAE_ADD_BENE]: AddNonAEDBeneficiary,
  [names.ROUTE_NON_AED_UAE_ADD_BENE_DETAIL]: AddBeneficiaryBankScreen,
  [names.ROUTE_NON_AED_UAE_BENE_DETAIL_FORM]: AddBeneficiaryDetailForm,
  [names.ROUTE_INTERNATIONAL_BENE]: AddInternationalBeneficiary,
  [names.ROUTE_INTERNATIONAL_BENE_ADD_BENE_DETAIL]: AddBeneficiaryBankScreen,
  [names.ROUTE_INTERNATIONAL_BENE_DETAIL_FORM]: AddBeneficiaryDetailForm,
  [names.ROUTE_QR_BENE]: AddQuickRemitanceBeneficiary,
  [names.ROUTE_QR_BENE_ADD_BENE_DETAIL]: AddBeneficiaryBankScreen,
  [names.ROUTE_QR_BENE_DETAIL_FORM]: AddBeneficiaryDetailForm,
  [names.BENE_CREATED_SUCCESS]: BeneficiaryCreatedSuccess,
  [names.ERROR]: RouteErrorScreen,
})
