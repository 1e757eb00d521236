namespace Game;

/// <summary>
/// One file of the profile. The name of the class ends the file's name and its public members are the keys, in their order.
/// A key that a file lacks keeps what the constructor gave; lists are read by appending, so a constructor leaves them empty.
/// Nonsense is taken out on loading (<see cref="SaneValues"/>); give a number that bounds a loop a <see cref="WithinAttribute"/>.
/// </summary>
public abstract class Model;

/// <summary>What the <see cref="PlayerProfile"/> asks of each of its controllers.</summary>
public interface IModelController : IAsyncInitializable, IDeinitializable
{
    /// <summary>What had to be repaired while the model was loaded, if anything.</summary>
    LoadIncident? Incident { get; }

    /// <summary>The name of the model's class.</summary>
    string Name { get; }

    bool HasFile { get; }

    bool IsDirty { get; }

    void MarkAsDirty();

    /// <summary>Takes the nonsense out of the model; see <see cref="SaneValues"/>.</summary>
    void Repair();

    IEnumerable<StoredDate> Dates { get; }

    /// <summary>Hands the model as it is now to the save, if it is dirty. It stays so until that save is done.</summary>
    void AddTo(JointSave save);
}

/// <summary>Keeps one model. It hands out live records: whoever changes one marks the model dirty, and the profile writes it.</summary>
public abstract class ModelController<T> : IModelController where T : Model, new()
{
    readonly string path = PathHelper.ModelSavePath(typeof(T));

    /// <summary>How often it was marked dirty, and how many of these marks the last save has taken.</summary>
    int marks, savedMarks;

    bool namedUnknownKind;
    JointSave? lastSave;

    public string Name => typeof(T).Name;

    public bool HasFile => Files.Exists(path);

    /// <summary>The file or its backup is behind the model.</summary>
    public bool IsDirty => marks > savedMarks || lastSave is { IsDone: false } or { HasBackups: false };

    public LoadIncident? Incident { get; private set; }

    public IEnumerable<StoredDate> Dates => StoredDates.In(Model);

    /// <summary>Unset only until the profile has loaded, and it hands out no controller before.</summary>
    protected internal T Model { get; set; } = null!;

    public void MarkAsDirty() => marks++;

    public Task InitializeAsync()
    {
        var loader = new FileLoader<T>(Name, path, Read)
        {
            IsDoubtful = model => SaneValues.HoldsImpossibleValue(model, CreateModel()),
            OnRecovery = source => ModelControllerEvents.InvokeSaveRecovery(Name, source),
            OnCorruption = reason => ModelControllerEvents.InvokeSaveCorruption(Name, reason),
        };
        var (stored, incident) = loader.Load();
        (Model, Incident) = (stored ?? CreateModel(), incident);
        if (stored is null) return Task.CompletedTask;
        Repair();
        if (namedUnknownKind && loader.KeepCopy() is { } copy) Incident = new(Name, LoadOutcome.Reduced, copy);
        if (!JointSave.IsBackedUp(path)) MarkAsDirty();
        return Task.CompletedTask;
    }

    public virtual void Repair()
    {
        if (SaneValues.Repair(Model, CreateModel(), out namedUnknownKind) is not [_, ..] repaired) return;
        Log.Warning($"{typeof(T).Name} held nonsense, which was replaced: {string.Join(", ", repaired.Distinct())}.");
        MarkAsDirty();
    }

    public virtual void Deinitialize() { }

    public void AddTo(JointSave save)
    {
        if (!IsDirty) return;
        save.Write(path, ProfileJson.Encode(Model));
        savedMarks = marks;
        lastSave = save;
    }

    /// <summary>What a new player has. It gets no file until it changes.</summary>
    protected virtual T CreateModel() => new();

    /// <summary>
    /// Gets each file right after it was read, before anybody judges it, and gives what an older version didn't know the value that fits
    /// this player. It may meet nonsense, as an empty entry of a list, and marks nothing dirty.
    /// </summary>
    [Dormant]
    protected virtual void Upgrade(T stored) { }

    /// <summary>Whether a change would take a balance below zero. Whoever asks for that has not tested it, so it is logged.</summary>
    protected bool Overdraws(long balance, long change)
    {
        if (change >= 0 || balance + change >= 0) return false;
        Log.Warning($"[{GetType().Name}] Refused to take {-change} from a balance of {balance}.");
        return true;
    }

    /// <summary>Sets a member of the model, and marks it dirty only if that changes it.</summary>
    protected void Set<TValue>(ref TValue member, TValue value)
    {
        if (!EqualityComparer<TValue>.Default.Equals(member, value)) MarkAsDirty();
        member = value;
    }

    /// <summary>The first record of the key. One that the list lacks is made and added, which marks the model dirty.</summary>
    protected TRecord GetOrAdd<TKey, TRecord>(
        TKey key, Dictionary<TKey, TRecord> known, List<TRecord> list, Func<TKey, TRecord, bool> belongs, Func<TKey, TRecord> create)
        where TKey : notnull
    {
        if (ModelsControllersExtensions.GetFromDictionaryOrList(key, known, list, belongs)) return known[key];
        var record = known[key] = create(key);
        list.Add(record);
        MarkAsDirty();
        return record;
    }

    T? Read(string text)
    {
        var stored = (T?)ProfileJson.ReadFile(text, typeof(T));
        if (stored is not null) Upgrade(stored);
        return stored;
    }
}
