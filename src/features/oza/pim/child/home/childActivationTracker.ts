import {
  CheckIcon,
  ClockIcon,
  DocumentIcon,
  SparklesIcon,
  UploadIcon,
  UsersIcon,
} from '@/core/components/icons/drawings'

export const CHILD_ACTIVATION_STATUS = {
  PARENT_ACTIVATION_PENDING: 'PARENT_ACTIVATION_PENDING',
  PENDING_FULFILLMENT: 'PENDING_FULFILLMENT',
  PENDING_WITH_BPM: 'PENDING_WITH_BPM',
  CUSTOMER_CLARIFICATION: 'CUSTOMER_CLARIFICATION',
  EFR_SUBMIT_DOCS: 'EFR_SUBMIT_DOCS',
  ACTIVATED: 'ACTIVATED',
  EFR_STP_FULFILLMENT: 'EFR_STP_FULFILLMENT',
} as const

export const CHILD_ACTIVATION_STEPS = {
  PARENT_PENDING: 'PARENT_PENDING',
  SUBMIT_DOCS: 'SUBMIT_DOCS',
  ACTIVATION_IN_PROGRESS: 'ACTIVATION_IN_PROGRESS',
  ACTIVATED: 'ACTIVATED',
} as const
const { PARENT_PENDING, SUBMIT_DOCS, ACTIVATION_IN_PROGRESS, ACTIVATED } = CHILD_ACTIVATION_STEPS

/** Each `title` is a key in the tracker's texts. */
export const childAccountActivationSteps = [
  { title: 'parentPending', type: PARENT_PENDING },
  { title: 'submitDocuments', type: SUBMIT_DOCS },
  { title: 'progress', type: ACTIVATION_IN_PROGRESS },
  { title: 'active', type: ACTIVATED },
] as const

/** By the index of a status. */
export const childAccountActivationIcons = [UsersIcon, UploadIcon, UploadIcon, ClockIcon, SparklesIcon].map((icon) => ({
  icon,
}))

/** The index of each status, and the number of highlighted steps. */
const stages = new Map<string, [index: number, highlighted: number]>([
  [CHILD_ACTIVATION_STATUS.EFR_SUBMIT_DOCS, [1, 1]],
  [CHILD_ACTIVATION_STATUS.CUSTOMER_CLARIFICATION, [2, 1]],
  [CHILD_ACTIVATION_STATUS.PENDING_WITH_BPM, [3, 3]],
  [CHILD_ACTIVATION_STATUS.EFR_STP_FULFILLMENT, [3, 3]],
  [CHILD_ACTIVATION_STATUS.ACTIVATED, [4, 4]],
])

export function getChildAccountActivationStatus(status: string, step = 0) {
  const [index, highlighted] = stages.get(status) ?? [0, 0]
  return { index, opacity: step < highlighted ? 1 : 0.3 }
}

export function getChipIcon(status: string, type: string) {
  if (type === PARENT_PENDING) return UsersIcon
  if (type === SUBMIT_DOCS) return status === CHILD_ACTIVATION_STATUS.PENDING_WITH_BPM ? DocumentIcon : UploadIcon
  return type === ACTIVATION_IN_PROGRESS ? ClockIcon : CheckIcon
}
