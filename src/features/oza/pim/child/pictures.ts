import { pictureUrl } from '@/core/utils/pictureUrl'

const childUrl = (file: string) => pictureUrl(`oza/AE/mobile/pim/child/${file}`)

export const BOW_SUCCESS_ANIMATION_URL = childUrl('success/bow.json')
export const ROCKET_SUCCESS_ANIMATION_URL = childUrl('success/rocket.json')
export const FLIGH_HIGH_SUCCESS_ANIMATION_URL = childUrl('success/flyhigh.json')
export const WEIGHT_LIFTING_SUCCESS_ANIMATION_URL = childUrl('success/weight-lifting.json')
export const SEND_MONEY_ANIMATION_URL = childUrl('dashboard/send-money.json')
export const GOALS_ANIMATION_URL = childUrl('dashboard/bow.json')
export const ROCKET_ANIMATION_URL = childUrl('dashboard/rocket.json')
export const WHISTLE_ANIMATION_URL = childUrl('dashboard/whistle.json')
export const WEIGHT_LIFTING_ANIMATION_URL = childUrl('dashboard/weight-lifting.json')
export const SEND_MONEY_ERROR_ANIMATION_URL = childUrl('requestMoney/no-money.json')
export const WEIGHT_LIFTING_BROKEN_ANIMATION_URL = childUrl('tasks/weights-broken.json')
export const EMPTY_POCKET_BROKEN_WEIGHTS_ANIMATION_URL = childUrl('tasks/empty-pockets-no-weights.json')
export const PIM_CHILD_GOAL_TOP_UP_SUCCESS_URL = childUrl('goalTopUp/goal-top-up-success.json')
export const ERROR_ASTRONAUT_URL = childUrl('error/astronaut.json')

export const TASK_FLAG_IMAGE = childUrl('tasks/dashboard-flag.svg')
export const GUY_CARD_IN_HAND_IMAGE = childUrl('cardActivation/guy-holding-card.svg')
export const GOAL_COMPLETED_IMAGE = childUrl('goals/complete/goal-completed.svg')
export const RUNNING_TO_SUMMIT_IMAGE = childUrl('goals/complete/running-to-summit.svg')
export const PIM_CARD_ACTIVATION_IMAGE_URI = pictureUrl('cards/mobile/card-activation/oza-pim-card-activation.png')
