import { combineReducers } from '@/core/state/combineReducers'
import { type MotorClaimProgress, motorClaimSave, saveMotorClaimJourney } from './claim/state'
import { type DocumentsData, setDocumentsData } from './documents/state'
import { domesticHelperData, homeCount, homeSelections } from './home/state'
import { submitRequest, termLifePremium } from './life/state'
import { type FormValues, motorGetQuote, type SelectedPlan, setFormValues, setSelectPlan } from './motor/state'
import { type ChosenPetPlan, clearPetJourney, type PetApplication, savePetJourney, selectPetQuote } from './pet/state'
import { insuranceLife, insuranceMotor } from './portfolio/state'
import {
  clearAllJourneyData,
  customerPortfolio,
  insuranceEligibility,
  mergedSelection,
  paymentOption,
} from './shared/state'

export const insuranceReducer = combineReducers({ life: insuranceLife.reducer, motor: insuranceMotor.reducer })

export const insuranceOnboardingReducer = combineReducers({
  TI_Premium: termLifePremium.reducer,
  paymentOptions: paymentOption.reducer,
  submit: submitRequest.reducer,
  customerPortfoilio: customerPortfolio.reducer,
})

export const motorInsuranceReducer = combineReducers({
  eligibility: insuranceEligibility.reducer,
  quote: motorGetQuote.reducer,
  saveMotorClaim: motorClaimSave.reducer,
  selectedPlan: mergedSelection<SelectedPlan>(setSelectPlan, clearAllJourneyData),
  formValues: mergedSelection<FormValues>(setFormValues, clearAllJourneyData),
  documentsData: mergedSelection<DocumentsData>(setDocumentsData, clearAllJourneyData),
  saveMotorClaimJourney: mergedSelection<MotorClaimProgress>(saveMotorClaimJourney, clearAllJourneyData),
})

export const combinedInsuranceReduer = combineReducers({
  homeInsurance: combineReducers(homeSelections),
  domesticHelperData,
  homeCount,
  petInsurance: combineReducers({
    savePetJourney: mergedSelection<PetApplication>(savePetJourney, clearPetJourney),
    seletedQuote: mergedSelection<ChosenPetPlan>(selectPetQuote, clearPetJourney),
  }),
})
