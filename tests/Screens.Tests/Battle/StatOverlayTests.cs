/*
 * Checks that the stat overlay shows the robot's numbers while its cheat switch is on. The test
 * sets known values on the robot, flips the static switch and reads the texts of the active rows.
 */
using ActionKit;

namespace Screens.Tests;

public class StatOverlayTests : BattleTest
{
    static List<PlayerStatValue> Stats => Objects.First<CharacterStatUpdater>()!.StatValues;
    static IEnumerable<string> Shown => Stats.Where(stat => stat.StatRoot.Active).Select(stat => stat.ValueText.Text);

    [Fact]
    public void The_overlay_follows_its_switch_and_shows_the_robots_numbers()
    {
        Play(1);
        Assert.Empty(Shown);

        foreach (var handler in Robot.AbilitiesOf<WeaponHandler>())
        {
            handler.CurrentWeapon?.Damage = 3.5f;
            handler.CurrentWeapon?.TimeBetweenUses = 0.25f;
        }
        Robot.Ability<MovementAbility>()!.WalkSpeed = 6;
        PlayerStatsCheat.NeedShow = true;
        Play(0.6f);
        // Damage 3.5 is shown times ten, and each row has its own number of decimals.
        Assert.Equal(["35.0", "6.00", "0.250"], Shown);

        PlayerStatsCheat.NeedShow = false;
        // Switching off hides nothing while paused; the rows go when Gameplay is announced.
        LevelBus.Raise(new GameplayStateChanged(GameplayStatesType.GamePaused));
        Assert.NotEmpty(Shown);
        LevelBus.Raise(new GameplayStateChanged(GameplayStatesType.Gameplay));
        Assert.Empty(Shown);
    }
}
