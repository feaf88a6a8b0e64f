import type { ReactNode } from 'react'
import { TitledCard } from './TitledCard'

type Props = {
  title?: string
  subtitle?: string
  cardContent?: ReactNode
  onCardPress?: () => void
  /** Passed by callers, but ignored. */
  semiFooterTitle?: string
  semiFooteValue?: string
  footerTitle?: string
  footerValue?: string
}

/** An insurance policy as a grey card. */
export const InsuranceCard = ({ title, subtitle, cardContent, onCardPress }: Props) => (
  <TitledCard title={title} subtitle={subtitle} onPress={onCardPress} bgColor="#e7e7e7" style={{ marginTop: 15 }}>
    {cardContent}
  </TitledCard>
)
