/*
 * Checks which text describes a card at a given level, and that robot names change with the
 * language.
 */
namespace Game.Tests;

public class LocalizationItemTests : GameTest
{
    [Theory]
    [InlineData(CardAbilityType.LandMine, 0, "Yes")]
    [InlineData(CardAbilityType.LandMine, 2, "No")]
    [InlineData(CardAbilityType.LandMine, 9, "No")]
    [InlineData(CardAbilityType.BigGuy, 1, "")]
    [InlineData(CardAbilityType.TeslaStorm, 1, "")]
    public void A_card_is_described_by_the_nearest_level_that_has_a_text(CardAbilityType card, int level, string text)
    {
        var items = Manager<LocalizationItemManager>();
        // With two texts, level 0 takes the first, while 2 and 9 lie past the end and take the
        // last. An empty list and a missing entry both give an empty text. The expected texts also
        // show that the first letter is made a capital.
        items.Terms = new() { Abilities = { [CardAbilityType.LandMine] = ["yes", "no"], [CardAbilityType.BigGuy] = [] } };
        Assert.Equal(text, items.GetAbilityDescription(card, level));
    }

    [Fact]
    public void Names_follow_the_language()
    {
        var items = Manager<LocalizationItemManager>();
        Assert.Equal("Rocky", items.VehicleRobotNameTitle(RobotNameType.Rocky));
        Texts.SetLanguage("Russian");
        Assert.Equal((Localization.Russian, "Рокки"), (items.CurrentLocalization, items.VehicleRobotNameTitle(RobotNameType.Rocky)));
    }
}
