/** Where an internal link leads. */
export type DeepLinkTarget = {
  journey?: string
  navigator?: string[]
  screen?: string
  params?: Record<string, string | undefined>
}
