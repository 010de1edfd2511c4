import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { WButton, WLink, WTag } from '@/libs/ui';
import { GuideStep } from './GuideStep';

interface GuideSectionProps {
  /** "disabled": an earlier step comes first. */
  variant?: 'checked' | 'uncheck' | 'disabled';
  title: string;
  description?: string;
  tag?: string;
  ctaLabel?: string;
  /** Without it there is no button. */
  onPress?: () => void;
  subCtaLabel?: string;
  onPressSubCta?: () => void;
  children?: ReactNode;
}

/** One step towards the first stock. */
export const GuideSection = ({
  variant = 'disabled',
  title,
  description,
  tag,
  ctaLabel = '',
  onPress,
  subCtaLabel,
  onPressSubCta,
  children,
}: GuideSectionProps) => (
  <GuideStep
    isDone={variant === 'checked'}
    color={variant === 'uncheck' ? themeColors.primary100 : undefined}
    title={title}
    tag={
      tag ? (
        <WTag
          label={tag}
          uppercase={false}
          linearColors={[themeColors.warning100]}
          style={{ alignSelf: 'flex-start' }}
        />
      ) : null
    }
    description={description}
    action={
      <>
        {subCtaLabel && onPressSubCta ? (
          <WLink label={subCtaLabel} onPress={onPressSubCta} testID="home_guide_card.st_again.touch_area" />
        ) : null}
        {onPress && variant !== 'disabled' ? (
          <WButton label={ctaLabel} onPress={onPress} testID="home_guide_card.st_step.touch_area" />
        ) : null}
      </>
    }
  >
    {children}
  </GuideStep>
);
