/*
 * Checks what the battle display does around a boss: the curtain that announces him, his health
 * bar, the waves' timer, the movement stick and the pointers at the edge. The tests spawn a boss
 * in a running battle, then play for fixed stretches or until the game's state changes, and read
 * the display at that point. The pointer test needs no boss and builds its own area.
 */
using ActionKit;

namespace Screens.Tests;

public class BossDisplayTests : HudTest
{
    [Fact]
    public void Behind_its_curtain_a_boss_cannot_hurt_and_it_has_its_bar_afterwards_unless_it_died_there()
    {
        var bar = Objects.First<BossBar>()!.ProgressBar.Object;
        // Both bosses come in the same battle, so the second round also shows that the first left
        // nothing behind.
        foreach (bool survives in new[] { false, true })
        {
            SpawnBoss();
            Play(1);
            Assert.Equal((false, true), (bar.Active, Robot.Health!.Invulnerable));
            var boss = States.CurrentLivingBoss!.Require<Health>();
            // An immune boss outlasts the Kill on the next line, which lets one loop cover both
            // endings.
            boss.Immune = survives;
            boss.Kill();
            Pilot.PlayUntil(() => States.CurrentGameplayState == GameplayStatesType.Gameplay);
            // Just one of the two is shown: the bar if he lives, the waves' timer if he died.
            Assert.Equal((survives, !survives), (bar.Active, Objects.First<LevelTimerController>() is not null));
        }
        Play(1);
        Assert.False(Robot.Health!.Invulnerable);
    }

    [Fact]
    public void The_Rift_announces_a_boss_by_the_name_and_rank_that_he_has_at_the_robots_level()
    {
        ReturnToLobby();
        LandLevels.Reach("inferno-2");
        CurrentRun.Controller.IsRandomLocation = true;
        EnterBattle("inferno");
        SpawnBoss();
        Assert.Equal("The Three Furnaces", Objects.First<BossBar>()!.BossName.Text);
        Assert.Contains("Red rings, white bolts, blue coals", Objects.First<BossCurtain>()!.HintText.Text);
    }

    [Fact]
    public void Its_curtain_falls_on_no_stick()
    {
        var stick = Objects.First<ShyStick>()!.Require<UiGroup>();
        Play(2);
        Assert.True(stick.Alpha > 0);
        SpawnBoss();
        Play(1);
        Assert.Equal(0, stick.Alpha);
        Play(3);
        Assert.True(stick.Alpha > 0);
    }

    /// <summary>
    /// The use of keys has to be remembered across the lobby, since the second battle gets no key
    /// press before the check.
    /// </summary>
    [Fact]
    public void Whoever_has_walked_by_keys_is_not_shown_the_stick_at_the_start_of_the_next_battle()
    {
        Hands.Hold(Key.W);
        Play(0.5f);
        Hands.Release(Key.W);
        ReturnToLobby();
        EnterBattle(FirstLand);
        Play(2);
        Assert.Equal(0, Objects.First<ShyStick>()!.Require<UiGroup>().Alpha);
    }

    [Fact]
    public void The_waves_timer_does_not_come_back_after_the_last_boss()
    {
        Pilot.PlayUntil(() => Spawns.ElapsedTime > 0.1f);
        SpawnBoss();
        // Half a second before the end, so the waves run out while the boss still lives and he
        // becomes the last.
        Spawns.ElapsedTime = Spawns.EndTime - 0.5f;
        Play(1);
        States.CurrentLivingBoss!.Require<Health>().Kill();
        // The pattern also holds when there is no curtain at all, so a removed one does not stall
        // the wait.
        Pilot.PlayUntil(() => !Spawns.HasBoss && Objects.First<BossCurtain>() is not { UpCurtain.Fill: > 0 });
        Play(0.2f);
        Assert.Null(Objects.First<LevelTimerController>());
    }

    /// <summary>
    /// Places are shares of the area, 0 to 1 from edge to edge, with results measured from its
    /// centre. In an area of 1000 by 2000 a pointer of 100 stops 50 short of the edge, at 450 and
    /// 950. A share of 0.25 in height is inside and stays 500 - 1000 = -500.
    /// </summary>
    [Theory]
    [InlineData(1.5f, 1.5f, 450, 950)]
    [InlineData(-3, 0.25f, -450, -500)]
    public void A_pointer_stays_inside_its_area(float x, float y, float expectedX, float expectedY)
    {
        var area = Objects.Build(() => Content.Placing.Sized(Content.Ui.Box(), 1000, 2000)).Add<PointersController>();
        var pointer = Objects.New<UiRect>("Pointer", area.Object).Add<Pointer>();
        pointer.UiRect.SetSize(100, 100);
        area.Place(pointer, new(x, y));
        Assert.True(Vector2.Distance(new(expectedX, expectedY), pointer.UiRect.AnchoredPosition) < 0.01f);
        // This place lies within the area, its lower edge included, so nothing needs pointing at.
        area.Place(pointer, new(0.9f, 0));
        Assert.False(pointer.Object.Active);
    }
}
