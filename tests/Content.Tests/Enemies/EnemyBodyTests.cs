/*
 * Checks enemy bodies without a battle: that a copied enemy can still find and hurt a copied
 * robot, and that the looks of special kinds and fodder differ in halo and in receding.
 */
using ActionKit;

namespace Content.Tests;

public class EnemyBodyTests() : EngineTest(GameContent.Catalogue())
{
    [Theory, InlineData("Spider", 5), InlineData("FireMage", 8)]
    public void The_copy_of_an_enemy_finds_and_hurts_the_copy_of_a_robot(string kind, float damage)
    {
        Field.Ground();
        var robot = Copy(RobotBody.Rocky, z: 0);
        Copy(() => kind == "Spider" ? CommonSpider.Body().Chasing() : FireMage.Body().Shooting(), z: 10);

        PlayUntil(() => robot.LastDamage > 0);
        Assert.Equal(damage, robot.LastDamage);
    }

    [Fact]
    public void All_but_fodder_wear_a_rim_by_which_they_are_found_in_a_crowd_whose_far_ranks_are_dark()
    {
        EnemyKind[] special = [Treant.Kind, FireMage.Kind, BigCactus.Kind, SnowLizard.Kind, DevilShooter.Kind];
        foreach (var kind in special.Append(CommonCactus.Kind).Append(Zombie.Kind))
        {
            bool standsOut = special.Contains(kind);
            Assert.All(Objects.Build(kind.Build).Find("Figure")!.AllInChildren<MeshView>(),
                part => Assert.Equal((standsOut, !standsOut), (part.ShownMaterial.Halo is not null, part.ShownMaterial.Recedes)));
        }
    }

    /// <summary>
    /// Builds and copies the body while it is inactive, and wakes the copy after it has been
    /// placed. Woken earlier, it would begin its life at the wrong spot.
    /// </summary>
    static Health Copy(Func<SceneObject> build, float z)
    {
        var copy = Objects.Copy(Objects.Build(() => build().Inactive())).At(0, 0, z);
        copy.Active = true;
        return copy.Require<Health>();
    }
}
