import type { ComponentProps } from 'react';

import { CustomInput } from '../../components/fields/CustomInput';
import { marketBox } from '../../components/whiteBox';

type InputFieldDarvoProps = Omit<ComponentProps<typeof CustomInput>, 'otherMark'>;

/** The text field of the market's forms. Its hint has no mark where `inputType` is neither of the two. */
export const InputFieldDarvo = ({
  border = false,
  styleBorder,
  ...field
}: InputFieldDarvoProps) => (
  <CustomInput
    {...field}
    otherMark=""
    border
    styleBorder={border ? styleBorder : [marketBox, { paddingHorizontal: 16 }]}
  />
);
