import { useTranslation } from 'react-i18next'
import { Page, Text } from '@/core/components'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { ROUTE_BOOST_GROUP_INTEREST_SLAB } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { formatNumber } from '@/core/utils/amounts'
import { InterestTable } from '../components/InterestTable'
import { useBoostConfig } from '../useBoostConfig'

export default function GroupInterstSlab({ route }: ScreenProps<typeof ROUTE_BOOST_GROUP_INTEREST_SLAB>) {
  const { t } = useTranslation()
  const { fdInterestRates, minMemberInGroup, minInterestRate, minAmountTransferFirstTime } = useBoostConfig(
    route.params?.slabName,
  )
  const values = {
    minMemberInGroup,
    minInterestRate,
    minAmountTransferFirstTime: formatNumber(minAmountTransferFirstTime),
  }
  return (
    <Page isTextOnly title={t('codes.oza.boost.groupHistory.groupInterestSlab.header')}>
      <SegmentPicture path="oza/AE/mobile/oza-boost/groupHistory/groupSlab.svg" height={140} />
      <InterestTable slabs={fdInterestRates} />
      {(
        [
          'codes.oza.boost.groupHistory.groupInterestSlab.des1',
          'codes.oza.boost.groupHistory.groupInterestSlab.des2',
          'codes.oza.boost.groupHistory.groupInterestSlab.des3',
        ] as const
      ).map((line) => (
        <Text key={line} grey>
          {t(line, values)}
        </Text>
      ))}
    </Page>
  )
}
