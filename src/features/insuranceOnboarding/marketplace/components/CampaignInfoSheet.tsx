import { Sheet } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import type { Offered } from '../products'

type Props = { campaign: Offered; handleModalClose: () => void; onDismiss: () => void }

/** Shows the insurer before a product's journey starts. The sheet is open while it is mounted. */
export function CampaignInfoSheet({ campaign, handleModalClose, onDismiss }: Props) {
  const w = useTexts('codes.insuranceOnboarding')
  return (
    <Sheet
      visible
      onDismiss={onDismiss}
      icon={campaign.icon}
      title={w(`marketPlace.${campaign.title}`)}
      text={w('insuranceProvider')}
      action={{ label: w('proceedButton'), onPress: handleModalClose }}
    />
  )
}
