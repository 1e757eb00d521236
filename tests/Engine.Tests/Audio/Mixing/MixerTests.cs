/*
 * Calls the mixer by hand and reads the samples it writes. Sounds of constant value make the
 * expected level simple arithmetic: value times volumes, fades and ducking, summed over the
 * voices. Steady and Ready wait until samples are rendered, because that happens on another thread
 * and the tests run faster than real time. Listen then moves game and mixer on together, frame by
 * frame, while Pull mixes one buffer with the game standing still; both return the last left
 * sample.
 */
namespace Engine.Tests;

/// <summary>What reaches the speakers, with the test in the place of the sound card.</summary>
public sealed class MixerTests : EngineTest
{
    /// <summary>
    /// Full is the default value of SteadySound, thus one such voice at full volume.
    /// </summary>
    const float Full = 0.25f, Tolerance = 0.002f;

    readonly Mixer mixer = new();
    /// <summary>
    /// One frame at 60 a second, with left and right samples in turn.
    /// </summary>
    readonly float[] buffer = new float[2 * Audio.SampleRate / 60];

    /// <summary>
    /// Connects Audio to this mixer; without it, plays would never reach the buffer.
    /// </summary>
    public MixerTests() => Audio.Reset(mixer);

    /// <summary>
    /// The last pair is read, so that a glide within the buffer is over by then.
    /// </summary>
    float Left => buffer[^2];
    float Right => buffer[^1];

    [Fact]
    public void Samples_are_rendered_on_another_thread_and_a_loop_waits_for_them()
    {
        var sound = new SteadySound(0.1f);
        var clip = new AudioClip(sound);
        Audio.Play(clip, new() { Loop = true });
        // The voice was started before its samples were sure to exist. A loop must not lose its
        // turn by that, and is heard once they arrive.
        Ready(clip);

        Assert.Equal(Full, Listen(1), Tolerance);
        Assert.NotSame(Thread.CurrentThread, sound.RenderedOn);
    }

    [Fact]
    public void Volume_and_mute_are_independent_and_need_no_frame()
    {
        var voice = Audio.Play(Steady());
        AudioBus.Effects.Muted = true;
        AudioBus.Effects.Volume = 0.5f;
        // No Step comes between setting and hearing: Mix itself picks up the new values.
        Assert.Equal(0, Pull());

        AudioBus.Effects.Muted = false;
        // The volume set while muted was kept and shows now.
        Assert.Equal(Full / 2, Pull(), Tolerance);

        voice.Volume = 0.5f;
        Assert.Equal(Full / 4, Pull(), Tolerance);
    }

    [Fact]
    public void Stopping_glides_to_silence_without_a_click()
    {
        var voice = Audio.Play(Steady());
        Pull();
        voice.Stop();

        // The last sample is silent while the first is still near Full, so the whole glide fits
        // into one buffer.
        Assert.Equal(0, Pull());
        Assert.Equal(Full, buffer[0], 0.01f);
        // Skipping 2 pairs a sample with the next one of the same ear. No step may exceed 0.01,
        // which spreads the fall from 0.25 over 25 steps or more.
        Assert.All(buffer.Zip(buffer.Skip(2)), pair => Assert.Equal(pair.First, pair.Second, 0.01f));
    }

    [Fact]
    public void Speakers_that_come_back_go_on_with_the_music_but_not_with_what_was_over_meanwhile()
    {
        Audio.Play(Steady(), new() { Loop = true });
        for (int i = 0; i < 5; i++) Audio.Play(Steady());
        // Six voices were due. Had the five that play once stayed, the level would be far above
        // Full.
        mixer.SkipMissed();
        Assert.Equal(Full, Pull(), Tolerance);
    }

    [Fact]
    public void A_long_frame_does_not_cut_a_sound_short()
    {
        var voice = Audio.Play(Steady(seconds: 0.08f));
        // The frame outlasts the sound before the mixer was asked for anything. The handle says it
        // is over, yet its samples must still be heard.
        Step(seconds: 0.1f);

        Assert.False(voice.IsPlaying);
        Assert.Equal(Full, Pull(), Tolerance);
    }

