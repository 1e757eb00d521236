using Game;

namespace Harness;

/// <summary>A battle in which one card at a time fights a crowd of spiders that closes in from all sides. The robot cannot fall.</summary>
public sealed class WeaponStage : BattleTest
{
    const float Rest = 2.5f;
    const int Crowd = 60, FramesAfterHit = 7, RobotLevelsACardLevel = 3;
    const float AllySeconds = 0.8f, MostSeconds = 4;

    public WeaponStage(RobotNameType robot = RobotNameType.Rocky) : base(enter: false)
    {
        Screen.Resize(1280, 720);
        EnterBattle(FirstLand, robot);
        Pilot.PlayUntil(() => Spawns.HasEnemies);
        Spawns.ForcePause();
        Robot.Health!.Immune = true;
        Robot.Require<LeveledCharacter>().XPMultiplier = 0;
    }

    /// <summary>Plays until the card's most violent moment.</summary>
    public void Show(Card card, int level)
    {
        var cards = Robot.Require<CharacterCardsContainer>();
        bool isSkill = card.IncludedRobots.Length > 0;
        if (isSkill) Robot.Require<LeveledCharacter>().Restore(Math.Max(1, RobotLevelsACardLevel * (level - 1)), 0, 0);
        Spawns.KillEnemies();
        foreach (var item in Objects.All<PickableItemTypeMarker>()) item.Object.Active = false;
        Play(Rest);
        Gather();
        while (cards.LevelOf(card.Id) < level) cards.ApplyNewAbility(card, 1);
        if (isSkill) Hands.Tap(Key.Q);

        // The gun hurts one at a time, so the frame in which several are hurt is the weapon's.
        Play(0.05f);
        bool isAlly = card.Ability is ActiveAbilityData { Action: SpawnCharacterEntitiesAction } && card.Id != "rocky_default";
        float end = Clock.RealNow + (isAlly ? AllySeconds : MostSeconds);
        while ((HurtInOneStep() < 3 || isAlly) && Clock.RealNow < end) continue;
        Step(FramesAfterHit);
    }

    /// <summary>A crowd all round, near enough to strike soon.</summary>
    public static void Gather()
    {
        for (int i = 0; i < Crowd; i++) Spawns.SpawnEnemy(ConcreteEnemyType.Spider, TierType.Tier1);
        foreach (var enemy in Spawns.EntityCounter.AliveEntities)
            enemy.Transform.Position = Robot.Transform.Position + Vector3.FromYaw(Rand.Range(0f, 360)) * Rand.Range(6.5f, 12);
        Play(0.5f);
    }

    static int HurtInOneStep()
    {
        var before = Spawns.EntityCounter.AliveEntities.Select(enemy => (Enemy: enemy, enemy.Current)).ToList();
        Step();
        return before.Count(pair => pair.Enemy.Current < pair.Current);
    }
}
