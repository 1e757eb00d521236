/*
 * Draws four beasts for the cards of the drones. CardIcons uses Hatchling and Chick as they are,
 * and hands Dragon and Falcon an art that already bears the star of an evolution, so these must
 * only add to what they get. Wings and tails come first, then the body, the head and the face,
 * each covering the joint of the one before. Pair, Eye, Face and Breath are steps of the same
 * chain.
 */
using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>The young beasts that fly with the robot, and what they grow into.</summary>
static class BeastIcons
{
    /// <summary>
    /// Down colours both fire beasts and Lime both others, so a change to either shows on a card
    /// and on its evolution.
    /// </summary>
    static readonly Swatch Down = new(0xFF8A48, 0xE8481C), Web = new(0xF0602C, 0xB42C10), Fire = new(0xFFD83C, 0xFFA01C),
        Lime = new(0xE8FF70, 0xA8DC18), Moss = new(0x8CBC1C, 0x567C08);

    /// <summary>
    /// The fire is drawn before the head, which hides its root at 33, 24. Face at 26, 17.5 puts the
    /// nostril at 38, 17.5 and draws the mouth from 41, 22.5 back to 32, 22.5.
    /// </summary>
    public static IconArt Hatchling(IconArt art) => art
        .Part("M17 35L4 28l1.5 6L3 39l5 .5L9 45l8-3z", Down, 0.5f).Part("M13 31c-3 6 0 13 8 13s11-6 9-12z", Paper)
        .Part("M12 17l-8.5-3L8 20l-5 3.5 7 3.5z", Blue, 0.5f).Part("M15 13L8 2.5 21 9z", Down, 0.5f).Breath()
        .Part("M9 21c0-8 6-13.5 13.5-13.5 5 0 8.5 2 10.5 5.5 5 1 9 3.5 9 7.5 0 5-4 7-9.5 7-2 4-5.5 6-10.5 6C14 33.5 9 28 9 21z", Paper)
        .Face(26, 17.5f);

    /// <summary>
    /// Breath takes no position, so the head has to fit the fire: the lower jaw runs from 38, 23 to
    /// 29, 25 and passes the root of the flame.
    /// </summary>
    public static IconArt Dragon(IconArt art) => art
        .Pair("M18 30L13 12 3.5 6l1 9-1 6 4 2-1.5 7 5.5-1.5L14 33z", Web)
        .Line("M13 16L6 11M14 22l-6 2M34 16l7-5M34 22l6 2", 1.4f, Blue.Bottom)
        .Part("M17 25h13q5 11-6 20-11-9-7-20z", Paper).Part("M18 12L8 3.5l15 3.5zM25 9L19 2.5l11 5z", Down, 0.5f).Breath()
        .Part("M13 17c0-6 5-10.5 11-10.5 4 0 6 1.5 8 4l7 3.5c3 2 2.5 8-1 9l-9 2c-3 3-6 4-9 3-5-1-7-6-7-11z", Paper)
        .Face(25, 14.5f);

    /// <summary>With one eye behind its sight.</summary>
    public static IconArt Chick(IconArt art) => art
        .Part("M20 14c-3-4-4-7-2-10l4 4c0-2 1-4 3-5 2 3 2 7 0 11z", Lime).Pair("M13 22L3.5 24l1.5 4-1 4.5 10 2z", Lime)
        .Part(Circle(24, 26, 15), Paper).Part("M19.5 27.5h9L24 35z", Yellow, 1).Eye(17.5f, 22.5f)
        .Part(Circle(31, 22.5f, 6.5f), Slate).Part(Circle(31, 22.5f, 3.8f), Cyan);

    /// <summary>
    /// The eyes are set singly, 4.5 to either side of the middle, because Pair would mirror the
    /// highlight too.
    /// </summary>
    public static IconArt Falcon(IconArt art) => art
        .Pair("M20 21L4 5.5 4.5 16l3 1-1.5 7 4 1-1 7 9 2z", Lime)
        .Part("M24 30l7 13-7-3-7 3z", Moss, 1).Part("M24 14c8 4 9 17 0 25-9-8-8-21 0-25z", Paper)
        .Part(Circle(24, 17, 9), Paper).Part("M20 18.5h8L24 27z", Yellow, 1).Eye(19.5f, 16).Eye(28.5f, 16);

    /// <summary>A part on the left, and its mirror image.</summary>
    static IconArt Pair(this IconArt art, string left, Swatch swatch) =>
        art.Part(left, swatch, 0.5f).Flipped().Part(left, swatch, 0.5f).Turned(0);

    /// <summary>
    /// The highlight's centre is 1.2 from that of the eye; with its radius of 1 it reaches 2.2 and
    /// stays inside the 2.8.
    /// </summary>
    static IconArt Eye(this IconArt art, float x, float y) =>
        art.Patch(Circle(x, y, 2.8f), Ink).Patch(Circle(x + 0.8f, y - 0.9f, 1), Colour.White);

    /// <summary>A dragon's in profile: its nostril and mouth lie to the right of its eye.</summary>
    static IconArt Face(this IconArt art, float x, float y) => art
        .Eye(x, y).Patch(Circle(x + 12, y, 1.1f), Ink)
        .Line(FormattableString.Invariant($"M{x + 15} {y + 5}q-5 2-9 0"), 1.3f, Ink);

    /// <summary>Fire from a mouth on the right.</summary>
    static IconArt Breath(this IconArt art) => art
        .Part("M33 24l9-1c0 5 4 7 3 13-1 6-8 9.5-13 7-5-2.5-5-8-2-12 1 2 2 2.5 3.5 2.5 1-3.5 0-6-.5-9.5z", Fire)
        .Patch("M38 31c2 2 4 4 3 7-1 3-7 3.5-7.5 0-.2-2.5 3.5-3.5 4.5-7z", Colour.Hex(0xFFF6B0));
}
