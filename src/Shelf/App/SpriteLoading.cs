namespace Game;

/// <summary>Puts a sprite where it belongs once it is loaded, unless the token was cancelled or that place is gone by then.</summary>
public static class SpriteLoading
{
    extension(AssetRef<Sprite> reference)
    {
        public void SetLoadedSprite(UiParticles particles, CancellationToken token) =>
            Apply(reference, particles, sprite => particles.Sprite = sprite, token).Forget();

        /// <summary>The image is off until it has the sprite.</summary>
        public void SetLoadedSpriteAndEnable(Image image, CancellationToken token)
        {
            image.Enabled = false;
            Apply(reference, image, sprite => (image.Sprite, image.Enabled) = (sprite, true), token).Forget();
        }
    }

    static async Task Apply(AssetRef<Sprite> reference, Component target, Action<Sprite> show, CancellationToken token)
    {
        var sprite = await AssetLoaderService.GetSpriteAssetAsync(reference);
        if (!token.IsCancellationRequested && target.IsLive()) show(sprite);
    }
}