    [Fact]
    public void Sound_keeps_its_place_while_the_app_is_paused()
    {
        Audio.Play(Steady(seconds: 0.5f));
        Listen(0.1f);
        App.SetFocus(false);
        Assert.Equal(0, Listen(0.1f));
        // Far longer than the sound, which would be over if its place moved on during the pause.
        Listen(2);

        App.SetFocus(true);
        // 0.1 seconds were heard before and 0.3 now, which leaves 0.1 of the 0.5. The next 0.2
        // seconds run past the end.
        Assert.Equal(Full, Listen(0.3f), Tolerance);
        Assert.Equal(0, Listen(0.2f));
    }

    [Fact]
    public void Positioned_sound_pans_fades_and_needs_a_listener()
    {
        var ears = Objects.New("Ears").Add<AudioListener>();
        Audio.Play(Steady(), new() { Position = new Vector3(10, 0, 0) });
        Listen(0.1f);
        // The sound lies 10 to the right: that ear is clearly louder, but the other is not cut
        // off.
        Assert.True(Right > 1.5f * Left && Left > 0);

        // Now the listener is straight above the sound: nothing is left to pan, and a distance of
        // 50 halves the level.
        ears.Transform.Position = new Vector3(10, 50, 0);
        Assert.Equal(Full / 2, Listen(0.1f), Tolerance);
        Assert.Equal(Left, Right);

        ears.Enabled = false;
        Assert.Equal(0, Listen(0.1f));
    }

    [Fact]
    public void Layers_come_and_go_in_full_and_only_where_a_phrase_ends()
    {
        ISound[] layers = [new SteadySound(4, 0.1f), new SteadySound(4, 0.2f), new SteadySound(4, 0.05f)];
        // The section lasts 4 seconds and may also change its layers at 2, so there is a boundary
        // every 2 seconds.
        var section = new Section(4 * Audio.SampleRate, layers) { PhraseEnds = [2 * Audio.SampleRate] };
        var clip = Ready(new AudioClip([section]) { PitchSpread = 0 });
        var voice = Audio.Play(clip, new() { Loop = true, Intensity = 0 });

        // Intensity 0 plays the first layer, 0.5 adds the second (0.1 + 0.2 = 0.3) and 1 adds the
        // third (0.35). A layer is never heard in part.
        foreach (var (intensity, before, after) in new[] { (0.5f, 0.1f, 0.3f), (1, 0.3f, 0.35f), (0.5f, 0.35f, 0.3f), (0, 0.3f, 0.1f) })
        {
            voice.Intensity = intensity;
            // A round takes 1.8 + 0.2 = 2 seconds. The old level must hold until shortly before
            // the boundary, and the new one must be reached right at it.
            Assert.Equal(before, Listen(1.8f), Tolerance);
            Assert.Equal(after, Listen(0.2f), Tolerance);
        }
    }

    [Fact]
    public void Music_fades_in_ducks_and_fades_out()
    {
        var theme = Ready(new AudioClip(new SteadySound(1)) { Bus = AudioBus.Music, FadeIn = 1, FadeOut = 1 });
        var music = Audio.Play(theme, new() { Loop = true });
        Assert.Equal(Full / 2, Listen(0.5f), Tolerance);

        // The ducking clip is itself silent, so the level is that of the music alone. It lasts 2
        // seconds; 2.8 seconds after its start the music is back at Full.
        Audio.Play(Ready(new AudioClip(new SteadySound(2, value: 0)) { DucksMusicTo = 0.2f }));
        Assert.Equal(Full * 0.2f, Listen(0.8f), Tolerance);
        Assert.Equal(Full, Listen(2), Tolerance);

        music.Stop();
        // The bus counts as silent from the moment of stopping, although the fade of one second is
        // still heard.
        Assert.False(AudioBus.Music.IsPlaying);
        Assert.Equal(Full / 2, Listen(0.5f), Tolerance);
        Assert.Equal(0, Listen(0.6f));
    }

