import { InfoCard } from '@/core/components/cards/InfoCard'
import { LabelValue } from '@/core/components/info/LabelValue'
import { type Amount, formattedNumber } from '@/core/utils/amounts'
import { VerticalLine } from './VerticalLine'

type Props = {
  labels: { title?: string; points?: string; aed?: string; cashback?: string }
  data: {
    isLoading?: boolean
    data?: { snapshot?: { rewards?: { orvanPoints?: Amount; orvanPointsInAed?: Amount } } } | null
  }
}

/** The customer's points and what they are worth. */
export function Rewards({ labels, data: { isLoading, data } }: Props) {
  const { orvanPoints, orvanPointsInAed } = data?.snapshot?.rewards ?? {}
  const block = (label: string | undefined, value: Amount) => (
    <LabelValue greyLabel label={label ?? ''} value={formattedNumber(value)} loading={isLoading} />
  )
  return (
    <InfoCard
      outlined
      lighter
      title={labels.title}
      left={block(labels.points, orvanPoints)}
      separator={<VerticalLine />}
      right={block(labels.aed, orvanPointsInAed)}
    />
  )
}
