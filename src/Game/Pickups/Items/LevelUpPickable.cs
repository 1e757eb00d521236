namespace Game;

/// <summary>Whole levels at once; the experience gathered so far stays.</summary>
public sealed class LevelUpPickable : LevellingPickable
{
    const int Levels = 1;

    /// <summary>With the number of levels given.</summary>
    public Signal<int> OnLeveledUp { get; } = new();

    protected override void Give(LeveledCharacter robot)
    {
        for (int i = 0; i < Levels; i++) robot.AddXP(robot.MaxExperiencePoints);
        OnLeveledUp.Raise(Levels);
    }
}
