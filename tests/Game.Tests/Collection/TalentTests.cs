/*
 * Checks the price of a talent, the choice offered by the roulette and the limits of talent
 * values. Tests change levels in the saved data and costs or steps in the manager's configuration,
 * then ask the manager or the TalentsExtensions for the result.
 */
namespace Game.Tests;

public class TalentTests : GameTest
{
    static TalentsManager Talents => Manager<TalentsManager>();

    /// <summary>
    /// Levels 0 and 1 cost the same. Halves go to the even multiple: 125 / 50 = 2.5 becomes 2, so
    /// 100, and 175 / 50 = 3.5 becomes 4, so 200.
    /// </summary>
    [Theory]
    [InlineData(100, 0, 100)]
    [InlineData(100, 1, 100)]
    [InlineData(100, 2, 150)]
    [InlineData(100, 10, 1000)]
    [InlineData(125, 0, 100)]
    [InlineData(175, 0, 200)]
    public void A_spin_costs_the_nearest_fifty(int startCost, int level, int expected)
    {
        Talents.Config = new() { StartTalentCost = startCost };
        Assert.Equal(expected, Talents.GetTalentCost(level));
    }

    [Fact]
    public void The_roulette_offers_talents_until_all_are_full()
    {
        while (Talents.HasAvailableTalents()) Saved(Rand.Pick(Talents.GetAvailableTalentsForRoulette())).Level++;
        // Equality also proves that no full talent was offered, as its level would have passed the
        // limit.
        Assert.All(Talents.AllTalents, talent => Assert.Equal(talent.LevelsCount, Talents.GetTalentLevel(talent.Type)));
        Assert.Equal(Talents.AllTalents.Sum(talent => talent.LevelsCount), Talents.GetPlayerLevel());
    }

    [Fact]
    public void Values_stop_at_the_last_level_and_are_neutral_without_a_manager()
    {
        var reload = Talents.GetTalentData(TalentType.AbilityReloadSpeed);
        (reload.LevelsCount, reload.AdditionalValuePerLevel) = (3, 0.025f);
        Saved(reload.Type).Level = 99;
        // The saved 99 counts as 3: 3 * 0.025 = 0.075, taken from 1.
        Assert.Equal(0.925f, TalentsExtensions.GetAbilityReloadMultiplier(), 1e-5);
        Assert.Equal("−7.5%", Talents.GetFormattedTalentValue(reload.Type, 99));
        Assert.Equal(0, Talents.GetTalentValue(reload.Type, -1));

        ServiceLocator.Remove(Talents);
        // Without the manager the multiplier is 1, and the critical values fall back to their
        // basic 2 and 0.01.
        Assert.Equal((1, 2, 0.01f), (TalentsExtensions.GetAbilityReloadMultiplier(), TalentsExtensions.GetCritDamageMultiplier(),
            TalentsExtensions.GetCritDamageChanceValue()));
    }

    /// <summary>
    /// This is the player's saved level, unlike Talents.GetTalentData, which gives the authored
    /// limits and steps.
    /// </summary>
    static TalentSaveData Saved(TalentType type) => Controller<TalentsModelController>().GetTalentData(type);
}
