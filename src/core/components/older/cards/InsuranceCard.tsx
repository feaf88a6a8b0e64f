import type { ReactNode } from 'react'
import { TitledCard } from './TitledCard'

type Props = {
  title?: string
  subtitle?: string
  cardContent?: ReactNode
  onCardPress?: () => void
  /** Callers give these; they are not drawn. */
  semiFooterTitle?: string
  semiFooteValue?: string
  footerTitle?: string
  footerValue?: string
}

/** A policy as a grey card. */
export const InsuranceCard = ({ title, subtitle, cardContent, onCardPress }: Props) => (
  <TitledCard title={title} subtitle={subtitle} onPress={onCardPress} bgColor="#e7e7e7" style={{ marginTop: 15 }}>
    {cardContent}
  </TitledCard>
)
