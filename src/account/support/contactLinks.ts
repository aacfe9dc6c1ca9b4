/*
 * Turns the contact details of the shop into a list of named links with pictures. The social
 * addresses pass through webLink, the phone number becomes a WhatsApp link, and one filter at the
 * end drops whatever has no address.
 */
import { PngImages } from '../../components/PngImages';
import { latinDigits } from '../../core/localisation/latinDigits';
import { webLink } from '../../core/webPages';
import type { ContactInfo } from './supportRequests';

/** The places where the shop can be reached, without those that it doesn't name. */
export function contactLinks(info: ContactInfo) {
  // Missing becomes '', and '+1 (23) 45' becomes '12345'.
  const number = latinDigits(info['contactus.free-call'] ?? '').replace(/\D/g, '');
  const links = [
    { name: 'Facebook', picture: PngImages.FacebookIcon, address: info['social.facebook'] },
    { name: 'Instagram', picture: PngImages.InstagramIcon, address: info['social.instagram'] },
    { name: 'Twitter', picture: PngImages.TwitterIcon, address: info['social.twitter'] },
    { name: 'Snapchat', picture: PngImages.SnapIcon, address: info['social.snapchat'] },
  ].map((link) => ({ ...link, address: webLink(link.address ?? '') }));

  // Without digits this stays '', so the filter below leaves WhatsApp out.
  const chat = number && `whatsapp://send?text=&phone=${number}`;
  return [...links, { name: 'WhatsApp', picture: PngImages.WhatsappIcon, address: chat }].filter(
    ({ address }) => address,
  );
}
