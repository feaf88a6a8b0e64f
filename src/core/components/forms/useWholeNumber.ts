import { useState } from 'react'

/** The text and the change handler for a whole number in a field with a format. An empty field is 0. */
export function useWholeNumber(value: number, onChange: (value: number) => void) {
  const [typed, setTyped] = useState('')
  const change = (text: string) => {
    setTyped(text)
    onChange(Number(text))
  }
  // The typed text can have a point at its end, or zeros whose first digit was deleted.
  return [Number(typed) === value ? typed : String(value || ''), change] as const
}
