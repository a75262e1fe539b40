/** For whom a post is: 3 everyone, 2 friends, 1 friends of friends, 4 its author alone. */
export const audiences = [3, 2, 1, 4] as const;
export type Audience = (typeof audiences)[number];

export const audienceOf = (code: number | undefined) =>
  audiences.find((audience) => audience === code);

/** What a screen calls an audience, and says about it. */
export type AudienceTexts = Record<Audience, readonly [label: string, description: string]>;
