namespace Screens;

/// <summary>
/// A ring that runs out around the seconds left. The robot's heart beats softly meanwhile. Near the end the ring ticks, then the heart
/// beats loud, and the ring shakes through its last second.
/// </summary>
public sealed class ReviveCountdown : GUITimerView
{
    const float Size = 300, Rim = 30;

    /// <summary>It ticks from the first of these many seconds on, and from the second the heart beats loud.</summary>
    const int HeardFrom = 10, UrgentFrom = 3;

    /// <summary>Beats in the last second.</summary>
    const int LastBeats = 3;

    /// <summary>How much the ring swells at a beat.</summary>
    const float Swell = 0.2f;

    /// <summary>How far the ring shakes in the last second.</summary>
    const float Shake = 14;

    static readonly Colour Calm = Theme.Gold, Urgent = Theme.Red.Bottom;

    Image ring = null!;
    Label seconds = null!;

    /// <summary>Lies behind the ring and flares with every beat.</summary>
    Image alarm = null!;

    int? lastBeat;

    public static SceneObject Build()
    {
        var countdown = new ReviveCountdown();
        var dial = Ui.Box("Countdown").Sized(Size).Holding(
            Ui.Image(Lights.Glow).Tinted(default).Sized(4 * Size).As(out countdown.alarm),
            Ui.Image(Plates.Rounded(Size / 2)).Tinted(Theme.Ink).Stretched(),
            Ui.Image(Plates.Rounded(Size / 2 - Theme.Lift)).Stretched(Theme.Lift).As(out countdown.ring),
            Ui.Image(Plates.Face(Theme.Night, Size / 2 - Rim, glossy: false)).Stretched(Rim),
            Ui.Label(size: 144).Sized(Size).As(out countdown.seconds));
        countdown.ring.FillMethod = FillMethod.Round;
        return dial.With(countdown);
    }

    public override void UpdateTimer(float time, float elapsedTime)
    {
        float left = time - elapsedTime;
        bool isUrgent = left <= UrgentFrom, isLast = left <= 1;

        // The fraction falls from 1 to 0 between two beats.
        float beats = isLast ? (left - 1) * LastBeats + 1 : left, fresh = Ease.InCubic.At(beats - MathF.Ceiling(beats) + 1);
        if (Maths.CeilToInt(beats) != lastBeat)
        {
            lastBeat = Maths.CeilToInt(beats);
            int second = Maths.CeilToInt(left);
            seconds.SetNumber(second);
            if (isUrgent) Audio.Play("sounds/heartbeat");
            else if (second % RestingHeart.Pause == 0) RestingHeart.Beat();
            if (!isUrgent && left <= HeardFrom) Audio.Play("sounds/tick");
        }

        (ring.Fill, ring.Colour) = (left / time, isUrgent ? Urgent : Calm);
        alarm.Colour = Urgent.WithAlpha(isLast ? 1 : isUrgent ? fresh : 0);
        seconds.Transform.LocalScale = new(1 + (isUrgent ? 2 : 1) * Swell * fresh);
        ring.Transform.LocalScale = new(1 + (isUrgent ? Swell * fresh : 0));
        seconds.UiRect.AnchoredPosition = isLast ? new(Rand.Range(-Shake, Shake), Rand.Range(-Shake, Shake)) : Vector2.Zero;
    }

    public override void Show() => (Object.Active, lastBeat) = (true, null);
    public override void Hide() => Object.Active = false;
}
