namespace Benchmarks;

/// <summary>How one kind of sound fared in a battle.</summary>
/// <param name="Clearance">Decibels above all else together, in the band where that is most; half of its plays had more.</param>
/// <param name="Hertz">That band, for a play at its usual pitch.</param>
/// <param name="Growth">Decibels by which it is louder in a crowd than beside few enemies.</param>
/// <param name="LongestRun">How often the same note came in a row.</param>
sealed record SoundFigures(string Address, int Plays, double Clearance, double Hertz, double Growth, int LongestRun, bool IsWarning)
{
    /// <summary>A band counts as the sound's own if it holds this share of its loudest band's energy: the ear knows nothing by a whisper.</summary>
    public const double Voice = 0.03;

    /// <summary>Energy below which nobody hears it, as while its bus is muted.</summary>
    const double Inaudible = 1e-10;

    /// <summary>Plays this many frames apart are no longer one run, and pitches this near are one note.</summary>
    const int Pause = 60;
    const float SameNote = 0.01f;

    /// <summary>None if it was never audible.</summary>
    public static SoundFigures? Of(string address, List<Strike> strikes)
    {
        var heard = strikes.Where(strike => strike.Moments[0].Own.Sum() + strike.Moments[^1].Own.Sum() > Inaudible).ToList();
        if (heard.Count == 0) return null;
        double[] spectrum = [.. Enumerable.Range(0, Spectrum.Bands)
            .Select(band => heard.Average(strike => strike.Moments.Max(moment => Own(strike, moment, band))))];
        var (clearance, best) = Enumerable.Range(0, Spectrum.Bands).Where(band => spectrum[band] >= Voice * spectrum.Max())
            .Select(band => (LandReport.Median(heard.Select(strike => Clear(strike, band))), band)).Max();
        return new(address, strikes.Count, clearance, Spectrum.Hertz(best), GrowthOf(heard), Run(strikes), strikes[0].IsWarning);
    }

    /// <summary>Compares the tenth of its plays that had the most enemies with the tenth that had the fewest.</summary>
    static double GrowthOf(List<Strike> heard)
    {
        List<Strike> counted = [.. heard.Where(strike => strike.Crowd is not null).OrderBy(strike => strike.Crowd)];
        int tenth = counted.Count / 10;
        return tenth == 0 ? 0 : LevelOf(counted.TakeLast(tenth)) - LevelOf(counted.Take(tenth));
    }

    static float LevelOf(IEnumerable<Strike> strikes) =>
        LandReport.Median(strikes.Select(strike => (float)(10 * Math.Log10(strike.Moments[0].Own.Sum() + Inaudible))));

    static float Clear(Strike strike, int band) => (float)strike.Moments.Max(moment =>
        10 * Math.Log10((Own(strike, moment, band) + Inaudible / 100) / (At(moment.Others, strike, band) + Inaudible / 100)));

    static double Own(Strike strike, (double[] Own, double[] Others) moment, int band) => At(moment.Own, strike, band);

    /// <summary>A note that was played higher has its bands higher too.</summary>
    static double At(double[] bands, Strike strike, int band) =>
        bands.ElementAtOrDefault(band + (int)Math.Round(Spectrum.BandsInOctave * Math.Log2(strike.Pitch)));

    static int Run(List<Strike> strikes)
    {
        int run = 1, longest = 1;
        foreach (var (earlier, later) in strikes.Zip(strikes.Skip(1)))
        {
            bool isSame = later.Frame - earlier.Frame < Pause && MathF.Abs(later.Pitch / earlier.Pitch - 1) < SameNote;
            run = isSame ? run + 1 : 1;
            longest = Math.Max(longest, run);
        }
        return longest;
    }
}
