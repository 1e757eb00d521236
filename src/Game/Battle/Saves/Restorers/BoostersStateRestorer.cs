namespace Game;

/// <summary>Keeps which boosters the robot has.</summary>
public sealed class BoostersStateRestorer : StateRestorer<BoosterSaveData>
{
    protected override BoosterSaveData Capture() => new() { AppliedBoosters = [.. Require<BoosterController>().AppliedBoosters] };
    protected override void Apply(BoosterSaveData saved) => Require<BoosterController>().RestoreAppliedAbilitiesList(saved.AppliedBoosters);
}

public sealed class BoosterSaveData : ISavedState
{
    /// <summary>Their ids, in the order in which they came.</summary>
    public List<string> AppliedBoosters = [];

    public string? FindFault() => null;
}
