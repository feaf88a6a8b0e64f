/*
 * Shows tabs, progress steps, timelines and carousels, each in a titled group. Most of the data is
 * written in place, but one list of steps feeds both the progress list and the second timeline.
 * The selected tab is the only state, and it is reported back in the title of its group. Colours
 * come from the theme where a piece has to match it.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Group, say } from '@/core/app/dev/Group'
import { AutoCarousel } from '@/core/components/carousels/AutoCarousel'
import { Carousel, OutlinedPill, TimeLine } from '@/core/components/older'
import { ActionItem } from '@/core/components/lists/ActionItem'
import { StepProgressList } from '@/core/components/steps/StepProgressList'
import { AnalyticsTabView } from '@/core/components/tabs/AnalyticsTabView'
import { Tabs } from '@/core/components/tabs/Tabs'
import { Text } from '@/core/components/typography/Text'
import { readableOn } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'

/**
 * Page itself reads only title and lines. The tabLabel and badge are declared so that they can be
 * set on the element, where the surrounding Tabs can read them from its children.
 */
type PageProps = { tabLabel?: string; badge?: string | number; title?: string; lines: number }

/**
 * Numbers its rows from 1, so the title "Request" with 3 lines gives "Request 1" to "Request 3".
 * Pass a title whenever lines is above 0, as it goes straight into the text of each row.
 */
const Page = ({ title, lines }: PageProps) => (
  <View>
    {Array.from({ length: lines }, (_, index) => (
      <ActionItem key={index} middleText={`${title} ${index + 1}`} onSelect={() => undefined} />
    ))}
  </View>
)

export default function StepsSection() {
  const theme = useTheme()
  // Index of the current tab, starting at 0. Tabs reports a change as an object with the index in
  // i, and the group's title then goes from "Tabs (0)" to "Tabs (1)".
  const [tab, setTab] = useState(0)
  // The entries differ on purpose of display: the first has a label, the second a long
  // description, and the third no heading. The second timeline takes only the descriptions and
  // numbers its circles by position, so there the id plays no part and a reordered list would be
  // numbered 1 to 3 again.
  const steps = [
    {
      heading: say('Choose', 'اختر'),
      description: say('Pick the account that suits you.', 'اختر الحساب الذي يناسبك.'),
      label: 'done',
      id: 1,
    },
    {
      heading: say('Identify yourself', 'أثبت هويتك'),
      description: say(
        'Have your Emirates ID ready: we read its chip and compare your face with the picture on it.',
        'جهّز هويتك الإماراتية: نقرأ شريحتها ونقارن وجهك بالصورة التي عليها.',
      ),
      id: 2,
    },
    { description: say('Done.', 'انتهى.'), id: 3 },
  ]
  // The three tabs cover a badge with a count, no badge, and a badge of 0, which is a value and
  // not the same as leaving it out. The views within AnalyticsTabView get their title through a
  // spread, because View has no such prop and TypeScript would reject it as a plain attribute. In
  // the second timeline the numbered disc is 35 wide with a radius of 18, just over half, which
  // makes it round, and it fits within the circle of 55. Its digit is coloured by readableOn from
  // the same accent that fills the disc, so both must change together.
  return (
    <View>
      <Group title={`Tabs (${tab})`}>
        <Tabs setTab={({ i }) => setTab(i)}>
          <Page tabLabel={say('Active', 'نشطة')} badge={3} title={say('Request', 'طلب')} lines={3} />
          <Page tabLabel={say('Past', 'سابقة')} title={say('Old request', 'طلب سابق')} lines={1} />
          <Page
            tabLabel={say('All of them together', 'جميعها معاً')}
            badge={0}
            title={say('Any request', 'أي طلب')}
            lines={2}
          />
        </Tabs>
      </Group>
      <Group title="AnalyticsTabView">
        <AnalyticsTabView initialIndex={1}>
          <View key="a" {...{ title: say('Details', 'التفاصيل') }}>
            <Text>{say('The details', 'التفاصيل')}</Text>
          </View>
          <View key="b" {...{ title: say('Fees', 'الرسوم') }}>
            <Text>{say('The fees', 'الرسوم')}</Text>
          </View>
        </AnalyticsTabView>
        <OutlinedPill text={say('New', 'جديد')} />
      </Group>
      <Group title="StepsProgress">
        <StepProgressList progressSteps={steps} />
      </Group>
      <Group title="TimeLine">
        <TimeLine
          data={[
            {
              time: '09:30',
              title: say('Sent', 'أُرسل'),
              description: say('From your account', 'من حسابك'),
              innerCircle: 'icon',
            },
            { time: '09:45', title: say('With the other bank', 'لدى البنك الآخر'), innerCircle: 'dot' },
            { title: say('Received', 'استُلم'), circleColor: '#b3b3b3' },
          ]}
        />
        <TimeLine
          showTime={false}
          circleSize={55}
          circleColor="#fff"
          lineColor={theme.get('neutral.GrayishGray')}
          lineWidth={1.2}
          data={steps.map(({ description }, index) => ({
            description,
            innerCircle: (
              <View
                style={{
                  width: 35,
                  height: 35,
                  borderRadius: 18,
                  alignItems: 'center',
                  justifyContent: 'center',
                  backgroundColor: theme.get('accent'),
                }}
              >
                <Text color={readableOn(theme.get('accent'))}>{index + 1}</Text>
              </View>
            ),
          }))}
        />
      </Group>
      <Group title="BenefitsCarousel">
        <View style={{ backgroundColor: theme.get('neutral.900'), padding: 16 }}>
          <Carousel.BenefitsCarousel />
        </View>
      </Group>
      <Group title="AutoCarousel">
        <AutoCarousel
          timer={2000}
          data={[
            { title: say('Quick', 'سريع'), description: say('Money in your account today', 'المال في حسابك اليوم') },
            { title: say('Simple', 'بسيط'), description: say('No papers', 'بلا أوراق') },
          ]}
        />
      </Group>
      <Group title="Walkthrough">
        <View style={{ height: 360 }}>
          <Carousel.Walkthrough
            showsButtons
            hidePaginationWhen={-1}
            paginationStyle={{ marginBottom: 16 }}
            walkthroughData={[1, 2, 3].map((page) => (
              <View
                key={page}
                style={{ flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#f3f3f3' }}
              >
                <Text variant="heading4">{page}</Text>
              </View>
            ))}
          />
        </View>
      </Group>
    </View>
  )
}
