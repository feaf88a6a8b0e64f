import { TextField } from '@/core/components'

const LONGEST_NOTE = 500
export const isNoteLongEnough = (note: string) => note.trim().length >= 5

type Props = {
  label: string
  value: string
  onChangeText: (value: string) => void
  /** Returns the text for the number of characters left. */
  tipOf: (left: number) => string
  /** Shown while the text is too short. */
  tooShort?: string
}

/** A multi-line text field for a note from the child. */
export const NoteField = ({ tipOf, tooShort, ...field }: Props) => (
  <TextField
    {...field}
    multiline
    numberOfLines={5}
    maxLength={LONGEST_NOTE}
    returnKeyType="done"
    submitBehavior="blurAndSubmit"
    tip={tipOf(LONGEST_NOTE - field.value.length)}
    error={!!field.value && !isNoteLongEnough(field.value) && tooShort}
  />
)
