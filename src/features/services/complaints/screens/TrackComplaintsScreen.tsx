import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { ListRow, Loaded, Page, Section } from '@/core/components'
import { ROUTE_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { getFormattedDate } from '@/core/utils/dates'
import { caseName } from '../../help/caseName'
import { OtherWaysToGetHelp } from '../../help/components/OtherWaysToGetHelp'
import { LabelContainer } from '../components/LabelContainer'
import { trackComplaint } from '../state'

export default function TrackComplaintsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  return (
    <Page title={t('global.contactForm.helpScreen.secondSubHeading')}>
      {/* Keeps the section below at the bottom of the page, however many cases there are. */}
      <View style={styles.list}>
        <Loaded
          state={useRead(trackComplaint)}
          empty={{ title: t('global.contactForm.track.none'), text: t('global.contactForm.track.noneText') }}
        >
          {(cases) => (
            <Section gap="none">
              {cases.map((one, at) => (
                <ListRow
                  key={one.referenceNo ?? at}
                  title={caseName(one.caseSubType)}
                  text={[one.referenceNo, getFormattedDate(one.createdOn)].filter(Boolean).join('\n')}
                  value={<LabelContainer status={one.status} />}
                  onPress={() => navigation.navigate(ROUTE_DETAILS, { complaint: one })}
                />
              ))}
            </Section>
          )}
        </Loaded>
      </View>
      <OtherWaysToGetHelp />
    </Page>
  )
}

const styles = StyleSheet.create({ list: { flexGrow: 1 } })
