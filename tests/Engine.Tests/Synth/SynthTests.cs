/*
 * Renders scores, recipes and passages to samples and measures what can be heard in them, or
 * compares the notes that parts and harmonies yield. The samples hold the two ears in turn, so
 * frame i of the left ear is at index 2 * i, and offsets in time are doubled wherever a test cuts
 * out a stretch. Most measurements go through Strength, which gives the amplitude of one
 * frequency. Notation and accompaniment are checked as text or as note values, without rendering.
 */
namespace Engine.Tests;

public sealed class SynthTests : EngineTest
{
    static readonly Instrument organ = new(Tone.Sine(1, 0.01f).Sustained());

    [Theory]
    [InlineData(Wave.Sine, "A4", 440)]
    [InlineData(Wave.Triangle, "C4", 261.63f)]
    [InlineData(Wave.Saw, "F#3", 185)]
    [InlineData(Wave.Square, "Bb2", 116.54f)]
    [InlineData(Wave.Pluck, "E6", 1318.5f)]
    public void Every_wave_is_in_tune(Wave wave, string note, float hertz)
    {
        // One sounding step and three rests, so that the note makes up the start of the render and
        // nothing else sounds with it.
        float[] samples = new Score(60, -20, new Part(new Instrument(new Tone(wave, 1, 0.01f, 1).Sustained()), $"{note} . . .")).Render();

        // Tries 41 pitches around the right one, 3 hundredths of a semitone apart, from -60 to
        // +60. An index within -1 to 1 therefore means at most 3 hundredths off.
        int loudest = Enumerable.Range(-20, 41).MaxBy(cents => Strength(samples, hertz * Notes.Ratio(cents * 3 / 100f)));

        Assert.InRange(loudest, -1, 1);
    }

    [Theory]
    [InlineData(Wave.Saw)]
    [InlineData(Wave.Square)]
    public void High_notes_do_not_fold_back_as_false_ones(Wave wave)
    {
        // The 17th harmonic, 42500 Hz, lies above half the sample rate and would be mirrored to
        // the rate less 42500. An odd harmonic is needed because a square wave has no even ones.
        const float Note = 2500, Folded = Audio.SampleRate - 17 * Note;
        float[] samples = new Recipe(-20, new Tone(wave, Note, 0.5f, 1)).Render();

        Assert.True(Strength(samples, Folded) < Strength(samples, Note) / 1000);
    }

    [Fact]
    public void Steps_share_their_bar_holds_cross_bar_lines_and_short_parts_repeat_while_they_are_heard()
    {
        // At 240 beats a minute a beat lasts a quarter second. The second bar of the first part
        // has two steps of two beats each, so the held chord sounds through beats 4 and 5 and the
        // rest begins at beat 6. The one-bar second part comes again at beat 5, and the third is
        // kept out of the first bar.
        var score = new Score(240, -20, new Part(organ, "A4 . . C5+E5 | - ."), new Part(organ, ". A5 . ."), new Part(organ, ". . G5 .").During(1..));
        float[] samples = score.Render();

        // Looks at the first half of a beat: a quarter of the sample rate counts both ears, which
        // makes an eighth of a second.
        string Heard(int beat) => string.Join('+', new[] { "A4", "C5", "E5", "A5", "G5" }
            .Where(note => Strength(samples.AsSpan(beat * Audio.SampleRate / 4 * 2, Audio.SampleRate / 4), Notes.Hertz(note)) > 0.02f));

        Assert.Equal(["A4", "A5", "", "C5+E5", "C5+E5", "C5+E5+A5", "G5"], Enumerable.Range(0, 7).Select(Heard));
        // The last note ends after seven beats, at 1.75 s; the rest is the short tail of the
        // organ.
        Assert.Equal(1.76f, new AudioClip(score).Length, 0.001f);
    }

    [Fact]
    public void Another_key_raises_all_notes_and_no_drum()
    {
        var raised = new Part(organ, "A4 x C5+E5 .").Raised(2);

        // Whole hertz are compared, as raised and written notes may differ in their last digits.
        Assert.Equal(new Part(organ, "B4 x D5+F#5 .").Played.Select(note => MathF.Round(note.Hertz)), raised.Played.Select(note => MathF.Round(note.Hertz)));
    }

    /// <summary>A short rest is no breath, and belongs to the phrase.</summary>
    [Fact]
    public void A_sung_phrase_swells_to_its_top_and_dies_away()
    {
        // Notes 0 to 4 form the first phrase with its top at 3, the C6; notes 5 and 6 form the
        // second. Both phrases must begin equally soft and reach the same top level.
        float[] levels = [.. new Part(organ, "C5 . E5 - G5 - C6 A5 | . . D5 - - - E5 -").Sung().Played.Select(note => note.Level)];

        Assert.Equal([0, 1, 2, 3], Enumerable.Range(0, 4).OrderBy(note => levels[note]));
        Assert.True(levels[4] < levels[3]);
        Assert.Equal((levels[0], levels[3]), (levels[5], levels[6]));
    }

