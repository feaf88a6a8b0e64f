import { type ReactNode, type Ref, useContext, useImperativeHandle, useRef } from 'react'
import { View, type ViewInstance } from 'react-native'
import { RevealContext } from '@/core/components/layouts/pageParts'
import { FieldNote } from './FieldNote'

export type FieldBoxRef = { reveal: () => void }
export type FieldBoxProps = { ref?: Ref<FieldBoxRef>; error?: string; tip?: string; testID?: string }

/** A form field without a text input, with its help or error below. The form scrolls to it when it is invalid. */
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
