import { SectionTitle } from '../components/headers/SectionTitle';
import { textStyles } from '../core/theme/textStyles';

/** The title of a part of the checkout. */
export const SectionHeader = ({ title }: { title: string }) => (
  <SectionTitle title={title} titleStyle={textStyles.title} />
);
