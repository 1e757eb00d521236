/*
 * Joins the lookups of SpriteManager to the components that show their results. Each method starts
 * a load and returns at once, so the target keeps its former picture until the load ends. Those
 * for images go through SetSprite, the one for particles straight to Deliver, which awaits the
 * sprite and then decides whether it may still be put on the target.
 */
namespace Game;

/// <summary>Puts a picture on an image when it arrives, unless the image is gone or the token was cancelled meanwhile.</summary>
public static class SpriteManagerExtension
{
    extension(SpriteManager sprites)
    {
        public void SetRewardSprite(string id, int count, Image image, CancellationToken token = default) =>
            SetSprite(sprites.GetRewardSprite(id, count), image, token);

        public void SetRewardSprite(string id, int count, UiParticles particles, CancellationToken token = default) =>
            Deliver(sprites.GetRewardSprite(id, count), particles, sprite => particles.Sprite = sprite, token).Forget();

        public void SetChestSprite(string id, Image image, CancellationToken token = default) =>
            SetSprite(sprites.GetChestSprite(id), image, token);

        public void SetCostSprite(string id, Image image, CancellationToken token = default) =>
            SetSprite(sprites.GetCostSprite(id), image, token);

        public void SetEquipmentRaritySprite(RarityType rarity, Image image, CancellationToken token = default) =>
            SetSprite(sprites.GetEquipmentRaritySprite(rarity), image, token);

        public void SetRobotRarityBackground(RarityType rarity, Image image, CancellationToken token = default) =>
            SetSprite(sprites.GetRobotRarityBackground(rarity), image, token);

        public void SetEquipmentTypeSprite(EquipmentType type, Image image, CancellationToken token = default) =>
            SetSprite(sprites.GetEquipmentTypeSprite(type), image, token);

        public void SetEffectTypeIcon(StatusEffectType effect, Image image, CancellationToken token = default) =>
            SetSprite(sprites.GetEffectTypeIcon(effect), image, token);

        public void SetLotterySlotIcon(LotterySlotType slot, Image image, CancellationToken token = default) =>
            SetSprite(sprites.GetLotterySlotIcon(slot), image, token);
    }

    static void SetSprite(Task<Sprite?> load, Image image, CancellationToken token) =>
        Deliver(load, image, sprite => image.Sprite = sprite, token).Forget();

    /// <summary>
    /// The target is passed apart from the action that fills it, so that one check of its life
    /// serves images and particles alike.
    /// </summary>
    static async Task Deliver(Task<Sprite?> load, Component target, Action<Sprite?> put, CancellationToken token)
    {
        var sprite = await load;
        // Both conditions are checked after the await, since either may change during the load.
        // Cancelling does not stop the load, only the assignment. A null sprite, as from an
        // unknown id, is put as well and replaces the former picture.
        if (!token.IsCancellationRequested && target.IsLive()) put(sprite);
    }
}
