import type { ReactNode, Ref } from 'react'
import { Platform, type ScrollViewInstance, type ScrollViewProps, StyleSheet } from 'react-native'
import { AppBody, type AppBodyProps } from '@/core/components/containers/AppBody'
import { AppContainer } from '@/core/components/containers/AppContainer'
import { FadeInView } from '@/core/components/motion/FadeInView'
import { useFooterScrolls } from '@/core/components/typography/useLargeText'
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
  const footerScrolls = useFooterScrolls()
  return (
    <FadeInView>
      <PageBackground {...background}>
        <AppContainer style={[styles.fill, { backgroundColor: bgColor }]}>
          {exludeHeaderFromScroll && header}
          <FooterHost>
            {(childFooter) => (
              <AboveKeyboard style={styles.fill}>
                <EdgedScroll
                  edgeAbove={exludeHeaderFromScroll && Boolean(header)}
                  edgeBelow={!footerScrolls && Boolean(footer || childFooter)}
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
                  {footerScrolls && (footer || childFooter)}
                </EdgedScroll>
                {!footerScrolls && (footer || childFooter)}
              </AboveKeyboard>
            )}
          </FooterHost>
        </AppContainer>
      </PageBackground>
    </FadeInView>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 }, content: { flexGrow: 1 } })
