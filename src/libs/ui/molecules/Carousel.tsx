import { isValidElement, type ReactNode } from 'react';
import {
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { Image } from '../atoms/Image';
import { Text } from '../atoms/Text';
import { Center } from './Center';
import { Swiper, type SwiperProps } from './Swiper';

export interface CarouselSlide {
  image: ImageSourcePropType;
  title?: string;
  content?: string;
}

export interface CarouselProps extends Omit<SwiperProps, 'children' | 'dot' | 'activeDot'> {
  /** Slides, or the pages themselves. */
  children?: CarouselSlide[] | ReactNode;
  itemViewStyle?: StyleProp<ViewStyle>;
  itemImgStyle?: StyleProp<ImageStyle>;
  itemTitleStyle?: StyleProp<TextStyle>;
  itemContentStyle?: StyleProp<TextStyle>;
  dotStyle?: StyleProp<ViewStyle>;
  activeDotStyle?: StyleProp<ViewStyle>;
  testIDScreen?: string;
}

const areSlides = (children: CarouselProps['children']): children is CarouselSlide[] =>
  Array.isArray(children) && !children.some((child) => isValidElement(child));

const dot: ViewStyle = { width: 5, height: 5, borderRadius: 4, margin: 3 };
const active: ViewStyle = { width: 16, height: 5, borderRadius: 100, margin: 3 };

export const Carousel = ({
  children,
  itemViewStyle,
  itemImgStyle,
  itemTitleStyle,
  itemContentStyle,
  dotStyle,
  activeDotStyle,
  loop = true,
  autoplay = true,
  testIDScreen = '',
  ...others
}: CarouselProps) => {
  const drawSlide = ({ image, title, content }: CarouselSlide, index: number) => {
    const id = `${testIDScreen}.carousel_item${index}`;
    return (
      <Center key={index} flexGrow={1}>
        <Box alignItems="center" style={itemViewStyle} testID={`${id}_container.box`}>
          <Image
            source={image}
            width={250}
            height={250}
            resizeMode="contain"
            style={itemImgStyle}
            testID={`${id}_image.image`}
          />
          <Text
            bold
            size={24}
            lineHeight={32}
            textAlign="center"
            color={themeColors.text100}
            style={itemTitleStyle}
            testID={`${id}_title.text`}
          >
            {title}
          </Text>
          <Text
            textAlign="center"
            color={themeColors.text100}
            style={itemContentStyle}
            testID={`${id}_subtitle.text`}
          >
            {content}
          </Text>
        </Box>
      </Center>
    );
  };
  return (
    <Swiper
      loop={loop}
      autoplay={autoplay}
      dot={<View style={[dot, { backgroundColor: themeColors.primary20 }, dotStyle]} />}
      activeDot={<View style={[active, { backgroundColor: themeColors.primary100 }, activeDotStyle]} />}
      testID={`${testIDScreen}.carousel.swiper`}
      {...others}
    >
      {areSlides(children) ? children.map(drawSlide) : children}
    </Swiper>
  );
};
