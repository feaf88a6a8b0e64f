import { useRef, useState } from 'react'
import type { TextInputChangeEvent } from 'react-native'
import { cursorInFormat } from './textFormats'

/** Phones report the cursor with the event, browsers on the field. */
const cursorOf = ({ nativeEvent, target }: TextInputChangeEvent): number | null | undefined =>
  (nativeEvent as { selection?: { end: number } }).selection?.end ??
  (target as unknown as { selectionEnd?: number | null } | null)?.selectionEnd

/**
 * Keeps the cursor in place when the field shows another text than was typed. The selection is only set until the
 * cursor moves.
 */
export function useCursor(shown: string) {
  const cursor = useRef<number | null | undefined>(undefined)
  const [typed, setTyped] = useState<{ text: string; behind: string; deleting: boolean } | null>(null)
  /** Where the selected text starts that the next change replaces. */
  const selectedFrom = useRef<number>(undefined)

  const at = typed && typed.text !== shown ? cursorInFormat(shown, typed.behind, typed.deleting) : undefined
  return {
    // A new object for every change, because an equal selection wouldn't be applied again.
    selection: at === undefined ? undefined : { start: at, end: at, typed },
    takeCursor: (event: TextInputChangeEvent) => {
      cursor.current = cursorOf(event)
    },
    release: (selection?: { start: number; end: number }) => {
      setTyped(null)
      selectedFrom.current = selection && selection.end > selection.start ? selection.start : undefined
    },
    /** Returns where the text started that the change has replaced, if any was selected. */
    takeText: (text: string) => {
      const behind = text.slice(cursor.current ?? text.length)
      setTyped({ text, behind, deleting: text.length < shown.length })
      const from = selectedFrom.current
      selectedFrom.current = undefined
      return from
    },
  }
}
