namespace Game;

/// <summary>The whole seconds that are left, as a number that pops when it changes.</summary>
public sealed class BouncyTextTimer : GUITimerView
{
    public Label Text = null!;
    public float PeakScale = 1.3f;

    /// <summary>Real seconds of one bounce; the number changes at its peak.</summary>
    public float Duration = 0.2f;

    Tween? bounce;
    int? shown;

    public override void UpdateTimer(float time, float elapsedTime)
    {
        int left = Maths.CeilToInt(time - elapsedTime);
        if (left != shown) UpdateText(left);
    }

    public void UpdateText(int time)
    {
        shown = time;
        bounce?.Complete();
        bounce = Tweens.Sequence().Append(Text.Transform.TweenScale(PeakScale, Duration / 2)).Call(() => Text.SetNumber(time))
            .Append(Text.Transform.TweenScale(1, Duration / 2)).Unscaled().BindTo(this);
    }

    public override void Show()
    {
        bounce?.Complete();
        Object.Active = true;
        Text.Text = "";
        shown = null;
    }

    public override void Hide() => Object.Active = false;
}
