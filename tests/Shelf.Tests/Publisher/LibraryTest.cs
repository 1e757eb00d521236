using Publisher;

namespace Shelf.Tests;

/// <summary>An engine with the library started and ticked as the owner of a main loop does it.</summary>
public abstract class LibraryTest : EngineTest
{
    protected LibraryTest() => PublisherLibrary.Start();

    protected List<string> Heard { get; } = [];

    /// <summary>One frame in which that much time passes, also on the wall clock.</summary>
    protected void Tick(double seconds = 0)
    {
        WallClock.Advance(TimeSpan.FromSeconds(seconds));
        Loop.Step((float)seconds);
        PublisherLibrary.Tick(TimeSpan.FromSeconds(seconds));
    }

    /// <summary>A new listener each time.</summary>
    protected Action Says(string word) => () => Heard.Add(word);

    /// <summary>Asserts the words that were said since the last call.</summary>
    protected void AssertHeard(string words)
    {
        Assert.Equal(words, string.Join(' ', Heard));
        Heard.Clear();
    }

    /// <summary>Steps frames in which no time passes, while the network or the disk works.</summary>
    protected static void AwaitOutside(Func<bool> done)
    {
        var watch = System.Diagnostics.Stopwatch.StartNew();
        for (; !done(); Thread.Sleep(1))
        {
            Assert.True(watch.Elapsed < TimeSpan.FromSeconds(30), "It never happened.");
            Loop.Step(0);
        }
    }
}
