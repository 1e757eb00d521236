namespace Game;

/// <summary>The trophy road.</summary>
public sealed class PathToFameModel : Model
{
    public int TrophyCount;

    /// <summary>By step; it reaches only as far as the highest one collected.</summary>
    public List<PathToFameElementData> PathToFameElementsData = [];
}

/// <summary>One reward step of the trophy road.</summary>
public sealed class PathToFameElementData
{
    public bool IsCollected;
}

/// <summary>Counts trophies and remembers which steps of their road were collected.</summary>
public sealed class PathToFameModelController : ModelController<PathToFameModel>
{
    /// <summary>With the number added, not the new total.</summary>
    public Signal<int> OnTrophyCountChanged { get; } = new();

    public int TrophyCount => Model.TrophyCount;

    List<PathToFameElementData> Steps => Model.PathToFameElementsData;

    public void AddTrophies(int amount)
    {
        if (Overdraws(TrophyCount, amount)) return;
        Model.TrophyCount += amount;
        MarkAsDirty();
        OnTrophyCountChanged.Raise(amount);
    }

    /// <summary>Without an event: nothing was won.</summary>
    public void SetTrophies(int amount) => Set(ref Model.TrophyCount, amount);

    public List<PathToFameElementData> GetPathToFameElements() => Steps;

    public bool IsPathToFameElementCollected(int index) => Steps.ElementAtOrDefault(index) is { IsCollected: true };

    /// <summary>Does not ask whether the step was earned.</summary>
    public void CollectPathToFameElement(int index)
    {
        while (Steps.Count <= index) Steps.Add(new PathToFameElementData());
        Steps[index].IsCollected = true;
        MarkAsDirty();
    }
}
