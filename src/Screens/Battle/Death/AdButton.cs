namespace Screens;

/// <summary>The button of an offer that costs an advertisement, or nothing.</summary>
public sealed class AdButton : Component
{
    public Button Button = null!;
    public Label? AdText;
    public SceneObject[] FreeElements = [], AdActiveElements = [];

    Action? onClick;

    /// <summary>A text or a callback that is not given stays as it was.</summary>
    public void UpdateAdButton(bool enabled, string? buttonText, bool isFree, Action? onClickCallback)
    {
        Button.Object.Active = enabled;
        if (!enabled) return;
        if (buttonText is not null) AdText?.Text = buttonText;
        UpdateCallback(onClickCallback);
        UpdateCost(isFree);
    }

    public void UpdateCallback(Action? onClickCallback) => onClick = onClickCallback ?? onClick;

    public void UpdateCost(bool isFree)
    {
        foreach (var element in FreeElements) element.Active = isFree;
        foreach (var element in AdActiveElements) element.Active = !isFree;
    }

    public void OnButtonClicked() => onClick?.Invoke();

    protected override void OnCreated() => Button.Clicked.AddFixed(OnButtonClicked);
}
