import { type ComponentType, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Page, PageHeading, TextBold } from '@/core/components'
import { Pager } from '@/core/components/carousels/Pager'
import type { DrawingProps } from '@/core/components/icons/drawing'
import {
  CalendarIcon,
  ChartIcon,
  EyeOffIcon,
  LockIcon,
  LogOutIcon,
  PiggyBankIcon,
  ShareIcon,
  UsersIcon,
} from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { ROUTE_BOOST_GROUP_INTEREST_SLAB } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { formatNumber } from '@/core/utils/amounts'
import { STAMP } from '@/core/utils/pictureUrl'
import { PointList } from '../../shared/PointList'
import { useBoostConfig } from '../useBoostConfig'
import { InterestTable } from './InterestTable'

type Step = {
  texts: `codes.oza.boost.dashboard.carousel.steps.step${1 | 2 | 3 | 4}`
  image: string
  lines?: number[]
  isTable?: boolean
  actionItems?: ComponentType<DrawingProps>[]
  hasLink?: boolean
}

const steps: Step[] = [
  { texts: 'codes.oza.boost.dashboard.carousel.steps.step1', image: `welcome.svg${STAMP}`, lines: [1, 2] },
  {
    texts: 'codes.oza.boost.dashboard.carousel.steps.step2',
    image: 'saving-together.svg',
    lines: [1, 2, 3],
    isTable: true,
  },
  {
    texts: 'codes.oza.boost.dashboard.carousel.steps.step3',
    image: 'interest-rate.svg',
    actionItems: [UsersIcon, ShareIcon, PiggyBankIcon, ChartIcon],
  },
  {
    texts: 'codes.oza.boost.dashboard.carousel.steps.step4',
    image: 'funds-safe.svg',
    actionItems: [LockIcon, EyeOffIcon, CalendarIcon, LogOutIcon],
    hasLink: true,
  },
]

/** Explains savings groups on the customer's first visit. */
export function Introduction({ onDone }: { onDone: () => void }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const config = useBoostConfig()
  const [index, setIndex] = useState(0)
  const isLast = index === steps.length - 1
  const values = {
    maxInterestRate: config.maxInterestRate,
    membersInGroup: config.membersInGroup,
    count: config.groupExpiryInDays,
    threshold: formatNumber(config.maxInterestRateThreshold),
    minAmountTransferFirstTime: formatNumber(config.minAmountTransferFirstTime),
  }
  return (
    <Page
      title={t('codes.oza.boost.dashboard.header')}
      progress={(index + 1) / steps.length}
      onBack={index ? () => setIndex(index - 1) : undefined}
      secondary={!isLast && { label: t('common.skip'), onPress: onDone }}
      action={
        isLast
          ? { label: t('codes.oza.boost.dashboard.carousel.start'), onPress: onDone }
          : { label: t('common.continue'), onPress: () => setIndex(index + 1) }
      }
    >
      <Pager index={index} onIndexChange={setIndex}>
        {steps.map(({ texts, image, lines = [], isTable, actionItems = [], hasLink }, step) => (
          <View key={texts} style={styles.step}>
            <SegmentPicture path={`oza/AE/mobile/oza-boost/dashboard/${image}`} height={step ? 96 : 160} />
            <PageHeading
              heading={t(`${texts}.header`)}
              intro={lines.map((line) => t(`${texts}.subHeader${line}`, values)).join(' ')}
            />
            {isTable && <InterestTable slabs={config.fdInterestRates} />}
            <PointList
              values={values}
              points={actionItems.map((Drawing, at) => ({
                Drawing,
                text: `${texts}.subHeader${at + 1}` as const,
              }))}
            />
            {hasLink && (
              <TextBold
                align="center"
                text={`${t('codes.oza.boost.dashboard.carousel.steps.step4.linkPart1')} **${t('codes.oza.boost.dashboard.carousel.steps.step4.linkPart2')}** ${t('codes.oza.boost.dashboard.carousel.steps.step4.linkPart3')}`}
                boldTextprops={{ style: styles.link }}
                boldTouchableProps={{ onPress: () => navigation.navigate(ROUTE_BOOST_GROUP_INTEREST_SLAB) }}
              />
            )}
          </View>
        ))}
      </Pager>
    </Page>
  )
}

const styles = StyleSheet.create({ step: { gap: spacing.md }, link: { textDecorationLine: 'underline' } })
