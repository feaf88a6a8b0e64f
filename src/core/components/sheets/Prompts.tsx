import { NavigationContainerRefContext } from '@react-navigation/native'
import { Fragment, type ReactNode, useContext, useEffect, useState } from 'react'

type Prompt = { id: number; draw: (visible: boolean) => ReactNode; dismiss: () => void; isOpen: boolean }

let show: ((prompt: Prompt) => void) | undefined
let newest: Prompt | undefined

/**
 * Puts a sheet before the customer for code that is no screen, and gives their answer: nothing when they dismiss it,
 * when another prompt follows or when the app goes to another page.
 */
export function prompt<Answer>(draw: (sheet: { visible: boolean; answer: (answer?: Answer) => void }) => ReactNode) {
  newest?.dismiss()
  return new Promise<Answer | undefined>((resolve) => {
    const answer = (given?: Answer) => {
      if (newest === own) show?.({ ...own, isOpen: false })
      resolve(given)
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

/** Where prompts are drawn; it stands once in the app. */
export function Prompts() {
  const navigation = useContext(NavigationContainerRefContext)
  const [shown, setShown] = useState<Prompt>()
  useEffect(() => {
    show = setShown
    return () => {
      show = undefined
    }
  }, [])
  useEffect(() => (shown?.isOpen ? navigation?.addListener('state', shown.dismiss) : undefined), [navigation, shown])
  return shown && <Fragment key={shown.id}>{shown.draw(shown.isOpen)}</Fragment>
}
