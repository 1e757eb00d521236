using System.Runtime;

namespace Corvalt;

/// <summary>
/// The runtime notes what it has to compile in the first seconds, and at the next start does that on another core. It trusts those
/// notes blindly: one wrong byte can end the process without a word. So they are used only if the run that wrote them ended well,
/// and has left their checksum.
/// </summary>
sealed class StartupCache : IDisposable
{
    public const string FileName = "startup.cache", SumName = "startup.sum";

    readonly string notes, sum;

    public StartupCache(string folder)
    {
        (notes, sum) = (Path.Combine(folder, FileName), Path.Combine(folder, SumName));
        if (!Files.Attempt(DropUntrusted)) return;
        UsesNotes = File.Exists(notes);
        ProfileOptimization.SetProfileRoot(folder);
        ProfileOptimization.StartProfile(FileName);
    }

    /// <summary>The last run left some that can be trusted.</summary>
    public bool UsesNotes { get; }

    public void Dispose()
    {
        // Without another profile to begin, this only makes the runtime write its notes now.
        ProfileOptimization.StartProfile(null);
        Files.Attempt(() => File.WriteAllText(sum, Sum()));
    }

    void DropUntrusted()
    {
        if (!File.Exists(sum) || !File.Exists(notes) || File.ReadAllText(sum) != Sum()) File.Delete(notes);
        File.Delete(sum);
    }

    string Sum() => $"{StableHash.Of<byte>(File.ReadAllBytes(notes))}";
}
