/*
 * Builds the small set of header icons from lucide pictures; one table feeds both the registry of
 * components and the table of names, so a new entry reaches both.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import PenLine from 'lucide-react-native/icons/pen-line';

import type { Drawings } from './Drawing';
import { iconRegistry, nameTable } from './iconRegistry';

const drawings = {
  Edit: { art: PenLine, size: 20 },
  ArrowLeft: { art: ChevronLeft, size: 20 },
  ArrowRight: { art: ChevronRight, size: 20 },
} satisfies Drawings;

/** The arrows of headers and list rows, and the edit mark. */
export const HeaderSVG = iconRegistry(drawings);

export const HeaderSVGNames = nameTable(drawings);
