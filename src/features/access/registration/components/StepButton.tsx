import { PageFooter } from '@/core/components'

type Props = { text: string; disabled?: boolean; loading?: boolean; onPress: () => void }

/** The one button of a step, which stays at the foot of its page. */
export const StepButton = ({ text, ...button }: Props) => <PageFooter action={{ label: text, ...button }} />
