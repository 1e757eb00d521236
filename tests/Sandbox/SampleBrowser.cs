using System.Diagnostics;
using Corvalt;
using Harness;
using Microsoft.Extensions.Time.Testing;

namespace Sandbox;

/// <summary>Shows samples in the real game, each on a throwaway profile. Tab goes on to the next, Home begins this one again.</summary>
static class SampleBrowser
{
    public static void Run(List<Sample> samples, PlayOptions options, Func<Catalogue> catalogue)
    {
        for (int at = 0; Show(samples[at], options, catalogue()) is { } key;)
            if (key == Key.Tab) at = (at + 1) % samples.Count;
    }

    /// <returns>The key that ended it; none when the window was closed.</returns>
    static Key? Show(Sample sample, PlayOptions options, Catalogue catalogue)
    {
        Console.WriteLine(sample.Name);
        var folder = Directory.CreateTempSubdirectory("corvalt-sample-");
        try
        {
            return Play(sample, options with { DataFolder = folder.FullName }, catalogue);
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    static Key? Play(Sample sample, PlayOptions options, Catalogue catalogue)
    {
        var clock = new FakeTimeProvider(DateTimeOffset.UtcNow);
        using var window = new GameWindow(
            catalogue.WithoutTutorial(), GameContent.FirstScene, options, engine => engine with { WallClock = clock });
        new SampleStage(clock).Open(sample).Forget();

        var (played, counted) = (Stopwatch.StartNew(), TimeSpan.Zero);
        Key? ending = null;
        window.RunUntil(() =>
        {
            // A sample may move the clock, which must go on running from there.
            var now = played.Elapsed;
            clock.Advance(now - counted);
            counted = now;
            ending = Input.WasPressed(Key.Tab) ? Key.Tab : Input.WasPressed(Key.Home) ? Key.Home : null;
            return ending is not null || now.TotalSeconds >= options.Seconds;
        });
        return ending;
    }
}
