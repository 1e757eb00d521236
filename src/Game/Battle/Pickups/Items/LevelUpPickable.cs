namespace Game;

/// <summary>Whole levels at once; the experience gathered so far stays.</summary>
public sealed class LevelUpPickable : LevellingPickable
{
    const int Levels = 1;

    /// <summary>With the number of levels given.</summary>
    public event Action<int>? OnLeveledUp;

    protected override void Give(LeveledCharacter robot)
    {
        for (int i = 0; i < Levels; i++) robot.AddXP(robot.MaxExperiencePoints);
        OnLeveledUp?.Invoke(Levels);
    }
}
