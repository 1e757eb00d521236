namespace Screens;

/// <summary>A ring that runs out around the seconds left. It ticks, then beats like a heart, and shakes through its last second.</summary>
public sealed class ReviveCountdown : GUITimerView
{
    public Image Ring = null!;
    public Label Seconds = null!;
    /// <summary>Lies behind the ring and flares with every beat.</summary>
    public Image Alarm = null!;
    public Colour Calm, Urgent;
    /// <summary>The heart beats from this many seconds on.</summary>
    public int UrgentFrom = 3;
    /// <summary>How much the ring swells at a beat, and how far it shakes in the last second.</summary>
    public float Swell = 0.2f, Shake = 14;
    /// <summary>Beats in the last second.</summary>
    public int LastBeats = 3;
    public AssetRef<AudioClip> TickSound, BeatSound;

    int? lastBeat;

    public override void UpdateTimer(float time, float elapsedTime)
    {
        float left = time - elapsedTime;
        bool isUrgent = left <= UrgentFrom, isLast = left <= 1;

        // The fraction falls from 1 to 0 between two beats.
        float beats = isLast ? (left - 1) * LastBeats + 1 : left, fresh = Ease.InCubic.At(beats - MathF.Ceiling(beats) + 1);
        if (Maths.CeilToInt(beats) != lastBeat)
        {
            lastBeat = Maths.CeilToInt(beats);
            Seconds.SetNumber(Maths.CeilToInt(left));
            Audio.Play(isUrgent ? BeatSound : TickSound);
        }

        (Ring.Fill, Ring.Colour) = (left / time, isUrgent ? Urgent : Calm);
        Alarm.Colour = Urgent.WithAlpha(isLast ? 1 : isUrgent ? fresh : 0);
        Seconds.Transform.LocalScale = new(1 + (isUrgent ? 2 : 1) * Swell * fresh);
        Ring.Transform.LocalScale = new(1 + (isUrgent ? Swell * fresh : 0));
        Seconds.UiRect.AnchoredPosition = isLast ? new(Rand.Range(-Shake, Shake), Rand.Range(-Shake, Shake)) : Vector2.Zero;
    }

    public override void Show() => (Object.Active, lastBeat) = (true, null);
    public override void Hide() => Object.Active = false;
}
