namespace Screens;

/// <summary>Says over a tab or a card of the shop that something there only waits to be taken.</summary>
static class FreeMark
{
    /// <summary>In a wide window, whose canvas is shown smaller, so that the word can be read.</summary>
    const float WideScale = 1.3f;

    public static SceneObject Build() => Ui.QuietIndicator(Theme.Green).ByShape((it, wide) => it.Scaled(wide ? WideScale : 1));

    public static void ShowFree(this NewItemsIndicator mark, bool isFree) => mark.SetText(isFree ? Texts.Translate("shop.free") : "");
}
