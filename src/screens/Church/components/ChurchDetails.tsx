/*
 * Turns the details of a church into up to three parts: contacts, weekly times and reviews. Each
 * part checks its own data first, so a heading never stands above nothing. The reviews appear as a
 * short preview, while the page behind the title's option gets the whole list.
 */
import { StyleSheet, Text, View } from 'react-native';

import { CommonFlatlist } from '@/components/list/CommonFlatlist';
import { Section } from '@/components/page/Section';
import { TitleWithViewMoreOption } from '@/components/page/TitleWithViewMoreOption';
import { ImageAssets, Pictures, type PictureSource } from '@/components/picture/ImageAssets';
import { Fact } from '@/components/text/Fact';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import type { PlaceDetails } from '@/core/records/places';
import { open } from '@/navigation/open';

import { ReviewCard } from './ReviewCard';

/**
 * The preview takes this many from the start of the list: of five reviews it shows four, of three
 * all three.
 */
const FIRST_REVIEWS = 4;

/** What is known about a church. Parts without information are left out. */
export function ChurchDetails({ details }: { details: PlaceDetails }) {
  const { formatted_phone_number, website, opening_hours, reviews, vicinity } = details;
  // Opening hours may be missing. An empty list stands in for them, so that the check of the
  // length below covers both cases.
  const services = opening_hours?.weekday_text ?? [];
  return (
    <>
      {(formatted_phone_number || website) && (
        <Section title="About">
          <Line picture={Pictures.phone} text={formatted_phone_number} />
          <Line picture={Pictures.website} text={website} />
        </Section>
      )}
      {services.length > 0 && (
        <Section title="Mass Timings">
          {services.map((day, index) => (
            <Line key={index} picture={ImageAssets.calender} text={day} />
          ))}
        </Section>
      )}
      {reviews.length > 0 && (
        <View style={styles.reviews}>
          <TitleWithViewMoreOption
            title="Reviews"
            titleStyle={CommonStyle.fontMedium16Grey}
            onOptionPress={() =>
              open('NearbyChurchReviewList', { reviews, locationName: vicinity })
            }
            containerStyle={styles.title}
          />
          <CommonFlatlist
            data={reviews.slice(0, FIRST_REVIEWS)}
            keyExtractor={(_review, index) => String(index)}
            renderItem={({ item }) => (
              <ReviewCard review={item} style={styles.review}>
                <Text numberOfLines={3} style={CommonStyle.fontRegular13}>
                  {item.text}
                </Text>
              </ReviewCard>
            )}
          />
        </View>
      )}
    </>
  );
}

/**
 * An empty text gives `false`, which React renders as nothing. The "About" section relies on this:
 * it appears as soon as either the phone number or the website is known, and the line of the other
 * one drops out here.
 */
const Line = ({ picture, text }: { picture: PictureSource; text: string }) =>
  text !== '' && (
    <Fact icon={picture} size={18} textStyle={CommonStyle.fontRegular13} style={styles.line}>
      {text}
    </Fact>
  );

/**
 * The width of a review card is two thirds of `width`, whatever its parent measures: 260 for 390.
 * Together with the limit of three lines, this keeps a long review from stretching its card.
 */
const styles = StyleSheet.create({
  line: { paddingVertical: moderateScale(5) },
  reviews: { paddingVertical: moderateScale(15) },
  title: { paddingHorizontal: moderateScale(15) },
  review: {
    width: width * (2 / 3),
    padding: moderateScale(12),
    borderRadius: moderateScale(10),
    backgroundColor: Colors.Light_Gray,
  },
});
