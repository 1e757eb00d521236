namespace Screens;

/// <summary>Writes how much of each reward a chest holds, from the table by which it is filled.</summary>
public sealed class ChestDescription : Script
{
    public ChestType ChestType;
    public List<ChestDescriptionRewardUnit> RewardUnits = [];

    public void LoadRewardsData()
    {
        var table = ServiceLocator.GetManager<ChestRewardManager>().GetRewardByType(ChestType).Rewards ?? [];
        foreach (var unit in RewardUnits)
        {
            if (table.FirstOrDefault(entry => entry.RewardType == unit.RewardType)?.GetRange() is var (min, max))
                unit.SetRewardData(unit.RewardType, min, max);
        }
    }

    protected override void OnActivated() => LoadRewardsData();
}

/// <summary>One line of a <see cref="ChestDescription"/>.</summary>
public sealed class ChestDescriptionRewardUnit : Component
{
    public RewardType RewardType;
    public Label? RewardText;

    /// <summary>For an amount that is always the same.</summary>
    public bool ShowMin;

    public void SetRewardData(RewardType type, int min, int max)
    {
        RewardType = type;
        RewardText?.Text = ShowMin ? CountConverter.ToText(min) : $"{CountConverter.ToText(min)} - {CountConverter.ToText(max)}";
    }
}
