/*
 * Turns an id or an enum value into a sprite loaded through AssetLoaderService. The public methods
 * differ only in the table of SpritesContainer that they search; enum values are looked up by
 * their names, so the table keys must match those exactly. All of them end in Load, which picks
 * one entry of the id's list by count.
 */
namespace Game;

/// <summary>Finds the pictures that depend on data. An unknown name gives a warning and no picture.</summary>
public sealed class SpriteManager : Script
{
    public SpritesContainer SpritesContainer = new();

    /// <summary>The more there is of it, the larger the heap.</summary>
    public Task<Sprite?> GetRewardSprite(string id, int count) => Load(SpritesContainer.RewardSprites, id, count);

    public Task<Sprite?> GetChestSprite(string id) => Load(SpritesContainer.ChestSprites, id);
    public Task<Sprite?> GetCostSprite(string id) => Load(SpritesContainer.CostSprites, id);
    public Task<Sprite?> GetEquipmentRaritySprite(RarityType rarity) => Load(SpritesContainer.EquipmentRaritySprites, rarity.ToString());
    public Task<Sprite?> GetEquipmentTypeSprite(EquipmentType type) => Load(SpritesContainer.EquipmentTypeSprites, type.ToString());
    public Task<Sprite?> GetEffectTypeIcon(StatusEffectType effect) => Load(SpritesContainer.StatusEffectTypeSprites, effect.ToString());
    public Task<Sprite?> GetLotterySlotIcon(LotterySlotType slot) => Load(SpritesContainer.LotterySlotsSprites, slot.ToString());

    public Task<Sprite?> GetRobotRarityBackground(RarityType rarity) =>
        Load(SpritesContainer.RobotRarityBackgroundSprites, rarity.ToString());

    static async Task<Sprite?> Load(Dictionary<string, List<SpriteCount>> table, string id, int count = int.MinValue)
    {
        if (table.GetValueOrDefault(id) is not [_, ..] entries)
        {
            Log.Warning($"Sprite with id '{id}' doesn't exist in the dictionary.");
            return null;
        }
        // Takes the last entry whose MinCount does not exceed the count, so the list must ascend
        // by MinCount. With 1, 10 and 50, a count of 20 gives the second entry; a count of 0
        // matches none, and the -1 is raised to the first. The default count likewise falls to the
        // first.
        var reference = entries[Math.Max(0, entries.FindLastIndex(entry => entry.MinCount <= count))].SpriteReference;
        return reference.IsValid ? await AssetLoaderService.GetSpriteAssetAsync(reference) : null;
    }
}
