import { useTranslation } from 'react-i18next'
import { Icon, IconTile } from '@/core/components'
import { RefreshIcon } from '@/core/components/icons/drawings'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import { tintOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import type { ProductInfo } from '../types'
import { TileGaps } from './TileGaps'

type Props = { texts: ProductInfo['texts']; color?: string; testID?: string; onPress?: () => void }

/** Shown for a family of products that failed to load. A press retries. */
export function FailedTile({ texts, color, testID, onPress }: Props) {
  const { t } = useTranslation()
  const segmentText = useSegmentBasedTranslation()
  const theme = useTheme()
  // In the family's full colour, it would look like an offer.
  const own = color ?? theme.get('primary')
  return (
    <TileGaps bottomSpacing size="md">
      <IconTile
        testID={testID}
        bgColor={tintOf(own)}
        style={{ borderWidth: 1, borderStyle: 'dashed', borderColor: theme.get('neutral.500') }}
        icon={
          <Icon chip colour={theme.get('text')} bgcolour={theme.get('surface')}>
            <RefreshIcon />
          </Icon>
        }
        title={segmentText(`${texts}.unableToload`)}
        desc={t('global.tapToRefreshThisTile')}
        onPress={onPress}
      />
    </TileGaps>
  )
}
