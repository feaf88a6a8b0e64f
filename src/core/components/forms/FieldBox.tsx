import { type ReactNode, type Ref, useContext, useImperativeHandle, useRef } from 'react'
import { View, type ViewInstance } from 'react-native'
import { RevealContext } from '@/core/components/layouts/pageParts'
import { FieldNote } from './FieldNote'

export type FieldBoxRef = { reveal: () => void }
export type FieldBoxProps = { ref?: Ref<FieldBoxRef>; error?: string; tip?: string; testID?: string }

/** A field that takes no cursor, with its line of help or error. Its form brings it into sight when it is wrong. */
export function FieldBox({ ref, error, tip, testID, children }: FieldBoxProps & { children: ReactNode }) {
  const reveal = useContext(RevealContext)
  const view = useRef<ViewInstance>(null)
  useImperativeHandle(ref, () => ({ reveal: () => view.current && reveal(view.current) }))
  return (
    <View ref={view} collapsable={false} testID={testID}>
      {children}
      <FieldNote error={error} tip={tip} />
    </View>
  )
}
