namespace Screens;

/// <summary>Won items in a wheel of light. Put it last into a popup: it is unseen until its script shows it, and a click ends it.</summary>
static class EquipSplashView
{
    const float ContentGap = 110;

    public static SceneObject Build()
    {
        var splash = new EquipSplash { CellTemplate = new(ItemDialog.Item) };
        var content = Ui.Column(ContentGap,
            Ui.Title("equipSplash.title", Theme.HeadlineText),
            Ui.Row(gap: 2 * Theme.Margin).As(out splash.ContentRoot),
            Ui.Button("collected.ok", Theme.Yellow).Calls<EquipSplash>(it => it.Hide()));
        var page = Ui.Overlay(Ui.Box().Holding(RewardDialogs.Light(Theme.Gold), content)).Dimming(0.92f).Inactive();
        page.Find(Ui.Blocker)!.Calls<EquipSplash>(it => it.Hide());

        var root = Ui.Box("EquipSplash").Stretched().Holding(page);
        splash.ShowFeedbacks = [root.Add(new FeedbackPlayer(new ActivateFeedback(page), new SoundFeedback("sounds/reward")))];
        splash.HideFeedbacks = [root.Add(new FeedbackPlayer(new ActivateFeedback(page, active: false)))];
        return root.With(splash);
    }
}
