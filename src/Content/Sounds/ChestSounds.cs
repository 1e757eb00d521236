/*
 * Registers the sounds of opening a chest, in the order they are heard: rattle, lid, cards, then
 * an omen and a turn for the card's rarity. Noises builds the effects and puts them on the
 * interface's bus, which the shorter AddSound overload would not do; Omen and Knock supply its
 * tones. The turns are small scores built by Jingle, which RewardSounds provides.
 */
using static Content.Band;
using static Content.RewardSounds;
using static Engine.Tone;

namespace Content;

/// <summary>
/// An opening: the rattle, the burst, and for each rarity an omen that rises higher and a chime that rings longer.
/// </summary>
static class ChestSounds
{
    public static void Register(Catalogue catalogue)
    {
        // Three knocks of two tones each, 0.1 s apart and rising from 170 to 250, spread into one
        // list of six.
        catalogue.AddSound("chest-rattle", () => Noises(-21,
            [.. Knock(170, after: 0), .. Knock(205, after: 0.1f), .. Knock(250, after: 0.2f)]));
        catalogue.AddSound("chest-lid", () => Noises(-18,
            Sine(160, 0.35f).To(52, 0.12f), Noise(0.02f, 0.8f).BandPass(2400), Noise(0.5f, 0.5f).BandPass(1500, 6000)));
        catalogue.AddSound("card-deal", () => Noises(-27,
            Noise(0.09f).Swell(0.03f).BandPass(1200, 4200), Sine(330, 0.05f, 0.4f).After(0.07f)));

        // Rarity raises loudness, goal and length together. A new rarity needs both an omen and a
        // turn.
        catalogue.AddSound("omen-rare", () => Omen(-27, to: 523.3f, seconds: 0.3f));
        catalogue.AddSound("omen-epic", () => Omen(-24, to: 784, seconds: 0.55f));
        catalogue.AddSound("omen-legendary", () => Omen(-21, to: 1046.5f, seconds: 0.9f));

        // The rarer the card, the louder the turn and the less music is left beside it: 1, 1, 0.6
        // and 0.3.
        catalogue.AddSound("turn-plain", () => Jingle(Quick, -25, musicLeft: 1,
            new Part(Marimba, "C5 G5 . . . . . . . . . . . . . .")));
        catalogue.AddSound("turn-rare", () => Jingle(Quick, -22, musicLeft: 1,
            new Part(Bell, "E5 G5 C6 . . . . . . . . . . . . ."),
            new Part(Marimba, "C4+G4 . . .", 0.6f)));
        catalogue.AddSound("turn-epic", () => Jingle(Quick, -19, musicLeft: 0.6f,
            new Part(Bell, "A5 C6 E6 G6 A6 . . . . . . . . . . ."),
            new Part(Keys, "F3+C4+A4+E5 - - .", 0.5f),
            new Part(Tom, "F2 . . .", 0.6f)));
        // Parts may cut a bar differently: the brass chord is the fifth of 16 signs, the bass's C2
        // and the cymbal's x the second of 4. All three fall a quarter of the way in.
        catalogue.AddSound("turn-legendary", () => Jingle(Quick, -17, musicLeft: 0.3f,
            new Part(Brass, "G4 . G4 . C5+E5+G5 - - - - - - - - - . . | ."),
            new Part(Bell, ". . . . C6 E6 G6 C7 G6 E6 G6 C7 . . . . | .", 0.55f, pan: 0.25f),
            new Part(Bass, "G2 C2 - - | .", 0.7f),
            new Part(Cymbal, ". x . . | .", 0.4f)));
    }

    /// <summary>
    /// All is derived from the pitch, so a higher knock is the same box struck harder: 170 falls to
    /// 110.5, with its noise at 1785.
    /// </summary>
    static Tone[] Knock(float pitch, float after) =>
        [Sine(pitch, 0.09f).To(0.65f * pitch, 0.05f).After(after), Noise(0.03f, 0.6f).BandPass(10.5f * pitch).After(after)];

    /// <summary>
    /// The swell peaks at 85 % of the glide: for 0.9 s that is 0.765 s, and the tones end at 1 s.
    /// </summary>
    static AudioClip Omen(float loudness, float to, float seconds) => Noises(loudness,
        Triangle(196, seconds + 0.1f).To(to, seconds).Swell(seconds * 0.85f),
        Noise(seconds + 0.1f, 0.5f).Swell(seconds * 0.85f).BandPass(800, 6 * to));

    static AudioClip Noises(float loudness, params Tone[] tones) =>
        new(new Recipe(loudness, tones)) { Bus = AudioBus.Interface, LeastPause = GameSounds.Blur };
}
