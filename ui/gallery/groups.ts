import type { ComponentType } from 'react';
import { CompanySelectorModal } from '@/ui/CompanySelectorModal';
import { DatePickerModal } from '@/ui/DatePickerModal';
import { DateTimePickerModal } from '@/ui/DateTimePickerModal';
import { Agreements } from '@/ui/gallery/Agreements';
import { Buttons } from '@/ui/gallery/Buttons';
import { Cards } from '@/ui/gallery/Cards';
import { Fields } from '@/ui/gallery/Fields';
import { Frames } from '@/ui/gallery/Frames';
import { Headers } from '@/ui/gallery/Headers';
import { Icons } from '@/ui/gallery/Icons';
import { Pickers } from '@/ui/gallery/Pickers';
import { Rows } from '@/ui/gallery/Rows';
import { Selectors } from '@/ui/gallery/Selectors';
import { Texts } from '@/ui/gallery/Texts';
import { ImageDetailScreen } from '@/ui/ImageDetailScreen';
import { SelectorModal } from '@/ui/SelectorModal';
import { WebviewFullModal } from '@/ui/WebviewFullModal';

/** The pages of the gallery: a component each, made of `Sample`s. */
export const groups = {
  Texts,
  Icons,
  Buttons,
  Headers,
  Frames,
  Rows,
  Fields,
  Selectors,
  Pickers,
  Cards,
  Agreements,
} satisfies Record<string, ComponentType>;

/** The routes that components of the kit open, such as the pickers. */
export const modals = {
  SelectorModal,
  CompanySelectorModal,
  DatePickerModal,
  DateTimePickerModal,
  WebviewFullModal,
  ImageDetailScreen,
};
