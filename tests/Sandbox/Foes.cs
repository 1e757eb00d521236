/*
 * Holds the recipes for the sandbox's two plain enemies, each a bare body given a way to fight.
 */
namespace Sandbox;

/// <summary>Enemies with nothing of the game's rules on them.</summary>
public static class Foes
{
    public static Template Chaser { get; } = new(() => CommonSpider.Body().Chasing());
    public static Template Shooter { get; } = new(() => Strong(FireMage.Body().Shooting(), health: 45, speed: 2));

    static SceneObject Strong(SceneObject enemy, float health, float speed)
    {
        // Both are set, so a 45-health shooter also starts at 45.
        enemy.Require<Health>().Initial = enemy.Require<Health>().Maximum = health;
        enemy.Require<MovementAbility>().WalkSpeed = speed;
        return enemy;
    }
}
