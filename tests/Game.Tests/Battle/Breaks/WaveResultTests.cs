/*
 * Checks the health figure told between waves, and that whoever awaits a wave's result goes on,
 * with or without a popup.
 */
namespace Game.Tests;

public class WaveResultTests : BattleTest
{
    /// <summary>
    /// Health rounds up to the next ten: 41 gives 50 and 0.4 gives 10. A hair under the maximum
    /// counts as full and asks for no healing.
    /// </summary>
    [Theory]
    [InlineData(100, false, 100)]
    [InlineData(99.99999f, false, 100)]
    [InlineData(41, true, 50)]
    [InlineData(0.4f, true, 10)]
    public void Health_between_waves_is_told_in_whole_tens(float current, bool needsHeal, int percentage)
    {
        (Robot.Health!.Current, Robot.Health.Maximum) = (current, 100);
        Assert.Equal((needsHeal, percentage), WaveResultController.PlayerHealthNeedHeal());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void A_wave_without_a_popup_goes_on_at_once(int stage)
    {
        bool wentOn = false;
        Spawns.CurrentStageIndex = stage;
        Break(then: () => wentOn = true).Forget();
        // No frame is played before this, so it holds only if the awaited call finishes
        // synchronously.
        Assert.True(wentOn);
    }

    [Fact]
    public void A_wave_whose_popup_is_missing_goes_on_too()
    {
        int wentOn = 0;
        GUIPopupManager.Instance!.PopupsContainer = new();
        Spawns.CurrentStageIndex = 1;
        Break(then: () => wentOn++).Forget();
        PlayUntil(() => wentOn > 0 && States.CurrentGameplayState == GameplayStatesType.Gameplay);

        // A counter, not a flag, so that going on twice would fail as well.
        Assert.Equal(1, wentOn);
        ExpectError("Popup WaveCardsChoiceSplash not found");
    }

    static async Task Break(Action then)
    {
        await Objects.First<WaveResultController>()!.ShowWaveResult();
        then();
    }
}
