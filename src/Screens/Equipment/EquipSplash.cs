namespace Screens;

/// <summary>
/// Presents equipment that has just been won, in a wheel of light over the popup that gave it.
/// Put it last into that popup: it is unseen until it is initialized, and a click ends it.
/// </summary>
public sealed class EquipSplash : Component
{
    const float ContentGap = 110, Dimming = 0.92f;

    internal SceneObject ContentRoot = null!;
    FeedbackPlayer showFeedback = null!, hideFeedback = null!;

    public static SceneObject Build()
    {
        var splash = new EquipSplash();
        var content = Ui.Column(ContentGap,
            Ui.Title("equipSplash.title", Theme.HeadlineText),
            Ui.Row(gap: 2 * Theme.Margin).As(out splash.ContentRoot),
            Ui.Button("collected.ok", Theme.Green).Calls<EquipSplash>(it => it.Hide()));
        var page = Ui.Overlay(Ui.Box().Holding(TurningRays.Build(Theme.Gold), content)).Dimming(Dimming).Inactive();
        page.Find(Ui.Blocker)!.Calls<EquipSplash>(it => it.Hide());

        splash.showFeedback = new(new ActivateFeedback(page), new SoundFeedback("sounds/reward"));
        splash.hideFeedback = new(new ActivateFeedback(page, active: false));
        return Ui.Box("EquipSplash").Stretched().Holding(page).With(splash.showFeedback).With(splash.hideFeedback).With(splash);
    }

    public void Initialize(IReadOnlyList<IEquipment> items, CancellationToken token)
    {
        var cells = ContentRoot.KeepChildren<EquippedEquipmentElement>(items.Count, new(EquippedEquipmentElement.Showpiece));
        foreach (var (cell, item) in cells.Zip(items)) cell.Initialize(item, token);
        showFeedback.Play();
    }

    public void Hide() => hideFeedback.Play();
}
