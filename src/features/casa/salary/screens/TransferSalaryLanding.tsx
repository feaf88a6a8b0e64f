import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Icon, InfoMessageRow, Page, Text } from '@/core/components'
import { GiftIcon } from '@/core/components/icons/drawings'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { useTexts } from '@/core/i18n/useTexts'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { ROUTE_EMAIL_HR } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { TNCViewer } from '@/core/terms/TNCViewer'
import { isOzaApp } from '@/core/utils/segments'
import { FigureTable } from '../../shared/cards'

/** The cashback for each salary band. The bands themselves are in the text files. */
const cashbacks = [['AED 200'], ['AED 500'], ['AED 1,000'], ['AED 2,500']]
const joiningBonuses = [
  ['AED 500', 'AED 200'],
  ['AED 1,000', 'AED 500'],
  ['AED 2,000', 'AED 500'],
]

export default function TransferSalaryLanding({ navigation }: ScreenProps) {
  const text = useTexts('transferSalary')
  const [showsTerms, setShowsTerms] = useState(false)
  const isOza = isOzaApp()
  const offer = useTexts(isOza ? 'transferSalary' : 'transferSalary.pb')
  const bands = (isOza ? cashbacks : joiningBonuses).map((figures, at) => [offer(`bands.${at + 1}`), ...figures])
  const columns = isOza
    ? [{ header: text('salaryBand') }, { header: text('cashback') }]
    : [
        { header: offer('monthlySalaryRange'), caption: 'AED' },
        ...(['onlineAccounts', 'nonOnlineAccounts'] as const).map((key) => ({
          header: offer('joiningBonus'),
          caption: offer(key),
        })),
      ]
  return (
    <Page
      title={text('title')}
      picture={
        isOza ? (
          <Icon chip>
            <GiftIcon />
          </Icon>
        ) : (
          <SegmentPicture path="oza/AE/mobile/dreamCampaign/entries/{segment}/salary-transfer.svg" height={96} />
        )
      }
      heading={offer('bodyTitle')}
      intro={offer('bodyDesc')}
      footer={
        <Text grey variant="paragraph5" align="center">
          {text('footerMainText')}{' '}
          <Text role="link" variant="paragraph5" style={styles.link} onPress={() => setShowsTerms(true)}>
            {text('footerClickText')}
          </Text>{' '}
          {text('footerLaterText')}
        </Text>
      }
      action={{ label: text('emailMyHRNow'), onPress: () => navigation.navigate(ROUTE_EMAIL_HR) }}
    >
      <FigureTable columns={columns} rows={bands} />
      <Text grey variant="paragraph5">
        {offer('descSmall')}
      </Text>
      {isOza && <InfoMessageRow infoMessage={text('infoText')} />}
      <GotItInfoSheet
        showModel={showsTerms}
        title={text('terms')}
        content={
          showsTerms && (
            <TNCViewer
              tncType={isOza ? 'oza-salary-transfer' : 'joining_bonus_conv_isl_kfs'}
              isLoaderRequired={false}
            />
          )
        }
        onDismiss={() => setShowsTerms(false)}
      />
    </Page>
  )
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } })
