/*
 * Builds a button whose video icon shows only while a click costs an advertisement. UpdateAdButton
 * sets text, callback and cost together; UpdateCost serves alone when only the cost changes.
 */
namespace Screens;

/// <summary>The button of an offer that costs an advertisement, or nothing.</summary>
public sealed class AdButton : Component
{
    internal Button Button = null!;
    internal Label? AdText;
    internal SceneObject[] FreeElements = [], AdActiveElements = [];

    Action? onClick;

    public static SceneObject Build()
    {
        var ad = new AdButton();
        var caption = Ui.Row(Ui.Label(size: Theme.ButtonText).As(out ad.AdText), Ui.Icon("icons/video", 80).As(out var video));
        ad.AdActiveElements = [video];
        return Ui.Button(Theme.Green, Theme.Radius, caption.Pinned(Alignment.Centre, y: 4)).As(out ad.Button).With(ad);
    }

    /// <summary>A text or a callback that is not given stays as it was.</summary>
    public void UpdateAdButton(bool enabled, string? buttonText, bool isFree, Action? onClickCallback)
    {
        // A button that is switched off keeps its old text, callback and cost.
        Button.Object.Active = enabled;
        if (!enabled) return;
        if (buttonText is not null) AdText?.Text = buttonText;
        onClick = onClickCallback ?? onClick;
        UpdateCost(isFree);
    }

    public void UpdateCost(bool isFree)
    {
        Button.Costs = !isFree;
        foreach (var element in FreeElements) element.Active = isFree;
        foreach (var element in AdActiveElements) element.Active = !isFree;
    }

    /// <summary>
    /// Hooked once, it reads the field at each click, so a new callback replaces the old one
    /// instead of running beside it.
    /// </summary>
    protected override void OnCreated() => Button.Clicked.AddFixed(() => onClick?.Invoke());
}
