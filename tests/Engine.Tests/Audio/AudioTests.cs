/*
 * Checks the bookkeeping of voices and the choice of pitches with no sound card and no mixer
 * attached. Play starts a voice and returns a handle, and the tests then move time on and ask the
 * handle whether it still runs. Clips hold steady sounds of known length, so the moment a voice
 * must end can be worked out from length and pitch. The pitch tests ask Pitches directly, without
 * starting a voice.
 */
namespace Engine.Tests;

public sealed class AudioTests : EngineTest
{
    /// <summary>
    /// Without a spread the pitch is exactly 1, so a voice lasts just as long as its clip.
    /// </summary>
    static AudioClip Clip(float seconds = 1) => new(new SteadySound(seconds)) { PitchSpread = 0 };

    /// <summary>
    /// Twice the pitch halves the length. A time scale of 0 changes nothing, since voices run on
    /// real time.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 1)]
    [InlineData(2, 1, 0.5f)]
    [InlineData(1, 0, 1)]
    public void Without_a_device_a_voice_lasts_its_real_time_and_nothing_is_rendered(float pitch, float timeScale, float seconds)
    {
        var sound = new SteadySound(1);
        Clock.Scale = timeScale;
        var voice = Audio.Play(new AudioClip(sound) { PitchSpread = 0 }, new() { Pitch = pitch, Bus = AudioBus.Music });

        // The two checks lie 0.05 seconds before and after the expected end.
        Play(seconds - 0.05f);
        Assert.True(voice.IsPlaying && AudioBus.Music.IsPlaying);
        Assert.False(AudioBus.Effects.IsPlaying);

        Play(0.1f);
        Assert.False(voice.IsPlaying || AudioBus.Music.IsPlaying);
        Assert.Null(sound.RenderedOn);
    }

    [Fact]
    public void A_scene_change_ends_all_but_the_kept_voices_and_spares_those_of_the_new_scene()
    {
        Voice arriving = default;
        // This voice starts while the new scene is being built, so the clean-up must tell it from
        // those of the old scene.
        Assets.Catalogue.AddScene("next", () => arriving = Audio.Play(Clip()));
        var left = Audio.Play(Clip(), new() { Loop = true });
        var kept = Audio.Play(Clip(), new() { Loop = true, KeepAcrossScenes = true });
        // Three times the length of the clip: what still plays does so because it loops.
        Play(3);

        var load = Scenes.LoadAsync("next");
        PlayUntil(() => load.IsDone);

        Assert.Equal((false, true, true), (left.IsPlaying, kept.IsPlaying, arriving.IsPlaying));
    }

    [Fact]
    public void The_fifth_of_a_kind_ends_the_first_whose_handle_then_touches_nothing()
    {
        var clip = Clip();
        var other = Audio.Play(Clip());
        var voices = Enumerable.Range(0, 5).Select(_ => Audio.Play(clip)).ToArray();

        // The first voice has already made way for the fifth. Its old handle must not reach
        // whatever took its place, so the volume of voices[4] stays 1.
        voices[0].Volume = 0;
        voices[0].Stop();

        Assert.Equal([false, true, true, true, true], voices.Select(voice => voice.IsPlaying));
        Assert.Equal(1, voices[4].Volume);
        Assert.True(other.IsPlaying);
    }

    [Fact]
    public void A_flood_of_effects_never_pushes_out_a_loop_or_a_warning()
    {
        var music = Audio.Play(Clip(), new() { Loop = true });
        var warning = Audio.Play(new AudioClip(new SteadySound(1)) { DucksEffectsTo = 0.5f });
        // A new clip for each play keeps the limit per clip out of it, so only the limit on all
        // voices together can end the first ones.
        var voices = Enumerable.Range(0, 200).Select(_ => Audio.Play(Clip())).ToArray();

        Assert.Equal((true, true, false, true), (music.IsPlaying, warning.IsPlaying, voices[0].IsPlaying, voices[^1].IsPlaying));
    }

