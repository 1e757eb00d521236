namespace Game;

/// <summary>Joins the authored talents with the levels that the player has.</summary>
public sealed class TalentsManager : Script
{
    /// <summary>A spin gets dearer by so many coins for each talent level owned, and for its square.</summary>
    const int CoinsPerLevel = 10, CoinsPerSquaredLevel = 8;

    /// <summary>Prices are whole multiples of this.</summary>
    const int PriceStep = 50;

    public TalentsConfig Config = new();

    public IReadOnlyList<TalentData> AllTalents => Config.AllTalents;

    /// <summary>The player's levels and free spins.</summary>
    public static TalentsModelController Model => PlayerProfile.GetModelController<TalentsModelController>();

    public TalentData GetTalentData(TalentType type) => Config.GetTalentData(type);

    /// <summary>Levels from a time when the talent had more of them are worth its top.</summary>
    public int GetTalentLevel(TalentType type) => Math.Min(Model.GetTalentData(type).Level, GetTalentData(type).LevelsCount);

    public float GetTalentValue(TalentType type) => GetTalentValue(type, GetTalentLevel(type));

    public float GetTalentValue(TalentType type, int level)
    {
        var talent = GetTalentData(type);
        return talent.AdditionalValuePerLevel * Math.Clamp(level, 0, talent.LevelsCount);
    }

    public string GetFormattedTalentValue(TalentType type, int level)
    {
        var talent = GetTalentData(type);
        return string.Format(Decimals.Format, talent.Format, GetTalentValue(type, level) * talent.FormatMultiplier);
    }

    public static void Raise(TalentType type)
    {
        ChangeLevel(type, 1);
        Model.NotifyTalentLevelChanged(type);
        PlayerProfile.SaveSoon();
    }

    /// <summary>Tells nobody. A roll that is paid puts a talent by until the player has chosen.</summary>
    public static void ChangeLevel(TalentType type, int by)
    {
        Model.GetTalentData(type).Level += by;
        Model.MarkAsDirty();
    }

    /// <summary>The levels of all talents together.</summary>
    public int GetPlayerLevel() => Config.Talents.Keys.Sum(GetTalentLevel);

    /// <summary>Coins for the next spin.</summary>
    public int GetTalentCost(int playerLevel)
    {
        int exact = Config.StartTalentCost + (CoinsPerSquaredLevel * playerLevel + CoinsPerLevel) * playerLevel;
        return Maths.RoundToInt((float)exact / PriceStep) * PriceStep;
    }

    /// <summary>Gems for drawing the offer anew.</summary>
    public int GetUpdateButtonCost(int updateCount) => Config.UpdateTalentsCost + updateCount * Config.UpdateTalentsCostStep;

    public bool HasAvailableTalents() => Config.Talents.Keys.Any(CanRise);
    public List<TalentType> GetAvailableTalentsForRoulette() => [.. Config.Talents.Keys.Where(CanRise)];

    bool CanRise(TalentType type) => GetTalentLevel(type) < GetTalentData(type).LevelsCount;
}
