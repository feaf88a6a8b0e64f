import { View } from 'react-native'
import { Balance } from '@/core/components/amounts/Balance'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { type Amount, formattedNumber } from '@/core/utils/amounts'
import { FigurePair } from './FigurePair'

type Props = {
  labels: { title?: string; points?: string; aed?: string; cashback?: string }
  data: {
    isLoading?: boolean
    data?: { snapshot?: { rewards?: { orvanPoints?: Amount; orvanPointsInAed?: Amount } } } | null
  }
  onSelect?: () => void
}

/** The customer's points and what they are worth. */
export function Rewards({ labels, data: { isLoading, data }, onSelect }: Props) {
  const { orvanPoints, orvanPointsInAed } = data?.snapshot?.rewards ?? {}
  const points = <Text variant="subtitle2">{formattedNumber(orvanPoints)}</Text>
  const worth = <Balance size="row" currency="AED" amount={orvanPointsInAed} />
  return (
    <View style={{ gap: spacing.sm }}>
      <Text grey variant="caption1" role="heading">
        {labels.title}
      </Text>
      <FigurePair
        figures={[
          { label: labels.points, value: points, loading: isLoading, onPress: onSelect },
          { label: labels.aed, value: worth, loading: isLoading, onPress: onSelect },
        ]}
      />
    </View>
  )
}
