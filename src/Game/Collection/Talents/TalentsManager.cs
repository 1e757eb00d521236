namespace Game;

/// <summary>Joins the authored talents with the levels that the player has.</summary>
public sealed class TalentsManager : Script
{
    public TalentsConfig Config = new();

    public float GetTalentValue(TalentType type) =>
        GetTalentValue(type, PlayerProfile.GetModelController<TalentsModelController>().GetTalentData(type).Level);

    public float GetTalentValue(TalentType type, int level)
    {
        var talent = Config.GetTalentData(type);
        return talent.AdditionalValuePerLevel * Math.Clamp(level, 0, talent.LevelsCount);
    }
}
