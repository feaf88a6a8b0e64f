import { useKeyedState } from '@/core/state/useKeyedState'

/** The text and the change handler for a number in a field with the format "whole". An empty field is 0. */
export function useWholeNumber(value: number, onChange: (value: number) => void) {
  const [text, setText] = useKeyedState(value ? String(value) : '', value)
  const change = (typed: string) => {
    setText(typed)
    onChange(Number(typed))
  }
  return [text, change] as const
}
