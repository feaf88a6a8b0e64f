import { useKeyedState } from '@/core/state/useKeyedState'

/** What a field of the format "whole" shows of a number, and what takes in its text; an empty field is 0. */
export function useWholeNumber(value: number, onChange: (value: number) => void) {
  const [text, setText] = useKeyedState(value ? String(value) : '', value)
  const change = (typed: string) => {
    setText(typed)
    onChange(Number(typed))
  }
  return [text, change] as const
}
