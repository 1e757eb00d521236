namespace Screens;

/// <summary>Says where the player uses what no counter shows.</summary>
static class PrizeUse
{
    /// <summary>Nothing for robots that have every star.</summary>
    public static string OfCards(params IEnumerable<RobotNameType> robots) =>
        robots.Any(robot => new RobotStanding(robot).StarPrice > 0) ? Texts.Translate("reward.cards.use") : "";

    public static string OfGear => FeatureTutorialType.Equipment.IsOpen()
        ? Texts.Translate("reward.gear.use")
        : Texts.Format("reward.gear.later", FeatureTutorialType.Equipment.GetRequiredLevel());

    /// <summary>Names the kind that is easiest to lose sight of; none for money.</summary>
    public static string Of(List<Prize> prizes) =>
        prizes.Exists(prize => prize is Prize.Keys or Prize.Chests) ? Texts.Translate("reward.keys")
        : prizes.Exists(prize => prize is Prize.Equipment or Prize.RandomEquipment) ? OfGear
        : OfCards(prizes.OfType<Prize.Cards>().Select(cards => cards.Name));
}
