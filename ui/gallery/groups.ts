import type { ComponentType } from 'react';
import { Buttons } from '@/ui/gallery/Buttons';
import { Headers } from '@/ui/gallery/Headers';
import { Icons } from '@/ui/gallery/Icons';
import { Texts } from '@/ui/gallery/Texts';

/** The pages of the gallery: a component each, made of `Sample`s. */
export const groups = { Texts, Icons, Buttons, Headers } satisfies Record<string, ComponentType>;

/** The routes that components of the kit open, such as the pickers. */
export const modals: Record<string, ComponentType> = {};
