namespace Game;

/// <summary>What the <see cref="PlayerProfile"/> asks of each of its controllers.</summary>
public interface IModelController : IAsyncInitializable, IDeinitializable
{
    /// <summary>What had to be repaired while the model was loaded, if anything.</summary>
    LoadIncident? Incident { get; }

    bool IsDirty { get; }
    bool HasSnapshot { get; }

    void MarkAsDirty();

    /// <summary>Writes the model as it is now, if it has changed.</summary>
    void SaveModel();

    /// <summary>The first half of a save: notes the model as it is now, if it has changed.</summary>
    void TakeSnapshot();

    /// <summary>The second half of a save. A snapshot that cannot be written is kept for the next one.</summary>
    void WriteSnapshot();
}
