import { EMPLOYMENT_STATUS } from './constants'
import './texts'

export const { EMPLOYED, SELF_EMPLOYED, NOT_EMPLOYED, UNKNOWN } = EMPLOYMENT_STATUS
