using ActionKit;
using Content;
using Corvalt;
using Game;
using SkiaSharp;

namespace Benchmarks;

/// <summary>
/// Photographs every weapon at levels 1, 3, 5 and evolved against a crowd, each at its most violent moment, into the folder
/// CORVALT_PHOTOS. CORVALT_CARDS may list the ids.
/// </summary>
sealed class WeaponPhotos : IBenchmark
{
    const float Rest = 2.5f;
    const int Crowd = 60, FramesAfterHit = 7, RobotLevelsACardLevel = 3;
    const float AllySeconds = 0.8f, MostSeconds = 4;

    public string Name => "photos";

    public void Run(Budgets budgets)
    {
        string folder = Environment.GetEnvironmentVariable("CORVALT_PHOTOS") ?? "artifacts/photos";
        using var display = new Display((1280, 720), Quality.Automatic);
        foreach (var card in CardsBenchmark.ChosenCards().Where(card => card.MetaData.Type == CardType.Weapon))
        {
            foreach (int level in card.IsEvolution ? [1] : (int[])[1, 3, 5])
            {
                // Each in a battle of its own: the wave would end meanwhile, and its break cover the picture.
                using var stage = new Stage(CardsBenchmark.RobotOf(card));
                stage.Show(card, level);
                using var picture = display.Photograph();
                picture.SavePng(folder, $"{card.Id}-{level}");
            }
        }
    }

    sealed class Stage : BattleTest
    {
        public Stage(RobotNameType robot) : base(enter: false)
        {
            Screen.Resize(1280, 720);
            EnterBattle(FirstLand, robot);
            Pilot.PlayUntil(() => Spawns.HasEnemies);
            Spawns.ForcePause();
            Robot.Health!.Immune = true;
            Robot.Require<LeveledCharacter>().XPMultiplier = 0;
        }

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

        static void Gather()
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
}
