import { useRef } from 'react'
import { Layout } from '@/core/components'
import { ChoiceField, chevronForward } from '@/core/components/forms/ChoiceField'
import { FieldBox, type FieldBoxProps } from '@/core/components/forms/FieldBox'
import { PageHeader } from '@/core/components/layouts/Page'
import { Spacer } from '@/core/components/spacing/Spacer'
import { useNavigation } from '@/core/navigation/screenProps'
import { PickList, type PickListProps } from './PickList'

type Props<Item> = PickListProps<Item> & { title?: string; progress?: number }

/** A list on a page of its own, which closes after the first choice. */
export function ChoicePage<Item>({ title, progress, onChange, ...list }: Props<Item>) {
  const navigation = useNavigation()
  const isPicked = useRef(false)
  const pick = (item: Item) => {
    if (isPicked.current) return
    isPicked.current = true
    navigation.goBack()
    onChange(item)
  }
  return (
    <Layout.Base header={<PageHeader title={title} progress={progress} />}>
      {progress !== undefined && <Spacer size="md" />}
      <PickList {...list} onChange={pick} />
    </Layout.Base>
  )
}

type FieldProps = FieldBoxProps & { label: string; value?: string; onPress: () => void }

/** A form field that opens such a page. */
export const ChoicePageField = ({ label, value, onPress, ...box }: FieldProps) => (
  <FieldBox {...box}>
    <ChoiceField
      label={label}
      value={value}
      state={box.error ? 'error' : undefined}
      right={chevronForward}
      onPress={onPress}
    />
  </FieldBox>
)
