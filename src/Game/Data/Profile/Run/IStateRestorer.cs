namespace Game;

/// <summary>Turns the state of its object into a JSON text for the run save, and back.</summary>
public interface IStateRestorer
{
    void Restore(string dataJson);
    string GetData();
}

/// <summary>A restorer whose text is one record in <see cref="CompactJson"/>.</summary>
public abstract class StateRestorer<TRecord> : Component, IStateRestorer where TRecord : class, ISavedState
{
    /// <summary>An empty text restores nothing.</summary>
    public void Restore(string dataJson)
    {
        if (CompactJson.Read<TRecord>(dataJson) is { } record) Apply(record);
    }

    public string GetData() => CompactJson.Write(Capture());

    protected abstract TRecord Capture();
    protected abstract void Apply(TRecord saved);
}
