using ActionKit;

namespace Game;

/// <summary>The robot's level within one battle, and the card choices it has earned.</summary>
public sealed class LeveledCharacter : Component
{
    IReadOnlyList<int> thresholds = [];

    /// <summary>With the new level.</summary>
    public Signal<int> OnLevelUp { get; } = new();

    /// <summary>With the amount before the multiplier.</summary>
    public Signal<int> OnXpAdded { get; } = new();

    public Signal OnRestored { get; } = new();

    /// <summary>The <see cref="CurrentLevel"/> of the player's robot; none while there is no robot.</summary>
    public static int? XpLevel => LevelManager.Player?.Get<LeveledCharacter>()?.CurrentLevel;

    public float XPMultiplier { get; set; } = 1;

    /// <summary>Level-ups whose card is still to be chosen; the choice counts them down.</summary>
    public int RemainingLevelUps { get; set; }

    public int CurrentLevel { get; private set; } = 1;
    public int ExperiencePoints { get; private set; }

    /// <summary>What it takes to leave the current level.</summary>
    public int MaxExperiencePoints { get; private set; }

    /// <param name="experienceToLevelUpList">For leaving level 1, 2 and so on; the last entry serves all further levels.</param>
    public void Initialize(IReadOnlyList<int>? experienceToLevelUpList)
    {
        (CurrentLevel, thresholds) = (1, experienceToLevelUpList ?? []);
        UpdateCurrentLevelData();
    }

    /// <summary>Gains one level at most; further whole thresholds are lost.</summary>
    public void AddXP(int xp)
    {
        ExperiencePoints += Maths.CeilToInt(XPMultiplier * xp);
        if (ExperiencePoints >= MaxExperiencePoints)
        {
            if (MaxExperiencePoints != 0) ExperiencePoints %= MaxExperiencePoints;
            CurrentLevel++;
            UpdateCurrentLevelData();
            RemainingLevelUps++;
            OnLevelUp.Raise(CurrentLevel);
        }
        OnXpAdded.Raise(xp);
    }

    public void Restore(int level, int xpPoints, int remainingLevelUps)
    {
        (CurrentLevel, ExperiencePoints) = (level, xpPoints);
        UpdateCurrentLevelData();
        OnRestored.Raise();
        RemainingLevelUps = Math.Max(0, remainingLevelUps);

        // At once, so that their cards are there before anybody can hurt the robot.
        for (int waiting = level - RemainingLevelUps + 1; waiting <= level; waiting++) OnLevelUp.Raise(waiting);
    }

    public void UpdateCurrentLevelData()
    {
        if (thresholds.Count > 0) MaxExperiencePoints = thresholds.AtBounds(CurrentLevel - 1);
    }
}
