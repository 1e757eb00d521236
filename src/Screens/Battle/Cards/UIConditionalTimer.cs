/*
 * Builds a card that works as a button and reports a press through OnToggle without changing its
 * own look. Whoever listens answers with UpdateState and feeds the number through UpdateTimer.
 * Show and Hide only scale the card, so its on or off state outlasts them.
 */
namespace Screens;

/// <summary>The switch of the automatic pick, with a countdown that shows while it is on.</summary>
public sealed class UIConditionalTimer : Component
{
    TwoStateActiveElement toggle = null!;
    Label countdown = null!;
    Tween? scaling;

    public Signal OnToggle { get; } = new();

    public static SceneObject Build()
    {
        const float BoxSize = 60;
        var timer = new UIConditionalTimer();
        var line = Ui.Row(gap: 16,
            Ui.Image(Plates.Well(16)).Sized(BoxSize).Holding(Ui.Icon("icons/check", BoxSize).As(out var tick)),
            Ui.Text("cards.auto", Theme.BodyText).As(out var caption),
            Ui.Label(size: Theme.BodyText).Tinted(Theme.Gold).As(out timer.countdown));
        return Ui.Card(Theme.Night, line).Named("cards.auto").Sized(500, 104)
            .With(new TwoStateActiveElement { Active = tick, Inactive = caption }).As(out timer.toggle).With(timer)
            .Calls<UIConditionalTimer>(it => it.OnToggleButton());
    }

    public void Show() => ScaleTo(1);

    /// <summary>Goes as the reroll button does, for there is nothing left to choose.</summary>
    public void Hide() => ScaleTo(0);

    public void UpdateState(bool isActive)
    {
        // The countdown is switched with the tick, while the caption stands for the other state.
        countdown.Object.Active = isActive;
        toggle.SetActive(isActive);
    }

    public void UpdateTimer(int time) => countdown.Text = Texts.Format("cards.auto.in", time);

    void ScaleTo(float scale)
    {
        // A Hide soon after a Show would else leave two tweens pulling at the same scale.
        scaling?.Kill();
        scaling = Transform.TweenScale(scale, RerollButtonUIElement.ScaleSeconds).Unscaled().BindTo(this);
    }

    void OnToggleButton() => OnToggle.Raise();
}
