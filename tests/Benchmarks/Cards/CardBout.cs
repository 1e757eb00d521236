using ActionKit;
using Content;
using Game;

namespace Benchmarks;

/// <summary>A robot with its gun and one card, steered through a crowd of the first land's enemies that never thins.</summary>
/// <param name="Dealt">Health that the enemies lose a second.</param>
/// <param name="Lost">Percent of its own health that the robot loses a second, less what it mends.</param>
/// <param name="Learnt">Experience that it picks up in a second.</param>
sealed record CardBout(float Dealt, float Lost, float Learnt)
{
    const int Crowd = 80, WarmUpSeconds = 4, Seconds = 60, CompanionLevel = 3;

    /// <summary>About the mix of the land's last wave.</summary>
    static readonly (ConcreteEnemyType Kind, int Count)[] Mix =
        [(ConcreteEnemyType.Spider, Crowd - 5), (ConcreteEnemyType.Golem, 3), (ConcreteEnemyType.FireMage, 2)];

    /// <param name="cardId">None for the gun alone. The skill is used only when it is the robot's own card.</param>
    /// <param name="companion">A weapon that is held besides, for a card that serves others.</param>
    public static CardBout Play(RobotNameType robot, string? cardId = null, int level = 1, string? companion = null)
    {
        using var game = new Ring(robot);
        if (companion is not null) game.Hold(companion, CompanionLevel);
        if (cardId is not null) game.Hold(cardId, level);
        game.Fight(WarmUpSeconds);
        return game.Fight(Seconds);
    }

    sealed class Ring : BattleTest
    {
        readonly HashSet<Health> watched = [];
        bool usesSkill;
        float dealt;
        int learnt;

        public Ring(RobotNameType robot) : base(enter: false)
        {
            RestartGame(change: Luck.Of(seed: 1));
            EnterBattle(FirstLand, robot);
            Pilot.PlayUntil(() => Spawns.HasEnemies);
            Spawns.ForcePause();
            Robot.Require<LeveledCharacter>().XPMultiplier = 0;
            Robot.Require<LeveledCharacter>().OnXpAdded.Add(amount => learnt += amount);
        }

        public void Hold(string cardId, int level)
        {
            var cards = Robot.Require<CharacterCardsContainer>();
            usesSkill = cards.TryGetAbility(cardId, out _);
            for (int held = usesSkill ? 1 : 0; held < level; held++)
            {
                cards.ApplyNewAbility(Assets.Load<CardAbilityConfig>(GameTables.Cards).Find(cardId)!, 1);
                Step();
            }
        }

        public CardBout Fight(float seconds)
        {
            var (health, end, lost) = (Robot.Health!, Clock.Now + seconds, 0f);
            (dealt, learnt, health.Current) = (0, 0, health.Maximum / 2);
            Pilot.PlayUntil(() =>
            {
                // Held at half, it can neither die nor waste a repair.
                lost += 0.5f - health.Current / health.Maximum;
                health.Current = health.Maximum / 2;
                if (usesSkill && !Hands.State[Key.Q]) Hands.Hold(Key.Q);
                else Hands.Release(Key.Q);
                FillCrowd();
                ClearGifts();
                return Clock.Now >= end;
            });
            return new(dealt / seconds, 100 * lost / seconds, learnt / seconds);
        }

        // A lucky bomb or repair would outweigh a whole level of a card.
        static void ClearGifts()
        {
            foreach (var item in Objects.All<PickableItemTypeMarker>())
                if (item.Type != PickableItemType.XP) item.Object.Active = false;
        }

        void FillCrowd()
        {
            var (spawns, living) = (Spawns, Spawns.EntityCounter);
            foreach (var (kind, count) in Mix)
                if (living.CountByType(kind) < count) spawns.SpawnEnemy(kind, TierType.Tier1);
            foreach (var enemy in living.AliveEntities)
                if (watched.Add(enemy)) enemy.Hit.Add(hit => dealt += hit.Amount + MathF.Min(0, hit.Health.Current));
        }
    }
}
