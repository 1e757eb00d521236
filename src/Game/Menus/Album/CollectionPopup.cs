using System.Collections;

namespace Game;

/// <summary>The album: a tab of enemies and a tab of cards, in one scroll view.</summary>
public sealed class CollectionPopup : GUIPopup
{
    public ScrollView Scroll = null!;

    /// <summary>The bestiary first.</summary>
    public CollectionSwitchButton[] CollectionSwitchButtons = [];

    /// <summary>Whole lists in a second.</summary>
    public float ScrollSpeed = 0.7f;

    int currentActiveIndex;
    Tween? scrollTween;

    public void OnCollectionSwitchButtonClicked(int buttonIndex)
    {
        if (buttonIndex == currentActiveIndex || CollectionSwitchButtons.ElementAtOrDefault(buttonIndex) is not { } chosen) return;
        scrollTween?.Kill();
        CollectionSwitchButtons[currentActiveIndex].SetActive(false);
        chosen.SetActive(true);
        currentActiveIndex = buttonIndex;
        Scroll.VerticalPosition = 1;
    }

    /// <summary>Brings it to the middle of the window, as far as the list's ends allow.</summary>
    public void ScrollToElement(UiRect element)
    {
        scrollTween?.Kill();
        float current = Scroll.VerticalPosition, target = Scroll.PositionOf(element).Y;
        scrollTween = Scroll.TweenVertical(target, MathF.Abs(current - target) / ScrollSpeed).Eased(Ease.InOutCubic);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        foreach (var (index, button) in CollectionSwitchButtons.Index())
        {
            button.Initialize(index);
            Listen<Action>(() => OnCollectionSwitchButtonClicked(index), it => button.OnClicked += it, it => button.OnClicked -= it);
        }
        Run(OpenBestiary());
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        scrollTween?.Kill();
    }

    IEnumerator OpenBestiary()
    {
        // The frame that builds the popup is long enough without the first cells.
        yield return null;
        var bestiary = CollectionSwitchButtons[0];
        bestiary.SetActive(true);
        yield return Wait.Until(() => bestiary.IsInitialized);

        // The cells have their places only when the layout has settled.
        yield return null;
        yield return null;
        if (currentActiveIndex == 0 && bestiary.Context!.TryFindNewElement(out var element)) ScrollToElement(element);
    }
}
