using ActionKit;
using Game;

namespace Content;

/// <summary>The chest of the timelines' loot windows. It waits until a shot breaks it.</summary>
static class DropChest
{
    /// <summary>Less than any shot, so that it never draws the robot's fire for long.</summary>
    const float Health = 4;

    /// <summary>It drops what its window says.</summary>
    public static SceneObject Build()
    {
        var chest = EnemyBody.Build(ChestFigure.Standing().Scaled(1.15f), Colour.Hex(ChestFigure.Teal), height: 1.6f, radius: 0.7f);
        chest.Require<Health>().SetFull(Health);
        chest.Require<HealthFeedbacks>().Death!.Effects.AddRange(LootChest.Spill());
        return chest.Named("DropChest").OnLayer(GameLayers.Chest)
            .With(new CharacterDropPickableOnDeath { GuaranteedDrop = true })
            .With(new DropLoot { Type = LootType.DropChest })
            .With(new PooledObject());
    }
}
