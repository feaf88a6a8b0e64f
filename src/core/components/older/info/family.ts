export { Chip } from './Chip'
export { LabelValue } from './LabelValue'
export { TextWithAction } from './TextWithAction'
