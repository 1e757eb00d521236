namespace Screens;

/// <summary>The mark on a button, which shows while something waits behind it.</summary>
public sealed class ButtonBadge : Badges
{
    internal NewItemsIndicator Mark = null!;
    internal Action<NewItemsIndicator> Update = null!;

    public override void Refresh() => Update(Mark);
}

static class ButtonBadgeBuilding
{
    /// <summary>Keeps the button's mark up to date.</summary>
    /// <param name="update">Writes on the mark what waits, if anything does. Must capture nothing of the tree.</param>
    public static SceneObject Marked(this SceneObject button, Action<NewItemsIndicator> update) =>
        button.Having(out NewItemsIndicator mark).With(new ButtonBadge { Mark = mark, Update = update });

    /// <summary>Gives the button a quiet mark for as long as a gift waits behind it.</summary>
    /// <param name="waits">Must capture nothing of the tree.</param>
    public static SceneObject MarkedWhile(this SceneObject button, Func<bool> waits) =>
        button.Holding(Ui.QuietIndicator()).Marked(mark => mark.SetText(waits()));
}
