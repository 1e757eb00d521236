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
        float[] samples = new Score(60, -20, new Part(new Instrument(new Tone(wave, 1, 0.01f, 1).Sustained()), $"{note} . . .")).Render();

        int loudest = Enumerable.Range(-20, 41).MaxBy(cents => Strength(samples, hertz * Notes.Ratio(cents * 3 / 100f)));

        Assert.InRange(loudest, -1, 1);
    }

    [Theory]
    [InlineData(Wave.Saw)]
    [InlineData(Wave.Square)]
    public void High_notes_do_not_fold_back_as_false_ones(Wave wave)
    {
        const float Note = 2500, Folded = Audio.SampleRate - 17 * Note;
        float[] samples = new Recipe(-20, new Tone(wave, Note, 0.5f, 1)).Render();

        Assert.True(Strength(samples, Folded) < Strength(samples, Note) / 1000);
    }

    [Fact]
    public void Steps_share_their_bar_holds_cross_bar_lines_and_short_parts_repeat()
    {
        var score = new Score(240, -20, new Part(organ, "A4 . . C5+E5 | - ."), new Part(organ, ". A5 . ."));
        float[] samples = score.Render();

        string Heard(int beat) => string.Join('+', new[] { "A4", "C5", "E5", "A5" }
            .Where(note => Strength(samples.AsSpan(beat * Audio.SampleRate / 4 * 2, Audio.SampleRate / 4), Notes.Hertz(note)) > 0.02f));

        Assert.Equal(["A4", "A5", "", "C5+E5", "C5+E5", "C5+E5+A5"], Enumerable.Range(0, 6).Select(Heard));
        Assert.Equal(1.51f, new AudioClip(score).Length, 0.001f);
    }

    [Fact]
    public void A_loop_ends_on_its_bar_line_and_rings_on_into_its_start()
    {
        var part = new Part(new Instrument(Tone.Sine(1, 1)), ". . . A3");
        float[] samples = new Score(240, -20, part) { Loops = true, Echo = new(0.5f, 0.3f) }.Render();

        Assert.Equal(2 * Audio.SampleRate, samples.Length);
        Assert.True(Strength(samples.AsSpan(0, 4000), 220) > 0.02f);
        Assert.Equal(2 * samples[^2] - samples[^4], samples[0], 0.0005f);
    }

    [Fact]
    public void Loudness_is_as_asked_whatever_the_levels_but_never_clips()
    {
        static float Peak(float loudness, float level) => new Recipe(loudness, Tone.Sine(1000, 0.1f, level).Swell(0.01f, 1)).Render().Max();

        Assert.Equal(0.1f * MathF.Sqrt(2), Peak(-20, 0.01f), 0.005f);
        Assert.Equal(0.1f * MathF.Sqrt(2), Peak(-20, 50), 0.005f);
        Assert.InRange(Peak(0, 1), 0.8f, 0.95f);
    }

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
        var sum = Complex.Zero;
        for (int i = 0; i < samples.Length / 2; i++)
            sum += Complex.FromPolarCoordinates(samples[2 * i], Math.Tau * hertz * i / Audio.SampleRate);
        return 4 * sum.Magnitude / samples.Length;
    }
}
