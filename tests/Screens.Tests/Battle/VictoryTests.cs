/*
 * Follows a won battle from the victory pose to the result in the garage. Each test triggers the
 * win through Outcome and waits for the victory splash, the lobby or the row of lands before it
 * checks the scene. The last land has its own class, since it must be entered by name.
 */
using ActionKit;

namespace Screens.Tests;

public class VictoryTests : HudTest
{
    [Fact]
    public void The_robot_stops_and_turns_to_the_player_without_its_bar()
    {
        // The stick stays pushed to the end, so the robot stands still because of the victory and
        // not for want of input.
        Hands.State.LeftStick = Vector2.One;
        Play(0.5f);
        Outcome.TriggerWin();
        PlayUntil(() => Outcome.VictorySplash.Object.Active);
        Play(0.5f);
        var place = Robot.Transform.Position;
        Play(0.5f);
        Assert.Equal(place, Robot.Transform.Position);
        Assert.InRange(Robot.Ability<OrientationAbility>()!.Forward.Z, -1.01f, -0.95f);
        Assert.False(Robot.Require<HealthBarMarker>().IsVisible);
        Assert.Null(Objects.Named("Lands"));
    }

    [Fact]
    public void Neither_its_ring_nor_its_mines_lie_about_the_posing_robot()
    {
        var mine = Objects.First<CardsChoiceController>()!.CardConfig.Find("land_mine")!;
        Robot.Require<CharacterCardsContainer>().ApplyNewAbility(mine, 1);
        PlayUntil(() => Mines() > 0, mostSeconds: 20);
        Assert.NotNull(Robot.InChildren<TargetIndicator>());
        Outcome.TriggerWin();
        PlayUntil(() => Outcome.VictorySplash.Object.Active);
        Play(0.1f);
        Assert.Equal(0, Mines());
        Assert.Null(Robot.InChildren<TargetIndicator>());

        // Counts enabled meshes only, so a mine that still exists but is hidden counts as gone.
        static int Mines() => Objects.All<WeaponGrowth>().Sum(weapon => weapon.AllInChildren<MeshView>().Count(part => part.Enabled));
    }

    [Fact]
    public void The_garage_stays_covered_from_the_victory_to_its_finished_result()
    {
        Outcome.TriggerWin();
        // The check falls on the first frame without the load screen, when the result must already
        // be fully opaque or the bare garage would show.
        PlayUntil(() => IsInLobby && !Application.LoadScreen.Object.Active);
        var result = Objects.First<ResultScreen>();
        Assert.True(result is { WinImage.Object.Active: true } && UiGroup.AlphaOf(result.Object) == 1);
    }
}

public class FinaleTests() : BattleTest(enter: false)
{
    [Fact]
    public void In_the_last_land_all_that_were_won_appear_before_the_battle_is_left()
    {
        EnterBattle("inferno-2");
        Outcome.TriggerWin();
        // All ten lands must be active within 4 seconds, while the battle is still running.
        PlayUntil(() => Objects.Named("Lands") is { Children: var lands } && lands.Count(land => land.Active) == 10, mostSeconds: 4);
        Assert.True(IsInBattle);
    }
}
