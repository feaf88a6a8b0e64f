import { useTranslation } from 'react-i18next'
import { Icon, IconTile } from '@/core/components'
import { RefreshIcon } from '@/core/components/icons/drawings'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import { TileGaps } from './TileGaps'

type Props = { familyKey: string; color?: string; testID?: string; onPress?: () => void }

/** Stands for a family of products that could not be loaded; a press asks again. */
export function FailedTile({ familyKey, color, testID, onPress }: Props) {
  const { t } = useTranslation()
  const segmentText = useSegmentBasedTranslation()
  return (
    <TileGaps bottomSpacing size="md">
      <IconTile
        testID={testID}
        bgColor={color}
        icon={
          <Icon chip colour="#ffffff" bgcolour="rgba(255, 255, 255, 0.16)">
            <RefreshIcon />
          </Icon>
        }
        title={segmentText(`products.${familyKey}.unableToload`)}
        desc={t('global.tapToRefreshThisTile')}
        onPress={onPress}
      />
    </TileGaps>
  )
}
