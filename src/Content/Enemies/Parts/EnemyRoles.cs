using ActionKit;
using Game;

namespace Content;

/// <summary>The words that make a body with a brain an enemy of the game.</summary>
public static class EnemyRoles
{
    extension(SceneObject body)
    {
        /// <summary>Makes it a regular enemy, which takes its numbers from its table.</summary>
        /// <param name="drops">Each with its chance in a hundred, and rolled for by itself.</param>
        public SceneObject AsEnemy(ConcreteEnemyType type, params CharacterDropData[] drops) =>
            body.Enlisted(type).With(new SimpleEnemyInitializer()).With(new EnemyStateRestorer())
                .With(new CharacterDropPickableOnDeath { PossibleDrop = drops });

        /// <summary>Its health shows on the boss's bar instead of over its head.</summary>
        public SceneObject AsBoss(ConcreteEnemyType type) =>
            body.EnlistedAsBoss(type).With(new SimpleBossInitializer()).With(new EnemyStateRestorer());

        /// <summary>For a <see cref="BossBody.Root"/> with a <see cref="MultiBoss"/>.</summary>
        public SceneObject AsMultiBoss(ConcreteEnemyType type) =>
            body.EnlistedAsBoss(type).With(new MultiBossInitializer()).With(new MultiBossStateRestorer());

        /// <summary>Lets the table's ability of the applier's name reach a part.</summary>
        public SceneObject Tuned(AbilityApplier applier)
        {
            body.GetOrAdd<AbilityStatsApplierManager>().Appliers.Add(body.Add(applier));
            return body;
        }

        /// <summary>Adds a sound of its own to its death.</summary>
        public SceneObject WithDeathSound(string sound, float pitch = 1)
        {
            body.Require<HealthFeedbacks>().Death!.Effects.Add(Feedbacks.Sound(sound, pitch: pitch));
            return body;
        }

        SceneObject EnlistedAsBoss(ConcreteEnemyType type) => body.Enlisted(type)
            .With(new BossType())
            .With(new CharacterHealthBar())
            .With(new CharacterDropPickableOnDeath
            {
                PossibleDrop = [new(PickableItemType.BigHeal, 100), new(PickableItemType.BigXP, 100)],
            });

        SceneObject Enlisted(ConcreteEnemyType type) => body.Named($"{type}")
            .With(new EnemyTypeMarker { Type = type })
            .With(new PooledObject());
    }
}
