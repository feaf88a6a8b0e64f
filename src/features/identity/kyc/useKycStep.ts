import { useDispatch } from 'react-redux'
import { useNavigation } from '@/core/navigation/screenProps'
import { useSession } from '@/core/session/useSession'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLast } from '@/core/state/useLast'
import { type Profile, transformData } from './profile'
import { updateActiveProfile } from './state'
import { noteAnswered, stepAfter, type StepName, steps, subjectOf, targetOf, withoutStaleAnswers } from './steps'

/** For a step that is opened before any holder was chosen. */
const nobody = transformData({ id: '' })[0]!

/** The profile that is being updated, with the answers that still hold. */
export const useKycProfile = () =>
  withoutStaleAnswers(useLast(useAppSelector((state) => state.kyc.activeProfile.activeProfile)) ?? nobody)

/** The holder whose profile is updated. The session knows the customer's own name also when the profile lacks it. */
export function useHolderName() {
  const { name, primaryProfile } = useKycProfile()
  const { fullName } = useSession().sessionInfo
  return name || (primaryProfile && fullName) || ''
}

/** What the identity check of this session has found. It was the customer's own, never a joint holder's. */
export function useEfrIdentityDetails() {
  const identity = useAppSelector((state) => state.efrJourney.livenessCheck.confirmIdentity.response)
  const {
    designation = '',
    visaSponsor = '',
    addressProofRequired,
  } = (useKycProfile().primaryProfile && identity) || {}
  return { efrDesignation: designation, efrVisaSponsor: visaSponsor, efrAddressProofRequired: addressProofRequired }
}

/**
 * The profile that is being updated, whom or what the step is `about`, and `next`, which records a step's answers and opens
 * the step that they lead to.
 */
export function useKycStep(step: StepName) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const profile = useKycProfile()
  const update = (answers: Partial<Profile>) => void dispatch(updateActiveProfile(answers))
  const next = (answers: Partial<Profile> = {}) => {
    const updated = noteAnswered(step, { ...profile, ...answers })
    update({ ...answers, answered: updated.answered })
    const { route, params } = targetOf(stepAfter(step, updated), updated)
    navigation.navigate(route, params)
  }
  return { profile, about: subjectOf(step, profile), update, next, progress: steps[step].progress }
}
