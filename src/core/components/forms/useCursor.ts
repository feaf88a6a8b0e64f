import { useRef, useState } from 'react'
import type { TextInputChangeEvent } from 'react-native'
import type { Selection } from './amountText'
import { cursorInFormat } from './textFormats'

/** Phones report the cursor with the event, browsers on the field. */
const cursorOf = ({ nativeEvent, target }: TextInputChangeEvent): number | null | undefined =>
  (nativeEvent as { selection?: Selection }).selection?.end ??
  (target as unknown as { selectionEnd?: number | null } | null)?.selectionEnd

/**
 * Keeps the cursor in place when the field shows another text than was typed. The selection is only set until the
 * cursor moves.
 */
export function useCursor(shown: string) {
  const cursor = useRef<number | null | undefined>(undefined)
  const [typed, setTyped] = useState<{ text: string; behind: string; deleting: boolean } | null>(null)
  /** The selection that the next change replaces, and the field's text. */
  const selected = useRef<{ selection?: Selection; text: string }>(undefined)

  const at = typed && typed.text !== shown ? cursorInFormat(shown, typed.behind, typed.deleting) : undefined
  return {
    // A new object for every change, because an equal selection wouldn't be applied again.
    selection: at === undefined ? undefined : { start: at, end: at, typed },
    takeCursor: (event: TextInputChangeEvent) => {
      cursor.current = cursorOf(event)
    },
    /** Browsers and iPhones report the text with its selection. */
    release: ({ selection, text = shown }: { selection?: Selection; text?: string } = {}) => {
      setTyped(null)
      // An iPhone reports the cursor behind a pasted text before the change itself.
      if (text === shown) selected.current = { text, selection }
    },
    /** Returns the selection that the change has replaced, if any text was selected. */
    takeText: (text: string) => {
      const behind = text.slice(cursor.current ?? text.length)
      setTyped({ text, behind, deleting: text.length < shown.length })
      const { selection, text: selectedIn } = selected.current ?? {}
      selected.current = undefined
      // The selection has gone if the page has changed the text since.
      return selection && selection.end > selection.start && selectedIn === shown ? selection : undefined
    },
  }
}
