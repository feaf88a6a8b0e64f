import { useState } from 'react'
import { View } from 'react-native'
import { Spacer } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { SelectableBox } from './SelectableBox'

type Reason = { title?: string; subText?: string; label?: string }

type Props<Item> = {
  data?: Item[]
  /** Called with the chosen one in a list, or with null when it is pressed again. */
  onSelect?: (chosen: [Item] | null) => void
  actionIcon?: boolean
  standardFittedHeight?: boolean
  testID?: string
}

/** Reasons to choose one from. A second press removes the choice. */
export function ReasonGroup<Item extends Reason>({
  data = [],
  onSelect,
  actionIcon,
  standardFittedHeight,
  testID = 'reasonGroup',
}: Props<Item>) {
  const [chosen, setChosen] = useState<number | null>(null)
  return (
    <View role="radiogroup">
      {data.map((reason, at) => (
        <SelectableBox
          key={at}
          testID={`${testID}Option${at}`}
          isSelected={chosen === at}
          actionIcon={actionIcon}
          standardFittedHeight={standardFittedHeight}
          onPress={() => {
            setChosen(chosen === at ? null : at)
            onSelect?.(chosen === at ? null : [reason])
          }}
          render={() => <ReasonText {...reason} />}
        />
      ))}
    </View>
  )
}

function ReasonText({ title, subText, label }: Reason) {
  if (!title || !subText) return <Text variant="caption1">{label}</Text>
  return (
    <>
      <Text variant="caption1">{title}</Text>
      <Spacer size="xs" />
      <Text variant="paragraph5" grey>
        {subText}
      </Text>
    </>
  )
}
