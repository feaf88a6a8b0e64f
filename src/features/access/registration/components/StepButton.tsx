import { PageFooter } from '@/core/components'

type Props = { text: string; disabled?: boolean; loading?: boolean; onPress: () => void }

/** The only button of a step, fixed at the bottom of its page. */
export const StepButton = ({ text, ...button }: Props) => <PageFooter action={{ label: text, ...button }} />
