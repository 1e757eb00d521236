namespace Corvalt.Tests;

public sealed class StartupCacheTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("corvalt-").FullName;

    string Notes => Path.Combine(folder, StartupCache.FileName);

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Only_whole_notes_of_a_run_that_ended_well_reach_the_runtime()
    {
        for (int place = 0; place < EndWell().Length; place++)
        {
            byte[] spoilt = File.ReadAllBytes(Notes);
            spoilt[place] ^= 1;
            File.WriteAllBytes(Notes, spoilt);
            Assert.False(Start(), $"Byte {place} is wrong.");
        }

        EndWell();
        Assert.True(Start());
        EndWell();
        _ = new StartupCache(folder);
        Assert.False(Start(), "The start before did not end well.");
    }

    /// <summary>Whether the notes of the last run were used.</summary>
    bool Start()
    {
        using var start = new StartupCache(folder);
        return start.UsesNotes;
    }

    /// <summary>The runtime writes nothing for a test that is not the first to ask, so it is done here.</summary>
    byte[] EndWell()
    {
        using (new StartupCache(folder)) File.WriteAllText(Notes, "what the runtime has compiled");
        return File.ReadAllBytes(Notes);
    }
}
