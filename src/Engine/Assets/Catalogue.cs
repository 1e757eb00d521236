namespace Engine;

/// <summary>Everything that can be loaded: a builder under each address. Nothing is built before it is asked for.</summary>
public sealed class Catalogue
{
    readonly Dictionary<string, Entry> entries = [];

    /// <param name="Kept">Loaded once for the whole process, whoever releases it.</param>
    public sealed record Entry(string Address, Type Type, Func<object> Build, bool Kept);

    public IEnumerable<Entry> Entries => entries.Values;

    public LayerTable Layers { get; } = new();

    public void Add<T>(string address, Func<T> build, bool kept = false) where T : class
    {
        if (!entries.TryAdd(address, new Entry(address, typeof(T), build, kept)))
            throw new ContentException($"Address \"{address}\": expected one asset, found two.");
    }

    public void AddTemplate(string address, Func<SceneObject> build) => Add(address, () => new Template(build));

    public void AddScene(string address, Action build) => Add(address, () => new SceneDefinition(build));

    /// <summary>A configuration record: read by <see cref="ConfigJson"/> when it is first asked for, then shared by all.</summary>
    /// <param name="read">Gives the text of the file.</param>
    public void AddConfig<T>(string address, string file, Func<string, string> read) where T : class =>
        Add(address, () => ConfigJson.Read<T>(read(file), file), kept: true);

    /// <summary>Makes room for another asset under the address, or leaves a hole.</summary>
    public void Remove(string address) => entries.Remove(address);

    public Entry? Find(string address) => entries.GetValueOrDefault(address);
}
