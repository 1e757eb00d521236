namespace Game;

/// <summary>Puts a sprite into an image once it is loaded, unless the token was cancelled or the image is gone by then.</summary>
public static class AssetLoaderServiceExtensions
{
    extension(AssetRef<Sprite> reference)
    {
        public void SetLoadedSprite(Image image, CancellationToken token) => Apply(reference, image, enable: false, token).Forget();

        public void SetLoadedSprite(UiParticles particles, CancellationToken token) => Apply(reference, particles, token).Forget();

        /// <summary>The image is off until it has the sprite.</summary>
        public void SetLoadedSpriteAndEnable(Image image, CancellationToken token)
        {
            image.Enabled = false;
            Apply(reference, image, enable: true, token).Forget();
        }

        /// <summary>An empty reference clears the image.</summary>
        public void SetLoadedSpriteWithReferenceCheck(Image image, CancellationToken token)
        {
            if (reference.IsValid) reference.SetLoadedSprite(image, token);
            else image.Sprite = null;
        }
    }

    static async Task Apply(AssetRef<Sprite> reference, UiParticles particles, CancellationToken token)
    {
        var sprite = await AssetLoaderService.GetSpriteAssetAsync(reference);
        if (!token.IsCancellationRequested && particles.IsLive()) particles.Sprite = sprite;
    }

    static async Task Apply(AssetRef<Sprite> reference, Image image, bool enable, CancellationToken token)
    {
        var sprite = await AssetLoaderService.GetSpriteAssetAsync(reference);
        if (token.IsCancellationRequested || !image.IsLive()) return;
        image.Sprite = sprite;
        if (enable) image.Enabled = true;
    }
}
