import { useRef } from 'react'
import { useDispatch } from 'react-redux'
import { useTexts } from '@/core/i18n/useTexts'
import type { ReviewRow } from '@/core/journey/summary'
import { CUSTOMER } from '@/core/navigation/answers'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_INSURANCE_FAILURE_MESSAGE,
  ROUTE_INSURANCE_PET_EID_UPLOAD,
  ROUTE_INSURANCE_PET_MICROCHIP,
} from '@/core/navigation/routeNames'
import { type FreeRoute, useNavigation } from '@/core/navigation/screenProps'
import { showRepeatable } from '@/core/state/showFailure'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLazyRead, useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { UploadImageType } from '@/core/utils/documents'
import type { PaperStep } from '../documents/paperScreens'
import type { ReadPaper, Sides } from '../documents/state'
import type { Frame } from '../shared/components/Step'
import { useInsuranceExitHandler } from '../shared/useInsuranceExitHandler'
import { useSaveJourneyProgress } from '../shared/useSaveJourneyProgress'
import { termOf } from '../shared/terms'
import { BREED_TYPE, OWNER_TYPE, PET_TYPE, petSteps } from './petInsuranceConstants'
import {
  clearPetJourney,
  petAge,
  type PetApplication,
  petDetailsStartFromLeft,
  petEmailTrigger,
  petSaveDetails,
  petSaveDocs,
  petSaveOwnerDetails,
  savePetJourney,
} from './state'

const identifyingFields = ['name', 'petType', 'resumeRouteId'] as const

/** A step of the current application. `save` and `upload` open the next step after a success. */
export function usePetStep(resumeRouteId: FreeRoute, progress: number) {
  const w = useTexts('codes.insuranceOnboarding')
  const navigation = useNavigation()
  const pet = useAppSelector((state) => state.combinedInsurance.petInsurance.savePetJourney)
  const chosen = useAppSelector((state) => state.combinedInsurance.petInsurance.seletedQuote)
  const saving = useSaveJourneyProgress(petSaveDetails, { petId: 0, ...pet }, resumeRouteId, savePetJourney)
  const uploading = useOrder(petSaveDocs, { onLost: showRepeatable })
  const referring = useOrder(petEmailTrigger, {
    onSuccess: () =>
      finishJourney(ROUTE_INSURANCE_FAILURE_MESSAGE, {
        heading: w('petInsurance.referred.heading'),
        subHeading: w('petInsurance.referred.text', { petName: pet.name }),
      }),
  })
  const exit = useInsuranceExitHandler(petSaveDetails)
  const isQuoted = !petSteps.includes(resumeRouteId)

  /** The last save that was lost. It may have created an application, whose id isn't known here. */
  const lostSave = useRef<PetApplication>(undefined)
  const finding = useLazyRead(petDetailsStartFromLeft)
  const findSaved = async (sent: PetApplication) => {
    const left = await finding.send()
    if (!left.ok) return undefined
    const isSame = identifyingFields.every((field) => left.response[field] === sent[field])
    return isSame ? { petId: left.response.petId } : {}
  }
  const saveApplication = async (changes: PetApplication) => {
    const isKnown = Boolean({ ...pet, ...changes }.petId)
    const found = lostSave.current && !isKnown ? await findSaved(lostSave.current) : {}
    // Saving now could create a second application.
    if (!found) return false
    const saved = await saving.save({ ...changes, ...found, cancelJourney: false })
    if (saved.ok) lostSave.current = undefined
    else if (saved.error?.isLost) lostSave.current = { ...changes, resumeRouteId }
    return saved.ok
  }
  const save = async (changes: PetApplication, next: FreeRoute) =>
    (await saveApplication(changes)) && navigation.navigate(next)
  /** Passes a pet without an instant quotation on to the insurance team. */
  const refer = async (changes: PetApplication, emailType: string) =>
    (await saveApplication(changes)) && referring.send({ petId: pet.petId, emailType })
  const upload = async (documentType: string, sides: Sides, next: FreeRoute) =>
    (await uploading.send({ ...sides, documentType, petId: pet.petId })).ok && navigation.navigate(next)

  /** Leaving saves the current step and its input. */
  const frameWith = (changes: PetApplication): Frame => {
    const application = { petId: 0, ...pet, ...changes, resumeRouteId, cancelJourney: true }
    return {
      title: w('pet_insurance_heading'),
      progress,
      onExit: () => exit(application.name && !isQuoted ? application : undefined, pet),
      leaving: { heading: w('head'), message: w(isQuoted ? 'quoteKept' : 'message') },
    }
  }
  const waiting = finding.waiting || saving.waiting || uploading.waiting || referring.waiting
  return { pet, chosen, frame: frameWith({}), frameWith, save, refer, upload, waiting }
}

export function usePetOwnerPaper(): PaperStep {
  const { pet, frame, upload, waiting } = usePetStep(ROUTE_INSURANCE_PET_EID_UPLOAD, 0.7)
  const owner = useOrder(petSaveOwnerDetails, { onLost: showRepeatable })
  const isOwn = pet.ownerDetails?.ownerType === OWNER_TYPE.SELF
  const confirm = async ({ paper, sides }: ReadPaper) => {
    const saved = await owner.send({ petId: pet.petId, owner: paper })
    if (saved.ok) await upload(UploadImageType.EID, sides, ROUTE_INSURANCE_PET_MICROCHIP)
  }
  return {
    frame,
    confirm,
    petName: pet.name,
    waiting: waiting || owner.waiting,
    about: isOwn ? CUSTOMER : `${pet.ownerDetails?.ownerType} of ${pet.petId}`,
    isOnFile: isOwn,
  }
}

/** Clears the previous application and opens a step of this one. */
export function useBeginPet() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  return (application: PetApplication, step: FreeRoute) => {
    dispatch(clearPetJourney())
    dispatch(savePetJourney({ ...application, cancelJourney: true }))
    navigation.navigate(step)
  }
}

export function usePetRows({ name, petType, breedType, breed, age }: PetApplication = {}): ReviewRow[] {
  const w = useTexts('codes.insuranceOnboarding.petInsurance')
  const kind = Object.values(PET_TYPE).find((one) => one.toUpperCase() === petType?.toUpperCase())
  const isMixed = breedType === BREED_TYPE.MIXED
  return [
    { label: w('petType.inputName'), value: name, note: termOf(kind) },
    { label: w('petAgeBreed.breed'), value: isMixed ? w('petAgeBreed.mixedBreed') : termOf(breed) },
    { label: w('petAgeBreed.age'), value: termOf(useRead(petAge).response?.find(({ id }) => id === age)?.description) },
  ]
}
