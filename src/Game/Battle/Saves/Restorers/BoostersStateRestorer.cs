namespace Game;

/// <summary>Keeps which boosters the robot has, and those that are still on offer.</summary>
public sealed class BoostersStateRestorer : StateRestorer<BoosterSaveData>
{
    BoosterController Boosters => Require<BoosterController>();

    protected override BoosterSaveData Capture() => new() { AppliedBoosters = [.. Boosters.AppliedBoosters], Offered = Boosters.Offered };

    protected override void Apply(BoosterSaveData saved)
    {
        Boosters.RestoreAppliedAbilitiesList(saved.AppliedBoosters);
        Boosters.Offered = saved.Offered;
    }
}

public sealed class BoosterSaveData : ISavedState
{
    /// <summary>Their ids, in the order in which they came.</summary>
    public List<string> AppliedBoosters = [];

    /// <summary>None once the player has chosen, and in the saves of earlier versions.</summary>
    public List<string>? Offered;

    public string? FindFault() => null;
}
