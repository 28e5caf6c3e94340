import type { ComponentType } from 'react';
import { CompanySelectorModal } from '@/ui/CompanySelectorModal';
import { DatePickerModal } from '@/ui/DatePickerModal';
import { DateTimePickerModal } from '@/ui/DateTimePickerModal';
import { DateYMPickerModal } from '@/ui/DateYMPickerModal';
import { ImageDetailScreen } from '@/ui/ImageDetailScreen';
import { SelectorModal } from '@/ui/SelectorModal';
import { WebviewFullModal } from '@/ui/WebviewFullModal';
import { Agreements } from './Agreements';
import { Alerts } from './Alerts';
import { Buttons } from './Buttons';
import { Calendars } from './Calendars';
import { Cards } from './Cards';
import { Chat } from './Chat';
import { Choices } from './Choices';
import { Codes } from './Codes';
import { Fields } from './Fields';
import { Frames } from './Frames';
import { Headers } from './Headers';
import { Icons } from './Icons';
import { Pickers } from './Pickers';
import { Rows } from './Rows';
import { Selectors } from './Selectors';
import { Sheets } from './Sheets';
import { Texts } from './Texts';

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
  Choices,
  Calendars,
  Codes,
  Sheets,
  Pickers,
  Cards,
  Chat,
  Agreements,
  Alerts,
} satisfies Record<string, ComponentType>;

/** The routes that components of the kit open, such as the pickers. */
export const modals = {
  SelectorModal,
  CompanySelectorModal,
  DatePickerModal,
  DateYMPickerModal,
  DateTimePickerModal,
  WebviewFullModal,
  ImageDetailScreen,
};