    [Fact]
    public void Other_effects_give_way_to_a_warning_which_keeps_its_own_volume()
    {
        Audio.Play(Steady(seconds: 3));
        Audio.Play(Ready(new AudioClip(new SteadySound(0.5f, value: 0.1f)) { DucksEffectsTo = 0.2f }));

        // The effect falls to a fifth, 0.05, and the warning adds its whole 0.1.
        Assert.Equal(Full * 0.2f + 0.1f, Listen(0.1f), Tolerance);
        Assert.Equal(Full, Listen(1.5f), Tolerance);
    }

    [Fact]
    public void Of_two_warnings_the_lesser_gives_way()
    {
        Audio.Play(Ready(new AudioClip(new SteadySound(3)) { PitchSpread = 0, DucksEffectsTo = 0.8f }));
        // Alone, a warning is not lowered by its own ducking.
        Assert.Equal(Full, Listen(0.1f), Tolerance);

        Audio.Play(Ready(new AudioClip(new SteadySound(0.5f, value: 0.1f)) { DucksEffectsTo = 0.4f }));
        // The smaller number is the stronger warning. The first voice falls to 0.4 / 0.8 = 0.5 of
        // its level, not to 0.4.
        Assert.Equal(Full / 2 + 0.1f, Listen(0.1f), Tolerance);
    }

    [Fact]
    public void A_song_is_turned_up_where_it_is_softer_than_its_least_level()
    {
        const float Least = 0.02f;
        var soft = new Recipe(loudness: -40, Tone.Sine(1000, 0.1f).Swell(0.01f, 5));
        Audio.Play(Ready(new AudioClip(soft) { Bus = AudioBus.Music, PitchSpread = 0, LeastLevel = Least }));
        Listen(4);
        // The level is a mean over the wave, and the peak of a sine is √2 times that: about 0.028.
        // Max is read because the last sample may lie anywhere on the wave.
        Assert.Equal(Least * MathF.Sqrt(2), buffer.Max(), Tolerance);

        AudioBus.Music.Volume = 0.5f;
        Listen(0.1f);
        // Half of the former peak: the lift must not make up for a volume that was turned down.
        Assert.Equal(Least / MathF.Sqrt(2), buffer.Max(), Tolerance);
    }

    [Fact]
    public void A_song_swells_and_the_effects_with_it_also_while_it_is_muted_but_for_steady_ones()
    {
        const float Tune = 0.1f;
        // The second layer is silent, so a higher intensity changes the swell and adds no sound of
        // its own.
        var song = Ready(new AudioClip(new SteadySound(1, Tune), new SteadySound(1, 0)) { Bus = AudioBus.Music, Swell = (0.4f, 1.2f) });
        var music = Audio.Play(song, new() { Loop = true, Intensity = 0 });
        var effect = Audio.Play(Steady(), new() { Loop = true });
        // Intensity 0 gives the factor 0.4 to song and effect alike: 0.4 * 0.35 = 0.14.
        Assert.Equal(0.4f * (Tune + Full), Listen(0.5f), Tolerance);

        AudioBus.Music.Muted = true;
        // The song is silent but its swell still holds the effect down to 0.1.
        Assert.Equal(0.4f * Full, Listen(0.5f), Tolerance);

        AudioBus.Music.Muted = false;
        music.Intensity = 1;
        Assert.Equal(1.2f * (Tune + Full), Listen(4), Tolerance);

        effect.Stop();
        Audio.Play(Ready(new AudioClip(new SteadySound(1)) { PitchSpread = 0, IsSteady = true }), new() { Loop = true });
        // Only the song is multiplied here: 0.12 + 0.25 = 0.37.
        Assert.Equal(1.2f * Tune + Full, Listen(0.5f), Tolerance);

        music.Stop();
        Assert.Equal(Full, Listen(0.5f), Tolerance);
    }

