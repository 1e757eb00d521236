namespace Game;

/// <summary>Rows whose length follows their data.</summary>
public static class ChildLists
{
    /// <summary>Leaves exactly so many children that carry a <typeparamref name="T"/>: those it has, then new ones.</summary>
    public static List<T> KeepChildren<T>(this SceneObject parent, int count, Template template) where T : Component
    {
        List<T> kept = [];
        UIExtensions.MaintainElementsCount(count, kept, template, parent);
        return kept;
    }

    /// <param name="template">Carries an <see cref="ImageElement"/>.</param>
    public static void ShowPictures(this SceneObject parent, List<AssetRef<Sprite>> pictures, Template template, CancellationToken token)
    {
        foreach (var (picture, cell) in pictures.Zip(parent.KeepChildren<ImageElement>(pictures.Count, template)))
            picture.SetLoadedSprite(cell.Image, token);
    }
}
