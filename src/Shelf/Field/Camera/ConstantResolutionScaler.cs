namespace Game;

/// <summary>Has the scene drawn at a fixed share of the window's resolution.</summary>
public sealed class ConstantResolutionScaler : Script
{
    public float Scale = 1;

    public void ApplyScale()
    {
        Screen.RenderScale = Scale;
        Log.Info($"Current Resolution:{Maths.CeilToInt(Scale * Screen.Width)} x {Maths.CeilToInt(Scale * Screen.Height)} Scale: {Scale}");
    }

    protected override void OnStarted() => ApplyScale();
}
