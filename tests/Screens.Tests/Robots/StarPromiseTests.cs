/*
 * For one robot per case, a battle is measured before the first star and again after each star
 * bought. The percentages read from the star's line are added up per stat in promised, and the
 * measured gain over the start must match that running total. Stats a line does not name are
 * compared too, so a side effect fails the test. Page reads the texts in the lobby, and Measure
 * leads from there into battle.
 */
using System.Text.RegularExpressions;
using ActionKit;
using static Game.RobotNameType;

namespace Screens.Tests;

/// <summary>
/// Buys each star on the robot screen, reads what its line promises, and looks for that in a real battle.
/// The last stars, which promise no percentage, are played in <see cref="LastStarTests"/>.
/// </summary>
public sealed partial class StarPromiseTests() : BattleTest(enter: false)
{
    const float PerCent = 100;

    static RobotScreen Page => (RobotScreen)GUIScreenManager.Instance!.ActiveScreen!;

    [Theory]
    [InlineData(Rocky)]
    [InlineData(Miner)]
    [InlineData(Jackie)]
    [InlineData(Spectre)]
    [InlineData(Dred)]
    [InlineData(Spider)]
    [InlineData(Alfa)]
    public void Each_star_adds_what_its_line_says_and_nothing_else(RobotNameType robot)
    {
        Prizes.Give(new Prize.Robot(robot, 1000));
        var start = Measure(robot);
        // Zero for each stat that Measure knows: a stat not yet named must show no gain, and a
        // line that names an unknown stat fails on the missing key.
        var promised = start.Keys.ToDictionary(stat => stat, _ => 0f);
        int stars = Manager<VehicleManager>().GetStarCount();
        for (int star = 0; star < stars; star++)
        {
            // Measure leaves the player in battle, so the robot screen has to be reached again
            // before the next star.
            ReturnToLobby(GameState.SelectVehicle);
            PlayUntil(() => GUIScreenManager.Instance!.ActiveScreen is RobotScreen { IsOpen: true });
            Play(0.5f);
            Press("StarUp");
            Play(4);
            var promises = Promise().Matches(Page.Abilities.Descriptions[star].Text);
            // The last star must state no percentage, and the others at least one.
            Assert.Equal(star < stars - 1, promises.Count > 0);
            foreach (Match promise in promises) promised[promise.Groups[1].Value.ToLowerInvariant()] += int.Parse(promise.Groups[2].Value);
            // Taken now, because Measure leaves this screen for the battle.
            var (healthShown, healthFactor) = (Page.StatsView.HealthView.Text.Text, Page.StatsView.HealthView.Format.Multiplier);

            var now = Measure(robot);
            Assert.Equal($"{Maths.RoundToInt(now["health"] * healthFactor)}", healthShown);
            foreach (var (stat, percent) in promised)
            {
                // Armor and crit chance are shares already, so 0.10 to 0.15 is +5%. Time between
                // shots shrinks: from 0.5 s to 0.4 s is 1 - 0.8, or +20%.
                float gain = stat switch
                {
                    "armor" or "crit chance" => now[stat] - start[stat],
                    "fire rate" => 1 - now[stat] / start[stat],
                    _ => now[stat] / start[stat] - 1,
                };
                Assert.True(MathF.Abs(gain * PerCent - percent) < 0.1f, $"Star {star + 1} promises {stat} +{percent}%, and gives {gain:P1}.");
            }
        }
    }

    /// <summary>
    /// The name takes in all the words before the plus, so in "Health +10%, armor +5%" the comma is
    /// what separates the second name.
    /// </summary>
    [GeneratedRegex(@"(\w[\w ]*) \+(\d+)%")]
    private static partial Regex Promise();

    /// <summary>By the words of the screen. Armor is the share of a real blow that is held off; fire rate the time between shots.</summary>
    static Dictionary<string, float> Measure(RobotNameType robot)
    {
        const float Blow = 20;
        EnterBattle(FirstLand, robot);
        ClearField();
        var (health, gun) = (Robot.Health!, Robot.Require<WeaponHandler>().CurrentWeapon!);
        float full = health.Current;
        health.MakeVulnerable();
        health.Damage(Blow, null, 0, 0, Vector3.Zero);
        // With 100 health and 83 left after the blow of 20, armor is 1 - 17 / 20 = 0.15.
        return new()
        {
            ["health"] = full,
            ["armor"] = 1 - (full - health.Current) / Blow,
            ["speed"] = Robot.Ability<MovementAbility>()!.WalkSpeed,
            ["damage"] = gun.Damage,
            ["fire rate"] = gun.TimeBetweenUses,
            ["crit chance"] = gun.HitMultipliers.OfType<CriticalHitMultiplier>().Sum(crit => crit.Chance),
        };
    }
}
