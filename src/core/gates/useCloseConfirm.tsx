import { useEffect, useState } from 'react'
import { JourneyExitConfirmSheet } from './exitSheet'

type Options = { onExitConfirm?: () => void; title?: string; message?: string }

/** Made once for a screen, or the sheet would be a new one, and come in anew, whenever the screen is drawn. */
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
    follow: (newest: Options) => {
      options = newest
    },
  }
}

/** The exit question of a journey: place `CloseConfirmView` in the screen and open it with `onShowCloseDialog`. */
export function useCloseConfirm(options: Options) {
  const [{ CloseConfirmView, onShowCloseDialog, follow }] = useState(createCloseConfirm)
  useEffect(() => follow(options))
  return { CloseConfirmView, onShowCloseDialog }
}
