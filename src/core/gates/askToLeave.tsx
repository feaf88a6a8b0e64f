import { prompt } from '@/core/components/sheets/Prompts'
import type { WayOut } from '@/core/navigation/leaving'
import { JourneyExitConfirmSheet } from './exitSheet'

/** Asks what the close control of the page in front asks. */
export const askToLeave = ({ title, message }: WayOut) =>
  prompt<true>(({ visible, answer }) => (
    <JourneyExitConfirmSheet {...{ visible, title, message }} onConfirm={answer} onClose={() => answer()} />
  ))