    /// <summary>
    /// Digits count the notes of the chord upwards from the lowest allowed one: over F from C3, 1+3
    /// gives C3+A3. A chord of four notes played whole leaves out its root, as G7 gives B3+D4+F4.
    /// The two bars of the last figure start over in the third bar.
    /// </summary>
    [Theory]
    [InlineData("C | Am", "1 2 3 4", "G3", "G3 C4 E4 G4 | A3 C4 E4 A4")]
    [InlineData("G/B | Bb", "b f t B", "B1", "B1 D2 B1 B2 | A#2 F3 D3 A#3")]
    [InlineData("Gsus G7", "c - - -", "G3", "G3+C4+D4 - B3+D4+F4 -")]
    [InlineData("Cmaj7", "c", "G3", "G3+B3+E4")]
    [InlineData("Dm | F | C", "b . | . - 1+3 -", "C3", "D3 . | . - C3+A3 - | C3 .")]
    public void A_figure_follows_the_chords(string chords, string figure, string lowest, string played) =>
        Assert.Equal(played, new Harmony(chords).Accompany(figure, lowest));

    /// <summary>
    /// Under D5 in C the nearest chord note, C5, is only two semitones away, so the voice takes G4.
    /// </summary>
    [Fact]
    public void A_second_voice_keeps_to_the_chord_at_least_a_third_below() =>
        Assert.Equal("C5 G4 - . | B4 D5", new Harmony("C | G").Under("E5 D5 - . | D5 G5"));

    [Fact]
    public void A_part_of_a_passage_is_as_loud_as_asked_whatever_its_instrument()
    {
        // The level asked for is an effective value, so a sine must peak at √2 times 0.1, about
        // 0.141, though the tone levels differ 250-fold.
        static double Heard(float toneLevel)
        {
            var part = new Part(new Instrument(Tone.Sine(1, 0.01f, toneLevel).Sustained()), "A5", level: 0.1f);
            return Strength(new Passage(new Pace(240), 1, new Echo(0.1f, 0), part).Render().AsSpan(0, Audio.SampleRate), 880);
        }

        Assert.Equal(0.1 * Math.Sqrt(2), Heard(0.02f), 0.005);
        Assert.Equal(0.1 * Math.Sqrt(2), Heard(5), 0.005);
    }

    /// <summary>The same recording stroke upon stroke would sound like a machine.</summary>
    [Fact]
    public void A_drum_is_dealt_in_three_takes_in_turn()
    {
        var drum = new Instrument(Tone.Noise(0.1f));
        float[] samples = new Score(60, -20, new Part(drum, "x x x x | x x x x")).Render();

        // With three takes, stroke 3 repeats stroke 0, while neighbours are unrelated noise.
        var strokes = Enumerable.Range(0, 8).Select(Stroke).ToList();
        Assert.All(Enumerable.Range(3, 5), i => Assert.InRange(Likeness(strokes[i], strokes[i - 3]), 0.99f, 1.01f));
        Assert.All(Enumerable.Range(1, 7), i => Assert.InRange(Likeness(strokes[i], strokes[i - 1]), -0.5f, 0.5f));

        // The left ear from the first sound on: no stroke comes quite on the second.
        float[] Stroke(int second) => [.. samples.Where((_, i) => i % 2 == 0).Skip(second * Audio.SampleRate)
            .SkipWhile(sample => MathF.Abs(sample) < 1e-4f).Take(1000)];

        // Dividing by the energy of both makes this 1 for the same shape at any loudness and about
        // 0 for unrelated noise.
        static float Likeness(float[] one, float[] other) =>
            one.Zip(other, (a, b) => a * b).Sum() / MathF.Sqrt(one.Sum(a => a * a) * other.Sum(b => b * b));
    }

    [Fact]
    public void Loudness_is_as_asked_whatever_the_levels_but_never_clips()
    {
        static float Peak(float loudness, float level) => new Recipe(loudness, Tone.Sine(1000, 0.1f, level).Swell(0.01f, 1)).Render().Max();

        // -20 dB is an effective value of 0.1, which for a sine is a peak of 0.141. At 0 dB the
        // peak would be 1.41, so there it must be held below 1.
        Assert.Equal(0.1f * MathF.Sqrt(2), Peak(-20, 0.01f), 0.005f);
        Assert.Equal(0.1f * MathF.Sqrt(2), Peak(-20, 50), 0.005f);
        Assert.InRange(Peak(0, 1), 0.8f, 0.95f);
    }

    /// <summary>
    /// In turn: an unknown note, a plus with nothing after it, a part of rests and holds alone, and
    /// two bars that do not go evenly into three.
    /// </summary>
    [Theory]
    [InlineData("C4 H4", "\"H4\"")]
    [InlineData("C4+ D4", "Note \"\"")]
    [InlineData(". -", "at least one note")]
    [InlineData("C4 | C4", "2 bars")]
    public void A_wrong_score_says_what_is_wrong(string bars, string complaint) =>
        Assert.Contains(complaint, Assert.Throws<ContentException>(
            () => new Score(120, -20, new Part(organ, "C4 | C4 | C4"), new Part(organ, bars))).Message);

    /// <summary>The amplitude of one frequency in the left ear.</summary>
    static double Strength(ReadOnlySpan<float> samples, float hertz)
    {
        // Turns each left sample by the phase of the frequency and adds them up. A sine of
        // amplitude a over n frames sums to a * n / 2, and n is half the length, hence the factor
        // 4.
        var sum = Complex.Zero;
        for (int i = 0; i < samples.Length / 2; i++)
            sum += Complex.FromPolarCoordinates(samples[2 * i], Math.Tau * hertz * i / Audio.SampleRate);
        return 4 * sum.Magnitude / samples.Length;
    }
}
