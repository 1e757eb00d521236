/*
 * Plays base-defence battles in the running game and reads the outcome from live scene objects
 * such as the shield's health, the excursion and the enemies. PlayUntil, Play and Step move game
 * time forward, so each check holds for the moment that the last of them reached. The tests cover
 * a battle that is lost, one that is held, a pilot that upgrades everything, the place of the
 * alert, and the distance of enemies to the shield.
 */
using ActionKit;

namespace Shelf.Tests;

public class BasePlayTests : BaseTest
{
    static bool IsInLobby => BattleTest.IsInLobby;

    [Fact]
    public void A_pilot_raises_every_building_to_its_top()
    {
        new BasePilot(Hands).RaiseToTop(gaveUp: () => ShieldHealth.IsDead);
        Assert.All(Buildings, building => Assert.Equal((2, 2), (building.CurrentLevel, building.MaxLevel)));
        Assert.Equal(3, Buildings.Count());
    }

    [Fact]
    public void A_base_that_nobody_guards_is_lost()
    {
        PlayUntil(() => ShieldHealth.IsDead, mostSeconds: 200);
        PlayUntil(() => IsInLobby);
    }

    [Fact]
    public void A_base_that_stands_to_the_end_is_held()
    {
        // An immune shield cannot fail, so the excursion has to end by running its course; the
        // faster time scale of the spawn context brings that end within 60 seconds.
        ShieldHealth.Immune = true;
        Objects.First<EnemySpawnContext>()!.CustomTimeScale = 10;
        PlayUntil(() => Objects.First<Excursion>() is { IsOver: true }, mostSeconds: 60);
        Assert.DoesNotContain(Objects.All<EnemyTypeMarker>(), enemy => enemy.Get<Health>() is { IsDead: false });
        PlayUntil(() => IsInLobby);
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(540, 960)]
    public void Whoever_is_told_that_the_shield_fails_sees_how_much_is_left(int width, int height)
    {
        Screen.Resize(width, height);
        ShieldHealth.Current = 0.2f * ShieldHealth.Maximum;
        Play(1);
        var alert = Objects.First<AlertView>()!.AlertText.UiRect;
        var shield = Objects.First<ShieldStatus>()!.UiRect;
        // The alert's upper edge must lie below the shield status's lower edge, so the two cannot
        // overlap in the wide or the tall window.
        Assert.True(alert.WorldArea.Max.Y < shield.WorldArea.Min.Y);
    }

    [Fact]
    public void Enemies_stay_out_of_the_shield_also_when_it_grows()
    {
        ShieldHealth.Immune = true;
        // More than four enemies must already stand near the rim, or the growing shield would have
        // nobody to push out.
        PlayUntil(() => Besiegers() > 4, mostSeconds: 60);
        Base.Upgrade();
        Play(1);
        for (int i = 0; i < 300; i++)
        {
            Step(1);
            Assert.All(Objects.All<EnemyTypeMarker>(), enemy => Assert.True(DistanceOf(enemy) > Shield.Size / 2));
        }
    }

    /// <summary>
    /// Size is a diameter, so half of it is the rim; enemies up to 1.5 beyond the rim count as
    /// besiegers.
    /// </summary>
    static int Besiegers() => Objects.All<EnemyTypeMarker>().Count(enemy => DistanceOf(enemy) < Shield.Size / 2 + 1.5f);

    static float DistanceOf(Component fighter) => Vector3.Distance(fighter.Transform.Position.Flat, Base.Transform.Position);
}
