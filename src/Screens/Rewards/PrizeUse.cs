namespace Screens;

/// <summary>Says where the player uses what no counter shows.</summary>
static class PrizeUse
{
    public static string OfCards => Texts.Translate("reward.cards.use");

    public static string OfGear => FeatureTutorialType.Equipment.IsOpen()
        ? Texts.Translate("reward.gear.use")
        : Texts.Format("reward.gear.later", FeatureTutorialType.Equipment.GetRequiredLevel());

    /// <summary>Names the kind that is easiest to lose sight of; none for money.</summary>
    public static string Of(List<Prize> prizes) =>
        prizes.Exists(prize => prize is Prize.Keys or Prize.Chests) ? Texts.Translate("reward.keys")
        : prizes.Exists(prize => prize is Prize.Equipment or Prize.RandomEquipment) ? OfGear
        : prizes.Exists(prize => prize is Prize.Cards) ? OfCards
        : "";
}
