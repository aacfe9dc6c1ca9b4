/*
 * Lists the sizes as single-choice rows labelled by weight and age, and hands the picked one to
 * the caller, who keeps it; an empty pick is dropped, so the size chosen before stays.
 */
import { ChoiceRows } from '../components/choices/ChoiceRows';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import { FoldingSection, type SectionLook } from './FoldingSection';
import type { ProductWeight } from './records';

interface ChooseWeightProps {
  data: ProductWeight[];
  choosenCard?: ProductWeight;
  look?: SectionLook;
  onChooseCard: (weight: ProductWeight) => void;
}

/** The sizes of a product, of which one is always chosen. */
export function ChooseWeight({ data, choosenCard, look, onChooseCard }: ChooseWeightProps) {
  // The copies are new on each render, so the chosen one is found among them by id.
  const sizes = data.map((size) => ({ ...size, name: joinParts([size.weight, size.age]) }));
  return (
    <FoldingSection title={strings('Available weights')} name="size" look={look}>
      <ChoiceRows
        isSingle
        data={sizes}
        chosen={sizes.filter(({ id }) => id === choosenCard?.id)}
        onChoose={([size]) => size && onChooseCard(size)}
      />
    </FoldingSection>
  );
}
