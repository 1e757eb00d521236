namespace Screens;

/// <summary>Says over a tab or a card of the shop that something there only waits to be taken.</summary>
static class FreeMark
{
    public static SceneObject Build() => Ui.QuietIndicator(Theme.Green);

    public static void ShowFree(this NewItemsIndicator mark, bool isFree) => mark.SetText(isFree ? Texts.Translate("shop.free") : "");
}
