import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { newAccountRoutes } from './routes'
import BasicSavingsDebitCard from './screens/BasicSavingsDebitCard'
import BasicSavingsLanding from './screens/BasicSavingsLanding'
import BasicSavingsSuccess from './screens/BasicSavingsSuccess'
import BrioSaverInterestRateTable from './screens/BrioSaverInterestRateTable'
import BrioSaverIntroScreen from './screens/BrioSaverIntroScreen'
import BrioSaverSubmitScreen from './screens/BrioSaverSubmitScreen'
import BrioSaverSuccessScreen from './screens/BrioSaverSuccessScreen'
import DreamName from './screens/DreamName'
import DreamSetAmount from './screens/DreamSetAmount'
import DriftCurrentLanding from './screens/DriftCurrentLanding'
import DriftCurrentSuccess from './screens/DriftCurrentSuccess'
import FcaChooseCurrencyScreen from './screens/FcaChooseCurrencyScreen'
import FcaLandingScreen from './screens/FcaLandingScreen'
import FcaSuccessScreen from './screens/FcaSuccessScreen'
import GoldCrestInvestAccountScreen from './screens/GoldCrestInvestAccountScreen'
import GoldCrestInvestAccountSuccessScreen from './screens/GoldCrestInvestAccountSuccessScreen'
import KavoSavingsDebitCard from './screens/KavoSavingsDebitCard'
import KavoSavingsId from './screens/KavoSavingsId'
import KavoSavingsInterestRateTable from './screens/KavoSavingsInterestRateTable'
import KavoSavingsLanding from './screens/KavoSavingsLanding'
import KavoSavingsOtp from './screens/KavoSavingsOtp'
import KavoSavingsSuccess from './screens/KavoSavingsSuccess'
import CreateNewAccountScreen from './screens/CreateNewAccountScreen'
import SetSavingAmountScreen from './screens/SetSavingAmountScreen'
import SolenBounsInterestRateTable from './screens/SolenBounsInterestRateTable'
import SolenBounsLanding from './screens/SolenBounsLanding'
import SolenBounsSuccess from './screens/SolenBounsSuccess'
import TamsaSaverChooseTheCurrency from './screens/TamsaSaverChooseTheCurrency'
import TamsaSaverInterestTable from './screens/TamsaSaverInterestTable'
import TamsaSaverLanding from './screens/TamsaSaverLanding'
import TamsaSaverPlusChooseTheCurrency from './screens/TamsaSaverPlusChooseTheCurrency'
import TamsaSaverPlusInterestTable from './screens/TamsaSaverPlusInterestTable'
import TamsaSaverPlusLanding from './screens/TamsaSaverPlusLanding'
import TamsaSaverPlusSuccess from './screens/TamsaSaverPlusSuccess'
import TamsaSaverSuccess from './screens/TamsaSaverSuccess'
import VantaMultiplierInterestTable from './screens/VantaMultiplierInterestTable'
import VantaMultiplierLanding from './screens/VantaMultiplierLanding'
import VantaMultiplierSuccess from './screens/VantaMultiplierSuccess'
import WispChooseAccount from './screens/WispChooseAccount'
import WispLanding from './screens/WispLanding'
import WispReview from './screens/WispReview'
import WispSuccess from './screens/WispSuccess'

