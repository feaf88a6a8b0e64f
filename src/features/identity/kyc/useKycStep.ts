import { useDispatch } from 'react-redux'
import { useNavigation } from '@/core/navigation/screenProps'
import { useSession } from '@/core/session/useSession'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLast } from '@/core/state/useLast'
import { type Profile, transformData } from './profile'
import { updateActiveProfile } from './state'
import { noteAnswered, stepAfter, type StepName, steps, subjectOf, targetOf, withoutStaleAnswers } from './steps'

/** For a step that opens before an account holder is chosen. */
const nobody = transformData({ id: '' })[0]!

/** The profile being updated, with its valid answers. */
export const useKycProfile = () =>
  withoutStaleAnswers(useLast(useAppSelector((state) => state.kyc.activeProfile.activeProfile)) ?? nobody)

/** The name of the account holder. If the profile lacks the customer's own name, it comes from the session. */
export function useHolderName() {
  const { name, primaryProfile } = useKycProfile()
  const { fullName } = useSession().sessionInfo
  return name || (primaryProfile && fullName) || ''
}

/** The result of this session's identity check. It applies to the customer only, not to joint holders. */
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
 * Returns the profile being updated, the step's subject (`about`), and `next`, which stores the step's answers and
 * opens the next step.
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
