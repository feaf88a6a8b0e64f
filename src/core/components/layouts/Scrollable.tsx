import type { ReactNode, Ref } from 'react'
import { Platform, type ScrollViewInstance, type ScrollViewProps, StyleSheet, useWindowDimensions } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { AppBody, type AppBodyProps } from '@/core/components/containers/AppBody'
import { FadeInView } from '@/core/components/motion/FadeInView'
import { AboveKeyboard } from './AboveKeyboard'
import { EdgedScroll } from './EdgedScroll'
import { type ImageBgProps, PageBackground, useImageBackgroundLayout } from './imageBackground'
import { FooterHost } from './pageParts'

export type ScrollableProps = AppBodyProps & {
  header?: ReactNode
  /** Stays below the scrolling part, above the keyboard. */
  footer?: ReactNode
  /** The children have their own side padding. */
  noAppBody?: boolean
  exludeHeaderFromScroll?: boolean
  isScrollTracked?: boolean
  onScrollHandler?: ScrollViewProps['onScroll']
  scrollEventThrottle?: number
  showsVerticalScrollIndicator?: boolean
  onContentSizeChange?: ScrollViewProps['onContentSizeChange']
  imageBgProps?: ImageBgProps
  scrollRef?: Ref<ScrollViewInstance>
  /** `<PullToRefresh />` */
  refreshControl?: ScrollViewProps['refreshControl']
  scrollEnabled?: boolean
  /** The page has no controls, so it takes the focus itself to be scrolled by keyboard. */
  isTextOnly?: boolean
  contentStyle?: unknown
}

/** Above this text size, a footer with consents could fill the whole screen, so footers scroll with the page. */
const LARGEST_TEXT = 2

/** The layout behind `Page`: a fixed header, a scrolling body and a fixed footer. */
export function Scrollable({
  header,
  footer,
  noAppBody = false,
  exludeHeaderFromScroll = true,
  isScrollTracked = false,
  onScrollHandler,
  scrollEventThrottle = 350,
  showsVerticalScrollIndicator = true,
  onContentSizeChange,
  backgroundColor = '#FFFFFF',
  imageBgProps,
  scrollRef,
  refreshControl,
  scrollEnabled,
  isTextOnly = false,
  contentStyle: _contentStyle,
  children,
  ...body
}: ScrollableProps) {
  const { bgColor, appBodyProps, ...background } = useImageBackgroundLayout({ backgroundColor, ...imageBgProps })
  const isFooterFixed = useWindowDimensions().fontScale <= LARGEST_TEXT
  return (
    <FadeInView>
      <PageBackground {...background}>
        <SafeAreaView style={[styles.fill, { backgroundColor: bgColor }]}>
          {exludeHeaderFromScroll && header}
          <FooterHost>
            {(childFooter) => (
              <AboveKeyboard style={styles.fill}>
                <EdgedScroll
                  edgeAbove={exludeHeaderFromScroll && Boolean(header)}
                  edgeBelow={isFooterFixed && Boolean(footer || childFooter)}
                  roomStyle={styles.fill}
                  ref={scrollRef}
                  refreshControl={refreshControl}
                  scrollEnabled={scrollEnabled}
                  tabIndex={isTextOnly && Platform.OS === 'web' ? 0 : undefined}
                  contentContainerStyle={styles.content}
                  showsVerticalScrollIndicator={showsVerticalScrollIndicator}
                  onContentSizeChange={onContentSizeChange}
                  onScroll={onScrollHandler}
                  scrollEventThrottle={isScrollTracked ? scrollEventThrottle : 16}
                >
                  {!exludeHeaderFromScroll && header}
                  {noAppBody ? (
                    children
                  ) : (
                    <AppBody {...appBodyProps} {...body}>
                      {children}
                    </AppBody>
                  )}
                  {!isFooterFixed && (footer || childFooter)}
                </EdgedScroll>
                {isFooterFixed && (footer || childFooter)}
              </AboveKeyboard>
            )}
          </FooterHost>
        </SafeAreaView>
      </PageBackground>
    </FadeInView>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 }, content: { flexGrow: 1 } })