export default stack(newAccountRoutes, {
  [names.ROUTE_CASA_CREATE_NEW_ACCOUNT]: CreateNewAccountScreen,
  [names.ROUTE_CASA_PRODUCTS_BRIO_SAVER_ACCOUNT]: BrioSaverIntroScreen,
  [names.ROUTE_CASA_PRODUCTS_SET_BRIO_SAVER_AMOUNT]: SetSavingAmountScreen,
  [names.ROUTE_CASA_PRODUCTS_SUBMIT_BRIO_SAVER_AMOUNT]: BrioSaverSubmitScreen,
  [names.ROUTE_CASA_PRODUCTS_SAVER_AMOUNT_SUCCESS]: BrioSaverSuccessScreen,
  [names.ROUTE_CASA_PRODUCTS_BRIO_SAVER_INTEREST_RATE_TABLE]: BrioSaverInterestRateTable,
  [names.ROUTE_CASA_PRODUCTS_FOREIGN_CURRENCY_ACCOUNT_LANDING]: FcaLandingScreen,
  [names.ROUTE_CASA_PRODUCTS_FOREIGN_CURRENCY_ACCOUNT_CHOOSE_CURRENCY]: FcaChooseCurrencyScreen,
  [names.ROUTE_CASA_PRODUCTS_FOREIGN_CURRENCY_ACCOUNT_SUCCESS]: FcaSuccessScreen,
  [names.ROUTE_CASA_VANTA_MULTIPLIER_ACCOUNT]: VantaMultiplierLanding,
  [names.ROUTE_CASA_VANTA_MULTIPLIER_ACCOUNT_SUCCESS]: VantaMultiplierSuccess,
  [names.ROUTE_CASA_VANTA_MULTIPLIER_ACCOUNT_INTEREST_TABLE]: VantaMultiplierInterestTable,
  [names.ROUTE_CASA_TAMSA_SAVER_ACCOUNT]: TamsaSaverLanding,
  [names.ROUTE_CASA_TAMSA_SAVER_CHOOSE_CURRENCY]: TamsaSaverChooseTheCurrency,
  [names.ROUTE_CASA_TAMSA_SAVER_SUCCESS]: TamsaSaverSuccess,
  [names.ROUTE_CASA_TAMSA_SAVER_ACCOUNT_INTEREST_TABLE]: TamsaSaverInterestTable,
  [names.ROUTE_CASA_TAMSA_SAVER_PLUS_ACCOUNT]: TamsaSaverPlusLanding,
  [names.ROUTE_CASA_TAMSA_SAVER_PLUS_CHOOSE_CURRENCY]: TamsaSaverPlusChooseTheCurrency,
  [names.ROUTE_CASA_TAMSA_SAVER_PLUS_SUCCESS]: TamsaSaverPlusSuccess,
  [names.ROUTE_CASA_TAMSA_SAVER_PLUS_ACCOUNT_INTEREST_TABLE]: TamsaSaverPlusInterestTable,
  [names.ROUTE_CASA_SOLEN_BOUNS_ACCOUNT]: SolenBounsLanding,
  [names.ROUTE_CASA_SOLEN_BOUNS_SUCCESS]: SolenBounsSuccess,
  [names.ROUTE_CASA_SOLEN_BOUNS_INTEREST_RATE_TABLE]: SolenBounsInterestRateTable,
  [names.ROUTE_CASA_DRIFT_CURRENT_ACCOUNT]: DriftCurrentLanding,
  [names.ROUTE_CASA_DRIFT_CURRENT_SUCCESS]: DriftCurrentSuccess,
  [names.ROUTE_CASA_OPEN_WISP_SAVER_ACCOUNT]: WispLanding,
  [names.ROUTE_CASA_OPEN_WISP_SAVER_NAME_YOUR_DREAM]: DreamName,
  [names.ROUTE_CASA_OPEN_WISP_SAVER_SET_DREAM_AMOUNT]: DreamSetAmount,
  [names.ROUTE_CASA_OPEN_WISP_SAVER_CHOOSE_ACCOUNT]: WispChooseAccount,
  [names.ROUTE_CASA_OPEN_WISP_SAVER_REVIEW]: WispReview,
  [names.ROUTE_CASA_OPEN_WISP_SUCCESS]: WispSuccess,
  [names.ROUTE_CASA_BASIC_SAVINGS_ACCOUNT]: BasicSavingsLanding,
  [names.ROUTE_CASA_BASIC_SAVINGS_ACCOUNT_DEBIT_CARD]: BasicSavingsDebitCard,
  [names.ROUTE_CASA_BASIC_SAVINGS_ACCOUNT_SUCCESS]: BasicSavingsSuccess,
  [names.ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_LANDING]: KavoSavingsLanding,
  [names.ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_DEBIT_CARD]: KavoSavingsDebitCard,
  [names.ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_ID]: KavoSavingsId,
  [names.ROUTE_CASA_KAVO_SAVINGS_OTP]: KavoSavingsOtp,
  [names.ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_SUCCESS]: KavoSavingsSuccess,
  [names.ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_INTEREST_RATE_TABLE]: KavoSavingsInterestRateTable,
  [names.ROUTE_CASA_PRODUCTS_GOLD_CREST_INVEST_ACCOUNT]: GoldCrestInvestAccountScreen,
  [names.ROUTE_CASA_PRODUCTS_GOLD_CREST_INVEST_ACCOUNT_SUCCESS]: GoldCrestInvestAccountSuccessScreen,
})
