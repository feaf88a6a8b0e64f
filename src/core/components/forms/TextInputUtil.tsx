import * as rules from './fieldRules'
import type { FormDefinition } from './fieldTypes'
import { TextInputIcon } from './TextInputIcon'

type Press = (field: string) => void

export const getRight = (variant?: string, onPress: () => void = () => {}) => (
  <TextInputIcon variant={variant} onPress={onPress} />
)

function setRightIconForField(form: FormDefinition, field: string, variant?: string, onPress: Press = () => {}) {
  const definition = form.fields[field]
  if (definition) definition.right = getRight(variant, () => onPress(field))
}

/** Sets the icon of each field in `names` to the one at the same index of `variants`. */
function setRightIcon(form: FormDefinition, names: string[], variants: string[], onPress: Press = () => {}) {
  names
    .slice(0, Object.keys(form.fields).length)
    .forEach((name, at) => setRightIconForField(form, name, variants[at], onPress))
}

export const TextInputUtil = { ...rules, getRight, setRightIcon, setRightIconForField }
