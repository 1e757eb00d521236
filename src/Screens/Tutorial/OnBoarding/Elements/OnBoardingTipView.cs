namespace Screens;

/// <summary>A tip that lies on something, on the screen or in the world.</summary>
public sealed class OnBoardingTipView : Script
{
    public Transform? TargetTransform;
    public ITipAnimation? TipAnimation;

    public void Show()
    {
        Object.Active = true;
        MoveToTarget();
        TipAnimation?.Play();
    }

    public void Hide()
    {
        Object.Active = false;
        TipAnimation?.Stop();
    }

    public void EnableTarget(bool state) => TargetTransform?.Object.Active = state;

    public void SetTarget(Transform? target) => TargetTransform = target;

    // The window may be resized under it.
    protected override void OnLateFrame(float dt) => MoveToTarget();

    void MoveToTarget()
    {
        if (!TargetTransform.IsLive() || UiRect.Canvas is not { } canvas) return;
        var place = TargetTransform.Get<UiRect>()?.ScreenCentre ?? Camera.Main?.WorldToScreen(TargetTransform.Position).XY;
        if (place is { } point) Transform.Position = new(canvas.FromScreen(point), 0);
    }
}

/// <summary>Plays over a tip again and again.</summary>
public interface ITipAnimation
{
    void Play();
    void Stop();
}
