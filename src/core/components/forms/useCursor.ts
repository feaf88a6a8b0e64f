import { useRef, useState } from 'react'
import type { TextInputChangeEvent } from 'react-native'
import { type Selection, splitEdit } from './amountText'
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
      if (text !== shown) return
      const note = () => {
        selected.current = { text, selection }
      }
      // Android first moves the cursor behind the selected text, and replaces the text at once.
      const isBehind = selection?.start === selection?.end && selection?.end === selected.current?.selection?.end
      if (isBehind) setTimeout(note)
      else note()
    },
    /** Returns what the change has added, empty after a deletion, and the selection that it has replaced, if any. */
    takeText: (text: string) => {
      const { selection, text: selectedIn } = selected.current ?? {}
      selected.current = undefined
      // The selection has gone if the page has changed the text since.
      const replaced = selection && selection.end > selection.start && selectedIn === shown ? selection : undefined
      const [, added] = splitEdit(shown, text, replaced)
      setTyped({ text, behind: text.slice(cursor.current ?? text.length), deleting: !added })
      return { added, replaced }
    },
  }
}
