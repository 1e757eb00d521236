namespace Game;

/// <summary>Grows and shrinks lists of widgets.</summary>
public static class UIExtensions
{
    /// <summary>Leaves that many children of the type under the parent, and in the list. Hidden ones count, dying ones do not.</summary>
    public static void MaintainElementsCount<T>(int count, List<T> list, Template template, SceneObject parent) where T : Component
    {
        list.Clear();
        list.AddRange(parent.Children.Select(child => child.Get<T>()).OfType<T>().Where(element => !element.IsDying));
        while (list.Count > Math.Max(count, 0))
        {
            Objects.Destroy(list[^1].Object);
            list.RemoveAt(list.Count - 1);
        }
        while (list.Count < count) list.Add(Objects.Create<T>(template, parent));
    }

    /// <summary>The same for a caller that keeps no list.</summary>
    public static List<T> KeepChildren<T>(this SceneObject parent, int count, Template template) where T : Component
    {
        List<T> kept = [];
        MaintainElementsCount(count, kept, template, parent);
        return kept;
    }

    /// <param name="template">Carries an <see cref="ImageElement"/>.</param>
    public static void ShowPictures(this SceneObject parent, List<AssetRef<Sprite>> pictures, Template template, CancellationToken token)
    {
        foreach (var (picture, cell) in pictures.Zip(parent.KeepChildren<ImageElement>(pictures.Count, template)))
            picture.SetLoadedSprite(cell.Image, token);
    }
}