    [Fact]
    public void Plays_of_a_kind_never_fall_together_and_each_further_one_is_quieter()
    {
        var clip = Ready(new AudioClip(new SteadySound(1)) { LeastPause = 0.05f });
        for (int i = 0; i < 3; i++) Audio.Play(clip);
        // Three plays at the same instant sound like one.
        Assert.Equal(Full, Listen(0.1f), Tolerance);

        Audio.Play(clip);
        // More than the least pause of 0.05 has passed, so this play is heard, at between half and
        // four fifths of Full.
        Assert.InRange(Listen(0.1f), 1.5f * Full, 1.8f * Full);
    }

    [Fact]
    public void A_song_is_rendered_section_by_section_rings_across_its_bar_lines_and_starts_over()
    {
        Section[] sections = [Second(0.1f, ringsFor: 0.3f), Second(0.2f), Second(0.4f)];
        Audio.Play(Ready(new AudioClip(sections) { PitchSpread = 0 }), new() { Loop = true });
        // Times from the start: 0.8 now, then 1.2, 1.8, 2.8, 3.1 and 3.8. Sections begin at 0, 1
        // and 2, and the first comes again at 3.
        Assert.Equal(0.1f, Listen(0.8f), Tolerance);
        Await(sections[1]);
        // Only the next section is rendered ahead, not the one after it.
        Assert.Null(sections[2].Samples);

        // At 1.2 the first section still rings, until 1.3, over the second.
        Assert.Equal(0.1f + 0.2f, Listen(0.4f), Tolerance);
        Assert.Equal(0.2f, Listen(0.6f), Tolerance);
        Await(sections[2]);
        Assert.Equal(0.4f, Listen(1), Tolerance);
        // Samples are given up after use, so the first section has to be rendered anew for the
        // second round.
        Await(sections[0]);
        Assert.Equal(0.1f, Listen(0.3f), Tolerance);
        // Even the section now heard holds none, so a later Await can only succeed through a fresh
        // rendering.
        Assert.All(sections, section => Assert.Null(section.Samples));

        Listen(0.7f);
        Await(sections[1]);
    }

    [Fact]
    public void Plays_of_a_song_begin_with_its_openings_in_turn_and_still_come_round_to_the_first_bars()
    {
        Section[] sections = [Second(0.1f), Second(0.2f), Second(0.4f)];
        // Openings are indices of sections: plays start with section 0, then 2, then 0 again.
        var song = new AudioClip(sections) { PitchSpread = 0, Openings = [0, 2] };

        Assert.Equal(0.1f, Begin(), Tolerance);
        Assert.Equal(0.4f, Begin(), Tolerance);
        Await(sections[0]);
        // From 0.5 seconds into the last section, one second leads to the middle of the first.
        Assert.Equal(0.1f, Listen(1), Tolerance);
        Assert.Equal(0.1f, Begin(), Tolerance);

        // Ends the former play and gives it time to glide out, so that the level returned, in the
        // middle of the opening section, is the new play's alone.
        float Begin()
        {
            AudioBus.Effects.StopAll();
            Listen(0.1f);
            Audio.Play(Ready(song), new() { Loop = true });
            return Listen(0.5f);
        }
    }

    [Fact]
    public void A_section_that_is_not_ready_in_time_makes_no_gap()
    {
        Section[] sections = [Second(0.1f), Second(0.2f)];
        // As if another thread were still at it.
        sections[1].Claim();
        Audio.Play(Ready(new AudioClip(sections) { PitchSpread = 0 }), new() { Loop = true });

        // At 1.5 the second section would give 0.2 and a gap 0. The level of 0.1 shows that ready
        // samples filled its place.
        Assert.Equal(0.1f, Listen(1.5f), Tolerance);
    }

