using System.Collections;

namespace Screens;

/// <summary>The album: a tab of enemies and a tab of cards, down the left of a wide window or along the bottom of a tall one.</summary>
public sealed class CollectionPopup : GUIPopup
{
    const float RailWidth = 340, TallTab = 184, WideTab = 280, AllHeight = 132;

    /// <summary>Whole lists in a second.</summary>
    const float ScrollSpeed = 0.7f;

    /// <summary>The bestiary first.</summary>
    CollectionSwitchButton[] collectionSwitchButtons = [];

    /// <summary>Both pages share it.</summary>
    ScrollView scroll = null!;

    Button takeAll = null!;

    int currentActiveIndex;
    Tween? scrollTween;

    ICollectionContext? Chosen => collectionSwitchButtons[currentActiveIndex].Context;

    public static SceneObject Build()
    {
        var (enemies, cards) = (new BestiarySwitchButton(), new AbilityUsageSwitchButton());
        var popup = new CollectionPopup { collectionSwitchButtons = [enemies, cards], scroll = new() };
        var pages = Ui.Box("Scroll").Stretched(0, 0, Theme.Border, Theme.Border).With(new Mask())
            .Holding(enemies.Page("album.enemies.how", popup.scroll).Inactive(), cards.Page("album.cards.how", popup.scroll).Inactive())
            .With(popup.scroll);
        var all = TakeAll
            .Build<CollectionPopup>(() => popup.Chosen?.CountNewElements() ?? 0, it => it.TakeAllCoins(), out var watch, fewest: 1)
            .As(out popup.takeAll);
        var book = Ui.Column(Theme.Gap / 2,
                Ui.Image(Plates.Well(Theme.Radius)).Named("Book").Holding(pages).Filling().Flexible(),
                all.Sized(504, AllHeight))
            .ByShape(
                tall => tall.Stretched(-Theme.Lift, -Theme.Lift, 0, TallTab + Theme.Gap),
                wide => wide.Stretched(RailWidth + Theme.Margin, 0, 0, 0));
        var rail = Ui.Grid(2, default, Theme.Gap, enemies.Tab("album.enemies", "icons/skull"), cards.Tab("album.cards", "icons/upgrade"))
            .ByShape((it, wide) =>
            {
                var grid = it.Anchored(wide ? Alignment.TopLeft : Alignment.Bottom).Require<Grid>();
                grid.Columns = wide ? 1 : 2;
                grid.CellSize = wide ? new(RailWidth, WideTab) : new(504, TallTab);
            });
        return Ui.Page(PopupType.CollectionPopup, "lobby.collection", Ui.Box().Holding(book, rail).With(watch), popup, Theme.Green,
            [Currency.Energy, Currency.Coins, Currency.Gems]);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        foreach (var (index, button) in collectionSwitchButtons.Index())
            Listen(button.OnClicked, () => OnCollectionSwitchButtonClicked(index));
        Run(OpenFirst());
    }

    protected override void OnDeactivated() => scrollTween?.Kill();

    /// <summary>With nothing to take the keys begin on the tab that is open.</summary>
    protected override void OnFrame(float dt) => Require<FocusScope>().First =
        takeAll.Object.Active ? takeAll : collectionSwitchButtons[currentActiveIndex].Require<Button>();

    internal void OnCollectionSwitchButtonClicked(int buttonIndex)
    {
        if (buttonIndex == currentActiveIndex || collectionSwitchButtons.ElementAtOrDefault(buttonIndex) is not { } chosen) return;
        scrollTween?.Kill();
        collectionSwitchButtons[currentActiveIndex].SetActive(false);
        chosen.SetActive(true);
        currentActiveIndex = buttonIndex;
        scroll.VerticalPosition = 1;
    }

    /// <summary>The page that has something to take, or that of the enemies.</summary>
    IEnumerator OpenFirst()
    {
        // The frame that builds the popup is long enough without the first cells.
        yield return null;
        currentActiveIndex = Math.Max(0, Array.FindIndex(collectionSwitchButtons, static tab => tab.Require<Button>().Gives));
        var first = collectionSwitchButtons[currentActiveIndex];
        first.SetActive(true);
        yield return Wait.Until(() => first.IsInitialized);

        // The cells have their places only when the layout has settled.
        yield return null;
        yield return null;
        if (collectionSwitchButtons[currentActiveIndex] != first) yield break;
        if (first.Context!.TryFindNewElement(out var element)) ScrollToElement(element);
    }

    /// <summary>Brings it to the middle of the window, as far as the list's ends allow.</summary>
    void ScrollToElement(UiRect element)
    {
        scrollTween?.Kill();
        float current = scroll.VerticalPosition, target = scroll.PositionOf(element).Y;
        scrollTween = scroll.TweenVertical(target, MathF.Abs(current - target) / ScrollSpeed).Eased(Ease.InOutCubic);
    }

    void TakeAllCoins()
    {
        if (!IsHidden) Chosen?.TakeAll(from: collectionSwitchButtons[currentActiveIndex]);
    }
}
