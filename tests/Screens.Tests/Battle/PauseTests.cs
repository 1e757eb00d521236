using ActionKit;

namespace Screens.Tests;

public class PauseTests : HudTest
{
    [Theory]
    [InlineData(Key.Escape, Key.Escape)]
    [InlineData(Key.PadStart, Key.PadEast)]
    [InlineData(Key.P, Key.Enter)]
    public void Keys_pause_and_go_on(Key pause, params Key[] resume)
    {
        Hands.Tap(pause);
        Play(0.5f);
        Assert.Equal(0, Clock.Scale);
        foreach (var key in resume)
        {
            Hands.Tap(key);
            Play(0.5f);
        }
        Assert.Equal((1, false), (Clock.Scale, GameManager.Instance!.Paused));
    }

    [Fact]
    public void The_land_the_wave_and_the_boss_are_renamed_when_the_language_changes_in_a_pause()
    {
        SpawnBoss();
        PlayUntil(() => Objects.First<BossBar>() is { ProgressBar.Object.Active: true } && Clock.Scale > 0);
        Hands.Tap(Key.Escape);
        Play(1);
        Label[] names =
        [
            Objects.First<PauseSplash>()!.LocationTitleText,
            Objects.First<LevelTimerController>(inactiveToo: true)!.WaveText!,
            Objects.First<BossBar>(inactiveToo: true)!.BossName,
        ];

        Press("hud.settings");
        Play(1);
        Press("Language");
        Play(0.5f);
        Press("Russian");

        Assert.All(names, name => Assert.Matches(@"^\p{IsCyrillic}", name.Text));
    }

    [Fact]
    public void The_skill_keeps_its_own_colour_when_the_battle_has_been_saved()
    {
        Objects.First<LevelSaver>()!.Save();
        Hands.Tap(Key.Escape);
        Play(0.5f);
        var skill = Objects.First<PauseAppliedCardsView>()!.WeaponAbilitiesContainer.AbilityContainerRoot.Children[0].Require<AbilityCardIcon>();
        Assert.Equal(skill.SkillBackground, skill.Background.Sprite);
    }
}
