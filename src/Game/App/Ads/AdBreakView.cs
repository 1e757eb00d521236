namespace Game;

/// <summary>Covers the game during a rewarded advertisement and counts down to the reward. It takes all input until it has gone.</summary>
public sealed class AdBreakView : Script
{
    const float FadeSeconds = 0.15f;

    /// <summary>They are shown in turn.</summary>
    public SceneObject[] Spots = [];

    public UiGroup Cover = null!;
    public Slider Progress = null!;
    public Label SecondsLeft = null!;

    /// <summary>Played as each second passes.</summary>
    public AssetRef<AudioClip> Tick;

    float startTime, length;
    int shownSeconds;

    /// <param name="seconds">Real ones.</param>
    /// <param name="turn">Chooses the spot. It may go on beyond their number.</param>
    public void Play(float seconds, int turn)
    {
        (startTime, length) = (Clock.RealNow, seconds);
        Spots[turn % Spots.Length].Active = true;
        Cover.Alpha = 0;
        Fade(to: 1);
        Count();
    }

    public void Close() => Fade(to: 0).OnComplete(() => Objects.Destroy(Object));

    protected override void OnActivated() => Input.MutedBy = this;

    protected override void OnFrame(float dt) => Count();

    Tween Fade(float to) => Cover.TweenAlpha(to, FadeSeconds).Unscaled();

    void Count()
    {
        float elapsed = Clock.RealNow - startTime;
        Progress.Fraction = Maths.InverseLerp(0, length, elapsed);

        int seconds = Math.Max(1, Maths.CeilToInt(length - elapsed));
        if (seconds < shownSeconds) Audio.Play(Tick);
        SecondsLeft.SetNumber(shownSeconds = seconds);
    }
}
