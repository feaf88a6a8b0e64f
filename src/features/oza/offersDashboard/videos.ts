import { buildConfig } from '@/core/config/buildConfig'

const address =
  /^(?:https?:\/\/)?(?:www\.)?(?:youtu\.be\/|youtube\.com\/(?:embed\/|v\/|watch\?v=|watch\?.+&v=))([\w-]{11})\S*$/

/** Returns the video's id if the text is a video URL, else false. */
export const matchYoutubeUrl = (text: string): string | false => address.exec(text)?.[1] ?? false

/** The id of a story's video. The content system has the id alone, or a URL in any format of the video service. */
export function storyVideoId(link = ''): string | undefined {
  if (!link.startsWith('https://')) return link || undefined
  const id = /^.*(?:youtu\.be\/|v\/|\/u\/\w\/|embed\/|watch\?)\??v?=?([^#&?]*)/.exec(link)?.[1]
  return id?.length === 11 ? id : undefined
}

/** The URL of a page that contains only the video player. */
export const embedAddress = (id: string) =>
  `${buildConfig.VIDEO_EMBED_URL}${encodeURIComponent(id)}?&autoplay=0&mute=0&showinfo=0&controls=1&fullscreen=0`
