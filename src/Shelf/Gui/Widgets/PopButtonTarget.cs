namespace Game;

/// <summary>Gives way to a press and springs back, in real time. Even the shortest tap goes all the way down.</summary>
public sealed class PopButtonTarget : Script
{
    const float ScaleDuration = 0.1f;

    /// <summary>The pressed scale, as a share of that at rest.</summary>
    public Vector3 ScaleFactor = Vector3.One;

    Vector3 rest;
    Tween? motion;
    bool isHeld, isAtBottom;

    public void OnDown()
    {
        if (!IsRunning) return;
        (isHeld, isAtBottom) = (true, false);
        ScaleTo(rest * ScaleFactor, Ease.InSine).OnComplete(() =>
        {
            isAtBottom = true;
            if (!isHeld) OnUp();
        });
    }

    public void OnUp()
    {
        isHeld = false;
        if (!isAtBottom) return;
        isAtBottom = false;
        ScaleTo(rest, Ease.OutElastic);
    }

    protected override void OnCreated() => rest = Transform.LocalScale;

    protected override void OnDeactivated()
    {
        motion?.Kill();
        (Transform.LocalScale, isAtBottom) = (rest, false);
    }

    Tween ScaleTo(Vector3 scale, Ease ease)
    {
        motion?.Kill();
        return motion = Transform.TweenScale(scale, ScaleDuration).Eased(ease).Unscaled();
    }
}
