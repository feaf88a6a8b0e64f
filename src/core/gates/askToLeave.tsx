import { prompt } from '@/core/components/sheets/Prompts'
import type { WayOut } from '@/core/navigation/leaving'
import { JourneyExitConfirmSheet } from './exitSheet'

/** Opens the exit sheet with the same texts as the page's close control. Resolves to true if the customer leaves. */
export const askToLeave = ({ title, message }: WayOut) =>
  prompt<true>(({ visible, answer }) => (
    <JourneyExitConfirmSheet {...{ visible, title, message }} onConfirm={answer} onClose={() => answer()} />
  ))