    [Fact]
    public void No_take_follows_itself()
    {
        // With no pitch spread, the same take gives the same samples. The last sample of the first
        // buffer can therefore stand for the take.
        var clip = Ready(new AudioClip(new Recipe(-20, Tone.Noise(0.02f), Tone.Sine(500, 0.05f)), takes: 4) { PitchSpread = 0 });
        var heard = new List<float>();
        for (int play = 0; play < 30; play++)
        {
            Audio.Play(clip);
            heard.Add(Pull());
            // Lets the play die away, so that it does not mix into the next value.
            Listen(0.2f);
        }

        Assert.Equal(4, heard.Distinct().Count());
        Assert.All(heard.Zip(heard.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
    }

    [Fact]
    public void A_massacre_is_thinned_out_and_softened_and_calm_comes_back()
    {
        AudioClip[] deaths =
            [.. Enumerable.Range(0, 6).Select(_ => Ready(new AudioClip(new SteadySound(0.04f)) { IsOfCrowd = true, LeastPause = 0.06f }))];
        var (plays, loudest) = (0, 0f);
        for (int frame = 0; frame < 180; frame++)
        {
            // A play that was thinned out returns a voice that is not playing.
            int begun = deaths.Count(death => Audio.Play(death).IsPlaying);
            float level = Listen(FrameTime);
            // The first 60 frames let the thinning settle. The 120 after them ask for 6 plays
            // each, 720 in all, of which 20 to 60 may begin.
            if (frame >= 60) (plays, loudest) = (plays + begun, MathF.Max(loudest, level));
        }
        Assert.InRange(plays, 20, 60);
        Assert.InRange(loudest, Full / 3, 2 * Full);

        Listen(2);
        Audio.Play(deaths[0]);
        // After two quiet seconds a single play is back at its full level.
        Assert.Equal(Full, Pull(), Tolerance);
    }

    [Fact]
    public void A_din_is_limited_and_makes_no_garbage()
    {
        AudioClip[] clips = [.. Enumerable.Range(0, 20).Select(_ => Ready(new AudioClip(new SteadySound(1, 0.9f))))];
        // A first run, so that what is set up only once does not count as garbage in the measured
        // one.
        Din();
        Assert.Equal(0, Garbage.Of(Din));
        // One voice gives 0.9 * 0.8 = 0.72, so two would already pass 1 without the limiter.
        Assert.InRange(buffer.Max(), 0.9f, 0.99f);

        void Din()
        {
            for (int i = 0; i < 200; i++)
            {
                Audio.Play(clips[i % clips.Length], new() { Volume = 0.8f });
                if (i % 10 == 0) Listen(FrameTime);
            }
        }
    }

    /// <summary>
    /// The section counts as one second even if its sound is longer; the rest rings into the
    /// section that follows.
    /// </summary>
    static Section Second(float value, float ringsFor = 0) => new(Audio.SampleRate, new SteadySound(1 + ringsFor, value));

    /// <summary>
    /// Samples are set by another thread. The long limit only keeps a failure from hanging the
    /// test.
    /// </summary>
    static void Await(Section section) => Assert.True(SpinWait.SpinUntil(() => section.Samples is not null, TimeSpan.FromSeconds(30)));

    AudioClip Steady(float seconds = 2) => Ready(new AudioClip(new SteadySound(seconds)) { PitchSpread = 0 });

    /// <summary>
    /// Asks for the samples and blocks until all takes have them. Returns the clip, so it can wrap
    /// an argument of Play.
    /// </summary>
    AudioClip Ready(AudioClip clip)
    {
        mixer.Prepare(clip);
        foreach (var take in clip.Takes) Await(take);
        return clip;
    }

    float Pull()
    {
        mixer.Mix(buffer);
        return Left;
    }

    float Listen(float seconds)
    {
        for (int frames = Maths.RoundToInt(seconds / FrameTime); frames > 0; frames--)
        {
            // The frame comes first, so that the mixer hears what the game changed in it.
            Step();
            Pull();
        }
        return Left;
    }
}
