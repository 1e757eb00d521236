/*
 * Renders the sounds and songs of the catalogue to samples and measures them: peak, average,
 * loudness, silence at the ends and musical key. Render mixes the layers of a section into one
 * array with the two channels interleaved, and Strength measures one note in such an array. The
 * remaining tests compare the keys and tunes of songs with one another, or record small melodies
 * to check where phrases end and how a short part repeats.
 */
using Game;

namespace Content.Tests;

public sealed class SoundTests() : EngineTest(GameContent.Catalogue())
{
    /// <summary>
    /// Semitones above the keynote.
    /// </summary>
    static readonly int[] majorScale = [0, 2, 4, 5, 7, 9, 11];

    public static TheoryData<string> Under(string folder) =>
    [
        .. from entry in GameContent.Catalogue().Entries
           where entry.Address.StartsWith($"{folder}/", StringComparison.Ordinal)
           select entry.Address,
    ];

    [Theory]
    [MemberData(nameof(Under), "sounds")]
    public void A_sound_is_audible_unclipped_and_begins_and_ends_in_silence(string address)
    {
        foreach (var take in Assets.Load<AudioClip>(address).Takes)
        {
            float[] samples = Render(take);

            // Measured on the mix of all layers, so layers that are quiet enough alone can still
            // fail together.
            Assert.InRange(samples.Max(MathF.Abs), 0.04f, 0.95f);
            Assert.Equal(0, samples.Average(), 0.002f);
            // With two channels interleaved, these four samples are the first and the last frame,
            // left and right.
            Assert.All([samples[0], samples[1], samples[^2], samples[^1]], sample => Assert.Equal(0, sample, 0.002f));
        }
    }

    /// <summary>The fourth section of a song is one of the full ones.</summary>
    [Theory]
    [MemberData(nameof(Under), "music")]
    public void Music_lasts_minutes_leaves_room_for_the_effects_and_rings_out(string address)
    {
        var clip = Assets.Load<AudioClip>(address);
        float[] samples = Render(clip.Takes[0].Next?.Next?.Next ?? clip.Takes[0]);

        if (address != "music/result") Assert.InRange(clip.Length, 120, address == "music/garage" ? 2 * 180 : 180);
        Assert.InRange(samples.Max(MathF.Abs), 0.1f, 0.7f);
        // The mean square in decibels: 0.01 gives 10 · log10(0.01) = -20, the loudest allowed.
        Assert.InRange(10 * MathF.Log10(samples.Average(sample => sample * sample)), -28, -20);
        Assert.All(samples[^2000..], sample => Assert.Equal(0, sample, 0.003f));
    }

    [Theory]
    [MemberData(nameof(Under), "music")]
    public void A_song_stands_in_the_key_that_the_effects_follow(string address)
    {
        var clip = Assets.Load<AudioClip>(address);
        float[] samples = Render(clip.Takes[0].Next!);
        // Three octaves of semitones upwards from C4, so that index modulo 12 is the pitch class,
        // with C at 0.
        double[] notes = [.. Enumerable.Range(0, 36).Select(semitone => Strength(samples, Notes.Hertz("C4") * Notes.Ratio(semitone)))];

        // Tries the twelve keys from -6 to 5 and takes the one whose major scale gathers the most
        // strength. Adding 12 keeps the remainder from going negative: in key 5, note 0 becomes (0
        // - 5 + 12) % 12 = 7, the fifth of the scale. The clip's key has to be written in the same
        // range.
        int loudest = Enumerable.Range(-6, 12).MaxBy(key => notes.Where((_, note) => majorScale.Contains((note - key + 12) % 12)).Sum());
        Assert.Equal(clip.Key, loudest);
    }

    /// <summary>Nor in a neighbouring key, which shares all notes but one. Before the first land comes the garage.</summary>
    [Fact]
    public void No_land_stays_in_the_key_of_the_garage_or_of_the_land_before_it()
    {
        string[] lands = [.. Assets.Load<LandsConfig>(GameTables.Lands).Lands.Select(land => land.LocationId).Where(GameLocations.Lands.Contains)];
        int[] keys = [.. lands.Select(land => Assets.Load<AudioClip>($"music/{land}").Key!.Value)];
        int garage = Assets.Load<AudioClip>("music/garage").Key!.Value;

        Assert.DoesNotContain(garage, keys);
        // Neighbouring keys lie a fifth apart, which is 7 semitones one way and 5 the other: from
        // C at 0, G is either 7 or -5.
        Assert.All(keys.Zip(keys.Skip(1)), pair => Assert.False(Math.Abs(pair.First - pair.Second) is 0 or 5 or 7));
    }

