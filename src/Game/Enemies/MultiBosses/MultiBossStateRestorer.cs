namespace Game;

/// <summary>Keeps how hurt a boss of several bodies is, and what it wants kept of them.</summary>
public sealed class MultiBossStateRestorer : StateRestorer<MultiBossStateRestorer.SaveData>
{
    public sealed class SaveData : ISavedState
    {
        public float CurrentHealth;
        public List<string>? ElementsData;

        public string? FindFault() => ElementsData?.Select(ISavedState.FaultIn<CrumblingMultiBossElementStateRestorer.SaveData>)
            .FirstOrDefault(fault => fault is not null);
    }

    MultiBoss Boss => Require<MultiBoss>();

    protected override SaveData Capture() => new() { CurrentHealth = Boss.Health.Current, ElementsData = Boss.GetData() };

    protected override void Apply(SaveData saved)
    {
        Boss.Health.Current = saved.CurrentHealth;
        Boss.RestoreState(saved.ElementsData);
    }
}

/// <summary>Keeps where a piece of a crumbling boss stands, how often it was split and how hurt it is.</summary>
public sealed class CrumblingMultiBossElementStateRestorer : StateRestorer<CrumblingMultiBossElementStateRestorer.SaveData>
{
    public sealed class SaveData : ISavedState
    {
        public Vector3 Position;
        public int DivisionLevel;
        public float CurrentHealth;

        /// <summary>That of a <see cref="ControllableMultiBossEnemyElement"/>; none for a piece.</summary>
        public int? Number;

        public string? FindFault() => CurrentHealth > 0 ? null : "expected a living element of a boss.";
    }

    CrumblingMultiBossEnemyElement Element => Require<CrumblingMultiBossEnemyElement>();

    protected override SaveData Capture() =>
        new() { Position = Transform.Position, DivisionLevel = Element.DivisionLevelIndex, CurrentHealth = Element.Health.Current };

    protected override void Apply(SaveData saved)
    {
        Transform.Position = saved.Position;
        Element.DivisionLevelIndex = saved.DivisionLevel;
        Element.Health.Current = saved.CurrentHealth;
    }
}
