import { TextField } from '@/core/components'

const LONGEST_NOTE = 500
export const isNoteLongEnough = (note: string) => note.trim().length >= 5

type Props = {
  label: string
  value: string
  onChangeText: (value: string) => void
  /** Tells how many characters are left. */
  tipOf: (left: number) => string
  /** Stands there while what is typed is too short. */
  tooShort?: string
}

/** A few lines that the child writes. */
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
