/** The embedded player: a white progress bar and no annotations. */
export const getVideoAddress = (videoId: string) =>
  `https://www.youtube.com/embed/${encodeURIComponent(videoId)}?enablejsapi=1&playsinline=1&color=white&iv_load_policy=3`;
