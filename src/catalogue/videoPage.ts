import { buildSettings } from '../core/buildSettings';
import { escapeHtml, isWebAddress } from '../core/webPages';

const { videoMobileHost, videoDesktopHost } = buildSettings;

/** The player to a link that opens a page of the video site. */
export const embedLink = (video: string) =>
  video.replace(videoMobileHost, videoDesktopHost).replace('watch?v=', 'embed/');

/** A web page with the player of a video; none for what is no web address. */
export const videoPage = (video = '') =>
  isWebAddress(video)
    ? `<!doctype html>
<meta name="viewport" content="width=device-width" />
<style>body { margin: 0 }</style>
<iframe
  width="100%"
  height="500"
  src="${escapeHtml(embedLink(video))}"
  title="YouTube video player"
  frameborder="0"
  allow="accelerometer; autoplay; clipboard-write; encrypted-media; gyroscope;"
  allowfullscreen
></iframe>`
    : undefined;
