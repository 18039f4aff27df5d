/*
 * Draws the gradient, then the picture, then the title, so later ones cover earlier ones.
 */
import { BackgroundGradient, Banner, BannerImage, Title } from './HeroBanner.styles';

export function HeroBanner({ title }: { title: string }) {
  return (
    <Banner>
      <BackgroundGradient />
      <BannerImage />
      <Title>{title}</Title>
    </Banner>
  );
}
