namespace Game;

/// <summary>Pictures by the name of what they show. Each list rises by amount, so that more coins can look like more.</summary>
[Shared]
public sealed class SpritesContainer
{
    public Dictionary<string, List<SpriteCount>> RewardSprites = [], ChestSprites = [], CostSprites = [], EquipmentRaritySprites = [],
        RobotRarityBackgroundSprites = [], EquipmentTypeSprites = [], StatusEffectTypeSprites = [], LotterySlotsSprites = [];
}

/// <param name="MinCount">The least amount that this picture stands for.</param>
public readonly record struct SpriteCount(AssetRef<Sprite> SpriteReference, int MinCount = 0);
