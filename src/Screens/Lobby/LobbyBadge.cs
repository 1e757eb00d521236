namespace Screens;

/// <summary>The mark on a button of the lobby, which shows while something waits behind it.</summary>
public sealed class LobbyBadge : Badges
{
    internal NewItemsIndicator Mark = null!;
    internal Action<NewItemsIndicator> Update = null!;

    public override void Refresh() => Update(Mark);
}

static class LobbyBadgeBuilding
{
    /// <summary>Keeps the button's mark up to date.</summary>
    /// <param name="update">Writes on the mark what waits, if anything does. Must capture nothing of the tree.</param>
    public static SceneObject Marked(this SceneObject button, Action<NewItemsIndicator> update) =>
        button.Having(out NewItemsIndicator mark).With(new LobbyBadge { Mark = mark, Update = update });
}
