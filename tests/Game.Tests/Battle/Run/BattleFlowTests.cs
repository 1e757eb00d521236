/*
 * Checks what happens around the waves of a running battle: the health shown between them, the
 * popup that may follow one, the progress reports, the camera and the heal display. The popup
 * tests place the battle at a stage and call ShowWaveResult directly. Its callback is what lets
 * the battle go on, so it has to come even when no popup can be shown.
 */
using ActionKit;
using Content;

namespace Game.Tests;

public class BattleFlowTests : BattleTest
{
    [Theory]
    [InlineData(100, false, 100)]
    [InlineData(99.99999f, false, 100)]
    [InlineData(41, true, 50)]
    [InlineData(0.4f, true, 10)]
    public void Health_between_waves_is_told_in_whole_tens(float current, bool needsHeal, int percentage)
    {
        (Robot.Health!.Current, Robot.Health.Maximum) = (current, 100);
        // Health is rounded up to the next ten, so 41 is told as 50 and 0.4 as 10. At 99.99999 it
        // is told as 100 and needs no heal, although it lies just below the maximum.
        Assert.Equal((needsHeal, percentage), WaveResultController.PlayerHealthNeedHeal());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void A_wave_without_a_popup_goes_on_at_once(int stage)
    {
        bool wentOn = false;
        Spawns.CurrentStageIndex = stage;
        Objects.First<WaveResultController>()!.ShowWaveResult(() => wentOn = true);
        // No time is played in between, so the callback must have run within the call itself.
        Assert.True(wentOn);
    }

    [Fact]
    public void A_wave_whose_popup_is_missing_goes_on_too()
    {
        int wentOn = 0;
        // An empty container makes the search for the popup fail, which is the error expected at
        // the end.
        GUIPopupManager.Instance!.PopupsContainer = new();
        Spawns.CurrentStageIndex = 1;
        Objects.First<WaveResultController>()!.ShowWaveResult(() => wentOn++);
        // Waits for the callback and for gameplay to return, so a battle left standing in another
        // state would fail too.
        PlayUntil(() => wentOn > 0 && States.CurrentGameplayState == GameplayStatesType.Gameplay);

        Assert.Equal(1, wentOn);
        ExpectError("Popup WavesPopup not found");
    }

    [Fact]
    public void Progress_is_reported_every_half_minute_and_each_wave_once()
    {
        Robot.Health!.Immune = true;
        // The pilot plays on to 61 seconds, just past the second report mark.
        Pilot.PlayUntil(() => Spawns.ElapsedTime > 61);

        var reports = ((AnalyticsJournal)Manager<AnalyticsManager>().Services)[AnalyticsService.Game].ToLookup(report => report.Name);
        Assert.Equal(["1"], reports["GameWaveCompleted"].Select(report => report["CompletedWave"]));
        Assert.Equal(["30", "60"], reports["GameLevelProgressionBySeconds"].Select(report => report["ElapsedSeconds"]));
    }

    [Fact]
    public void The_camera_follows_the_windows_shape()
    {
        var framing = Objects.First<CameraOrientationSwitcher>()!.Require<Framing>();
        Assert.Equal(BattleCamera.Distance, framing.Distance);
        Screen.Resize(1600, 900);
        // The framing follows the new shape while the game runs, not within the resize itself.
        Play(0.5f);
        Assert.Equal(BattleCamera.WideDistance, framing.Distance);
    }

    [Fact]
    public void Only_a_rise_of_health_from_above_nothing_is_shown_as_a_heal()
    {
        var health = new Health { Initial = 100, Maximum = 100, DeactivateOnDeath = false };
        List<float> shown = [];
        // Notes the amount of the change at the moment of the feedback, so the list shows both how
        // many heals were displayed and how large they were.
        var feedback = BattleStage.Place(new FeedbackPlayer(new InvokeFeedback(_ => shown.Add(health.LastDamage))));
        Objects.New("Patient").With(health).With(new CharacterHealEventListener { HealFeedback = feedback });
        Step();

        health.Damage(40, null, 0, 0, Vector3.Zero);
        health.Heal(15, null);
        health.Kill();
        health.Revive();
        Assert.Equal([15], shown);
    }
}
