/*
 * Shows one fixed picture in the zoom component, without a page around it.
 */
import { ImageZoom } from '../../../src/components/cards/ImageZoom';

export const Zoom = () => <ImageZoom image="/pictures/sheep.png" />;
