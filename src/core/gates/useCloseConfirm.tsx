import { useEffect, useState } from 'react'
import { JourneyExitConfirmSheet } from './exitSheet'

type Options = { onExitConfirm?: () => void; title?: string; message?: string }

/** Called once for each screen: a new component on every render would remount the sheet and replay its animation. */
function createCloseConfirm() {
  let options: Options = {}
  let show = (_visible: boolean) => {}

  function CloseConfirmView() {
    const [visible, setVisible] = useState(false)
    useEffect(() => {
      show = setVisible
    }, [])
    const { title, message } = options
    return (
      <JourneyExitConfirmSheet
        visible={visible}
        title={title}
        message={message}
        onConfirm={() => options.onExitConfirm?.()}
        onClose={setVisible}
      />
    )
  }
  return {
    CloseConfirmView,
    onShowCloseDialog: (visible: boolean) => show(visible),
    setOptions: (next: Options) => {
      options = next
    },
  }
}

/** The exit sheet of a journey: place `CloseConfirmView` in the screen and open it with `onShowCloseDialog`. */
export function useCloseConfirm(options: Options) {
  const [{ CloseConfirmView, onShowCloseDialog, setOptions }] = useState(createCloseConfirm)
  useEffect(() => setOptions(options))
  return { CloseConfirmView, onShowCloseDialog }
}