    [Fact]
    public void Pitch_strays_within_its_spread_without_repeating_or_drawing_shared_random_numbers()
    {
        var (pitches, clip) = (new Pitches(), new AudioClip(new SteadySound(1)));
        Rand.Seed(5);
        // The first number after the seed. Drawing it again at the end shows that 200 pitches took
        // none from the shared sequence.
        float untouched = Rand.Value;
        Rand.Seed(5);

        float[] played = [.. Enumerable.Range(0, 200).Select(_ => pitches.Next(clip))];

        Assert.All(played, pitch => Assert.InRange(pitch, 0.96f, 1.04f));
        // Being different is not enough: neighbours must lie more than 0.015 apart.
        Assert.All(played.Zip(played.Skip(1)), pair => Assert.True(MathF.Abs(pair.First - pair.Second) > 0.015f));
        Assert.Equal(untouched, Rand.Value);
    }

    [Fact]
    public void Quick_plays_climb_the_scale_and_a_pause_starts_it_again()
    {
        // Climb counts in semitones, so 0, 12 and 24 are the ratios 1, 2 and 4.
        var (pitches, clip) = (new Pitches(), new AudioClip(new SteadySound(1)) { PitchSpread = 0, Climb = [0, 12, 24] });

        // Select is lazy: ToArray runs pause and play in turn. After the top comes a step back to
        // 2, the pause of 1 second returns to the first note, and 0.1 is short enough to climb
        // again.
        var played = new[] { 0, 0.4f, 0.4f, 0.4f, 1, 0.1f }.Select(pause =>
        {
            Play(pause);
            return pitches.Next(clip);
        });

        Assert.Equal([1f, 2, 4, 2, 1, 2], played.ToArray());
    }

    [Fact]
    public void However_long_the_plays_go_on_no_note_hammers()
    {
        var (pitches, clip) = (new Pitches(), new AudioClip(new SteadySound(1)) { PitchSpread = 0, Climb = [0, 2, 4, 7, 9, 12, 14, 16] });

        float[] played = [.. Enumerable.Range(0, 60).Select(_ => pitches.Next(clip))];

        Assert.All(played.Zip(played.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
        // Once the eight notes have been climbed, the lowest one still heard is 7 semitones, so
        // the plays keep to the upper part of the scale.
        Assert.InRange(played[8..].Min(), Notes.Ratio(7) - 0.001f, Notes.Ratio(7) + 0.001f);
    }

    /// <summary>An octave higher, a second is over in half the time.</summary>
    [Fact]
    public void What_is_tuned_follows_the_key_of_the_latest_song()
    {
        AudioClip Tuned() => new(new SteadySound(1)) { PitchSpread = 0, IsTuned = true };
        // Key 12 is an octave up: the tuned second is over after 0.5, the untuned one still runs
        // at 0.6.
        Audio.Play(new AudioClip(new SteadySound(1)) { PitchSpread = 0, Key = 12 });
        Voice[] voices = [Audio.Play(Clip()), Audio.Play(Tuned())];
        Play(0.6f);
        Assert.Equal([true, false], voices.Select(voice => voice.IsPlaying));

        Audio.Play(new AudioClip(new SteadySound(1)) { Key = 0 });
        var voice = Audio.Play(Tuned());
        Play(0.6f);
        Assert.True(voice.IsPlaying);
    }

    [Fact]
    public void A_new_engine_starts_silent_at_full_volume()
    {
        // Looping and kept across scenes, this voice would outlast anything but a new engine.
        var voice = Audio.Play(Clip(), new() { Loop = true, KeepAcrossScenes = true });
        (AudioBus.Music.Volume, AudioBus.Music.Muted) = (0.2f, true);

        Restart();

        Assert.Equal((false, 1, false), (voice.IsPlaying, AudioBus.Music.Volume, AudioBus.Music.Muted));
    }
}
