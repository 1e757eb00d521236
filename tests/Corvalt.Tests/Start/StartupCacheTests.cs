namespace Corvalt.Tests;

public sealed class StartupCacheTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("corvalt-").FullName;

    string Notes => Path.Combine(folder, StartupCache.FileName);

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Only_whole_notes_of_a_run_that_ended_well_reach_the_runtime()
    {
        EndWell();
        byte[] whole = File.ReadAllBytes(Notes);
        for (int place = 0; place < whole.Length; place++)
        {
            byte[] spoilt = [.. whole];
            spoilt[place] ^= 1;
            File.WriteAllBytes(Notes, spoilt);
            using var start = new StartupCache(folder);
            Assert.False(File.Exists(Notes), $"Byte {place} is wrong.");
            File.WriteAllBytes(Notes, whole);
        }

        using (new StartupCache(folder)) Assert.True(File.Exists(Notes));
        _ = new StartupCache(folder);
        using (new StartupCache(folder)) Assert.False(File.Exists(Notes), "The start before did not end well.");
    }

    /// <summary>The runtime writes nothing for a test that is not the first to ask, so it is done here.</summary>
    void EndWell()
    {
        using var start = new StartupCache(folder);
        File.WriteAllText(Notes, "what the runtime has compiled");
    }
}
