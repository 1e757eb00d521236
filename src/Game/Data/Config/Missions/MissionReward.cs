namespace Game;

[Shared]
public class MissionReward
{
    public string Id = "";
    public EarnedReward Type;
    public int Amount;
}

/// <summary>A prize on the bar of mission points, which grows as the player reaches further lands.</summary>
public sealed class DynamicRewardDecorator : MissionReward
{
    public int RequiredPoints;
    public int BaseAmount;

    /// <summary>It grows by <see cref="Multiplier"/> every <see cref="Divider"/> lands; never, with a divider of 0.</summary>
    public int Multiplier, Divider;

    /// <summary>The index of the player's furthest land.</summary>
    public int DynamicValue { get; private set; }

    public new int Amount => CalculateAmount();

    public void SetDynamicValue(int value) => DynamicValue = value;

    public int CalculateAmount() => BaseAmount + (Divider == 0 ? 0 : DynamicValue / Divider * Multiplier);
}
