import { prompt } from '@/core/components/sheets/Prompts'
import { JourneyExitConfirmSheet } from './exitSheet'

/** Asks whether what has been entered may be lost. */
export const askToLeave = () =>
  prompt<true>(({ visible, answer }) => (
    <JourneyExitConfirmSheet visible={visible} onConfirm={answer} onClose={() => answer()} />
  ))
