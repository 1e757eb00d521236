namespace Game;

/// <summary>What the <see cref="PlayerProfile"/> asks of each of its controllers.</summary>
public interface IModelController : IAsyncInitializable, IDeinitializable
{
    /// <summary>What had to be repaired while the model was loaded, if anything.</summary>
    LoadIncident? Incident { get; }

    bool IsDirty { get; }

    void MarkAsDirty();

    /// <summary>Takes the nonsense out of the model; see <see cref="SaneValues"/>.</summary>
    void Repair();

    IEnumerable<StoredDate> Dates { get; }

    /// <summary>Writes the model if it has changed, and with it all the others: none may reach the disk alone.</summary>
    void SaveModel();

    /// <summary>Hands the model as it is now to the save, if it is dirty. It stays so until that save is done.</summary>
    void AddTo(JointSave save);
}
