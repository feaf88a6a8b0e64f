import { useRef, useState } from 'react'
import type { TextInputChangeEvent } from 'react-native'
import { cursorInFormat } from './textFormats'

/** Phones tell the cursor with the change, browsers keep it on the field. */
const cursorOf = ({ nativeEvent, target }: TextInputChangeEvent): number | null | undefined =>
  (nativeEvent as { selection?: { end: number } }).selection?.end ??
  (target as unknown as { selectionEnd?: number | null } | null)?.selectionEnd

/**
 * Keeps the cursor where the customer types when the field then shows something else than was typed. The selection
 * holds until the cursor moves: from then on it is the customer's again.
 */
export function useCursor(shown: string) {
  const cursor = useRef<number | null | undefined>(undefined)
  const [typed, setTyped] = useState<{ text: string; behind: string; deleting: boolean } | null>(null)

  const at = typed && typed.text !== shown ? cursorInFormat(shown, typed.behind, typed.deleting) : undefined
  return {
    // A new object for every key, as a place that was set before would not be set again.
    selection: at === undefined ? undefined : { start: at, end: at, typed },
    takeCursor: (event: TextInputChangeEvent) => {
      cursor.current = cursorOf(event)
    },
    release: () => setTyped(null),
    takeText: (text: string) => {
      const behind = text.slice(cursor.current ?? text.length)
      setTyped({ text, behind, deleting: text.length < shown.length })
    },
  }
}
