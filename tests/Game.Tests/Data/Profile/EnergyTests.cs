/*
 * Checks how the energy maximum follows a talent, and how energy from advertisements is granted,
 * stored and locked by time.
 */
namespace Game.Tests;

public sealed class EnergyTests : ProfileTest
{
    static EnergyModelController Energy => Controller<EnergyModelController>();

    [Fact]
    public void The_whole_part_of_the_talent_raises_the_maximum()
    {
        Assert.Equal(("25/25", true), (Energy.GetEnergyText(), Energy.IsEnergyFull()));

        // Two levels would give 7.4, but the expected maximum of 28 is 25 plus the whole part of a
        // single 3.7.
        var talent = new TalentData { LevelsCount = 1, AdditionalValuePerLevel = 3.7f };
        AddManager(new TalentsManager { Config = new() { Talents = { [TalentType.MaxEnergyBonus] = talent } } });
        Controller<TalentsModelController>().GetTalentData(TalentType.MaxEnergyBonus).Level = 2;
        Assert.Equal(("25/28", 3), (Energy.GetEnergyText(), Energy.GetRemainingToAddEnergy()));
    }

    [Fact]
    public void Five_advertisements_give_energy_and_then_lock_for_twelve_hours()
    {
        AddManager(new BalanceManager { Config = new() { EnergyPerAd = 10 } });
        Energy.SpendEnergy(25);
        for (int i = 0; i < 5; i++) Energy.RestoreEnergyFromAd();
        RestartProfile();
        // Five times 10 gives 50, so advertisements may exceed the maximum of 25.
        Assert.Equal((50, 0, Clock.Utc.AddMinutes(5)), (Energy.EnergyCount, Energy.RemainingAdViewedCount, Energy.LastUpdateTime));

        WallClock.Advance(TimeSpan.FromHours(11.9));
        // Both calls must return false; the second runs only if the first does. The next step
        // brings the total to 12.1 hours, just past the lock.
        Assert.False(Energy.GetEnergyData().UpdateAdViewRestoreTimer() || Energy.GetEnergyData().PostponeRestoring());
        WallClock.Advance(TimeSpan.FromHours(0.2));
        Assert.True(Energy.GetEnergyData().UpdateAdViewRestoreTimer());
    }
}
