import { later } from '@/core/utils/later'

export { Datepicker } from '@/core/components/pickers/Datepicker'
export { Checkbox } from './Checkbox'
export { CustomTextInput } from './CustomTextInput'
export { DebouncedValidationInput } from './DebouncedValidationInput'
export { FormTitle } from './FormTitle'
export { PasswordInput } from './PasswordInput'
export { Radio } from './Radio'
export { RadioActionItem } from './RadioActionItem'
export { RadioButton } from './RadioButton'
export { RadioGroup } from './RadioGroup'
export { SearchInput } from './SearchInput'
export { Select } from './Select'
export { SelectActionItem } from './SelectActionItem'
export { SelectionContainer } from './SelectionContainer'
export { TextInput } from './TextInput'
export { TextInputIcon } from './TextInputIcon'
export { TextInputUtil } from './TextInputUtil'
export { TextInputWithProgress } from './TextInputWithProgress'
export { ValidatedTextInput } from './ValidatedTextInput'

// The library of forms is fetched by whoever draws one of these.
export const CustomTextInputWithController = later(
  async () => (await import('./CustomTextInputWithController')).CustomTextInputWithController,
) as typeof import('./CustomTextInputWithController').CustomTextInputWithController
export const NicknameInput = later(
  async () => (await import('./NicknameInput')).NicknameInput,
) as typeof import('./NicknameInput').NicknameInput
