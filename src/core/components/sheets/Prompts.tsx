import { NavigationContainerRefContext } from '@react-navigation/native'
import { Fragment, type ReactNode, useContext, useEffect, useState } from 'react'

type Prompt = { id: number; draw: (visible: boolean) => ReactNode; dismiss: () => void; isOpen: boolean }

let show: ((prompt: Prompt) => void) | undefined
let newest: Prompt | undefined

/**
 * Shows a sheet from code outside the screens, and resolves to the customer's answer. Resolves to undefined if they
 * dismiss it, another prompt follows, the app navigates or a gate replaces it.
 */
export function prompt<Answer>(draw: (sheet: { visible: boolean; answer: (answer?: Answer) => void }) => ReactNode) {
  newest?.dismiss()
  return new Promise<Answer | undefined>((resolve) => {
    const answer = (choice?: Answer) => {
      if (newest === own) show?.({ ...own, isOpen: false })
      resolve(choice)
    }
    const own: Prompt = {
      id: (newest?.id ?? 0) + 1,
      draw: (visible) => draw({ visible, answer }),
      dismiss: () => answer(),
      isOpen: true,
    }
    newest = own
    if (show) show(own)
    else resolve(undefined)
  })
}

/** Renders the prompts. It is mounted once in the app. */
export function Prompts() {
  const navigation = useContext(NavigationContainerRefContext)
  const [shown, setShown] = useState<Prompt>()
  useEffect(() => {
    show = setShown
    return () => {
      show = undefined
      newest?.dismiss()
    }
  }, [])
  useEffect(() => (shown?.isOpen ? navigation?.addListener('state', shown.dismiss) : undefined), [navigation, shown])
  return shown && <Fragment key={shown.id}>{shown.draw(shown.isOpen)}</Fragment>
}
