using Content;

namespace Benchmarks;

/// <summary>The drums of one song by themselves, and the fill that leads into its next section.</summary>
/// <param name="Colour">Decibels in each band of a <see cref="Spectrum"/>, beside the average of all.</param>
/// <param name="Strokes">How many takes its least varied drum is dealt in.</param>
sealed record KitSound(string Song, double[] Colour, double[] FillColour, int Strokes)
{
    /// <summary>Quieter than this beside the loudest band, nobody hears a difference.</summary>
    public const double Range = 40;

    /// <summary>In which each kit is heard.</summary>
    const int Bars = 8;

    static readonly Echo dry = new(0.1f, 0);

    public static readonly (string Name, BattleSong Song)[] Songs =
    [
        ("forest", ForestMusic.Noon), ("forest-2", ForestMusic.Dusk), ("desert", DesertMusic.Noon), ("desert-2", DesertMusic.Storm),
        ("graveyard", GraveyardMusic.Moonlit), ("graveyard-2", GraveyardMusic.Haunted), ("arctic", ArcticMusic.Snowfall),
        ("inferno", InfernoMusic.Embers), ("inferno-2", InfernoMusic.WhiteHot), ("city", CityMusic.Evening),
        ("dungeon", DungeonSong.Depths),
    ];

    public static void JudgeAll(Budgets budgets)
    {
        List<KitSound> own = [.. Songs.Select(song => Of(song.Name, song.Song, song.Song.Fray.Kit))];
        var (least, pair) = LeastDifference(own);
        double withOneKit = LeastDifference([.. Songs.Select(song => Of(song.Name, song.Song, Kits.City))]).Decibels;
        budgets.AtLeast("takes of each drum", own.Min(kit => kit.Strokes), 3, "");
        budgets.AtLeast($"kits and fills of two songs differ least between {pair} ({withOneKit:0.0} if all had one kit)", least, 6, "dB");
    }

    /// <summary>Eight bars of each song's drums.</summary>
    public static IEnumerable<(string Name, float[] Samples)> Alone() => Songs.Select(song => ($"drums/{song.Name}",
        new Passage(song.Song.Pace, Bars, song.Song.Echo,
            [.. song.Song.Fray.Kit.Beat(song.Song.Driving), .. song.Song.Fray.Kit.Drive(song.Song.Driving), song.Song.Fray.Kit.Turn]).Render()));

    static (double Decibels, string Pair) LeastDifference(List<KitSound> kits) =>
        kits.SelectMany((kit, i) => kits.Skip(i + 1).Select(other => (kit.DifferenceFrom(other), $"{kit.Song} and {other.Song}"))).Min();

    static KitSound Of(string name, BattleSong song, Kit kit)
    {
        return new(name, ColourOf([.. kit.Beat(song.Driving), .. kit.Drive(song.Driving)]), ColourOf(kit.Turn),
            new[] { kit.Low, kit.Back, kit.High, kit.Roller }.Min(TakesOf));

        double[] ColourOf(params Part[] parts) => KitSound.ColourOf(song.Pace, parts);
    }

    /// <inheritdoc cref="Colour"/>
    public static double[] ColourOf(Pace pace, params Part[] parts)
    {
        float[] heard = InOneEar(new Passage(pace, Bars, dry, parts));
        double[][] moments = [.. heard.Chunk(Tape.Stretch).Where(moment => moment.Length == Tape.Stretch).Select(moment => Spectrum.Of(moment))];
        double[] bands = [.. Enumerable.Range(0, Spectrum.Bands).Select(band => 10 * Math.Log10(moments.Average(moment => moment[band]) + 1e-15))];
        double most = bands.Max();
        return [.. bands.Select(band => Math.Max(band - most, -Range))];
    }

    /// <summary>The kit or the fill tells, whichever is the clearer.</summary>
    double DifferenceFrom(KitSound other) => Math.Max(Difference(Colour, other.Colour), Difference(FillColour, other.FillColour));

    public static double Difference(double[] colour, double[] other) => Math.Sqrt(colour.Zip(other, (a, b) => (a - b) * (a - b)).Average());

    static float[] InOneEar(Passage passage) => [.. passage.Render().Where((_, i) => i % 2 == 0)];

    /// <summary>Strikes it once a second, and counts the strokes that are no copy of an earlier one.</summary>
    static int TakesOf(Musician drummer)
    {
        const int Strikes = 8, Length = Audio.SampleRate / 50;
        const float Copy = 0.999f;
        float[] heard = InOneEar(new Passage(new Pace(60), Strikes / 4, dry, drummer.Plays("x x x x")));
        List<float[]> takes = [];
        for (int strike = 0; strike < Strikes; strike++)
        {
            var second = heard.AsSpan(strike * Audio.SampleRate, Audio.SampleRate / 2);
            int start = second.IndexOfAnyExceptInRange(-1e-5f, 1e-5f);
            float[] stroke = second.Slice(start, Length).ToArray();
            if (!takes.Exists(take => Likeness(take, stroke) > Copy)) takes.Add(stroke);
        }
        return takes.Count;
    }

    static float Likeness(float[] one, float[] other) =>
        one.Zip(other, (a, b) => a * b).Sum() / MathF.Sqrt(one.Sum(a => a * a) * other.Sum(b => b * b));
}