    /// <summary>Two lands of one kind share it, but the last boss has his own.</summary>
    [Fact]
    public void The_boss_of_each_land_has_the_song_of_its_kind()
    {
        Assert.All(GameLocations.Looks, land =>
            Assert.Equal($"music/boss-{(land.Key == "inferno-2" ? land.Key : land.Key.Split('-')[0])}", land.Value().BossMusic.Address));
        Assert.Equal("music/boss-desert", StormDesertPlace.Storm.BossMusic.Address);
    }

    [Fact]
    public void Each_song_of_a_battle_has_tunes_of_its_own()
    {
        BattleSong[] songs =
        [
            ForestMusic.Noon, DesertMusic.Noon, GraveyardMusic.Moonlit, ArcticMusic.Snowfall, InfernoMusic.Embers, CityMusic.Evening,
            ForestMusic.Dusk, DesertMusic.Storm, GraveyardMusic.Haunted, InfernoMusic.WhiteHot, DungeonSong.Depths,
            BossMusic.In(ForestMusic.Noon), BossMusic.OfTheLast,
        ];
        // Thirteen songs with four melodies make 52 tunes, compared as written text.
        string[] tunes = [.. songs.SelectMany(song => new[] { song.Verse, song.Reply, song.Chorus, song.Bridge }).Select(melody => melody.Tune)];
        Assert.Equal(tunes.Length, tunes.Distinct().Count());
    }

    [Fact]
    public void A_phrase_ends_where_the_tune_has_drawn_breath_at_the_bar_line_or_before_a_pick_up()
    {
        // At 60 beats a minute a beat lasts a second and a bar four. The rests around the first
        // bar line end a phrase at 4 s. The rest in the fourth bar does so at 15 s, where the D5
        // leads into the last bar. The half-beat rest before 12 s is too short to count.
        var tune = new Melody("C | C | C | C | C", "C5 D5 E5 . | . G5 F5 D5 | E5 . D5 - E5 - F5 . | G5 - . D5 | E5 - - .");
        var section = tune.Record(new Pace(60), new Echo(1, 0), [new Part(Band.Flute, tune.Tune)]);
        Assert.Equal([4 * Audio.SampleRate, 15 * Audio.SampleRate], section.PhraseEnds);
    }

    [Fact]
    public void A_part_of_two_bars_plays_all_through_a_phrase_of_three()
    {
        var tune = new Melody("C | C | C", "C5 - - - | D5 - - - | E5 - - -");
        float[] samples = tune.Record(new Pace(60), new Echo(1, 0), [new Musician(Band.Kick, -20).Plays("x . x . | x . . .")]).Layers[0].Render();
        // The third bar starts at 8 s and repeats the pattern's first bar, so the kick falls at 8
        // s and 10 s. The offset is doubled for the two channels, which makes the window of
        // SampleRate samples half a second long.
        Assert.All([8, 10], second => Assert.InRange(samples.AsSpan(2 * second * Audio.SampleRate, Audio.SampleRate).ToArray().Max(), 0.01f, 1));
    }

    /// <summary>How strong a note is, summed over moments so short that a tremolo doesn't matter.</summary>
    static double Strength(float[] samples, float hertz)
    {
        const int Moment = 8192;
        // Goertzel's method: a recurrence tuned to one frequency, which costs far less than a
        // whole spectrum.
        double turn = 2 * Math.Cos(Math.Tau * hertz / Audio.SampleRate), sum = 0;
        // Moves on by whole moments of 8192 frames. A shorter remainder at the end is left out.
        for (int start = 0; start + 2 * Moment <= samples.Length; start += 2 * Moment)
        {
            double last = 0, before = 0;
            // Takes every second sample, which is one of the two channels. The pair has to be
            // assigned at once, since the new value needs both old ones.
            for (int i = 0; i < Moment; i++) (last, before) = (samples[start + 2 * i] + turn * last - before, last);
            sum += Math.Sqrt(last * last + before * before - turn * last * before);
        }
        return sum;
    }

    /// <summary>All layers together.</summary>
    static float[] Render(Section section) =>
        section.Layers.Select(layer => layer.Render()).Aggregate((sum, layer) => [.. sum.Zip(layer, (a, b) => a + b)]);
}
