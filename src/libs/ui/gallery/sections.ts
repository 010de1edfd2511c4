// What the gallery shows, by the name in the address (?gallery=buttons). Each file of sections adds its lines.
import type { ComponentType } from 'react';
import { ButtonsSection } from './sections/buttons';
import { InputsSection } from './sections/inputs';
import { LayoutSection, NavigationSection } from './sections/layout';
import { TextSection } from './sections/text';
import { ToastsSection } from './sections/toasts';

export const sections: Record<string, ComponentType> = {
  text: TextSection,
  buttons: ButtonsSection,
  inputs: InputsSection,
  navigation: NavigationSection,
  layout: LayoutSection,
  toasts: ToastsSection,
};
