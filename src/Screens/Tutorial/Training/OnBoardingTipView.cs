namespace Screens;

/// <summary>A tip that lies on something, on the screen or in the world.</summary>
public sealed class OnBoardingTipView(ITipAnimation animation) : Script
{
    Transform? target;

    public void Show()
    {
        Object.Active = true;
        MoveToTarget();
        animation.Play();
    }

    public void Hide()
    {
        Object.Active = false;
        animation.Stop();
    }

    public void EnableTarget(bool state) => target?.Object.Active = state;

    public void SetTarget(Transform? stick) => target = stick;

    // The window may be resized under it.
    protected override void OnLateFrame(float dt) => MoveToTarget();

    void MoveToTarget()
    {
        if (!target.IsLive() || UiRect.Canvas is not { } canvas) return;
        var place = target.Get<UiRect>()?.ScreenCentre ?? Camera.Main?.WorldToScreen(target.Position).XY;
        if (place is { } point) Transform.Position = new(canvas.FromScreen(point), 0);
    }
}

/// <summary>Plays over a tip again and again.</summary>
public interface ITipAnimation
{
    void Play();
    void Stop();
}
