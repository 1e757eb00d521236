namespace Game;

/// <summary>Puts a sprite into an image once it is loaded, unless the token was cancelled or the image is gone by then.</summary>
public static class AssetLoaderServiceExtensions
{
    extension(AssetRef<Sprite> reference)
    {
        public void SetLoadedSprite(Image image, CancellationToken token) => Apply(reference, image, token).Forget();

        /// <summary>An empty reference clears the image.</summary>
        public void SetLoadedSpriteWithReferenceCheck(Image image, CancellationToken token)
        {
            if (reference.IsValid) reference.SetLoadedSprite(image, token);
            else image.Sprite = null;
        }
    }

    static async Task Apply(AssetRef<Sprite> reference, Image image, CancellationToken token)
    {
        var sprite = await AssetLoaderService.GetSpriteAssetAsync(reference);
        if (!token.IsCancellationRequested && image.IsLive()) image.Sprite = sprite;
    }
}
