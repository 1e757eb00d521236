namespace ActionKit;

public enum HealthBarTarget { Player, Enemy, Ally }

/// <summary>Says which kind of health bar a character wants and where, and leads to the bar it was given.</summary>
public sealed class HealthBarMarker : Script
{
    public HealthBarTarget TargetKind = HealthBarTarget.Enemy;

    /// <summary>From the character, along the world's axes, for one of usual size.</summary>
    public Vector3 Offset = AssignableHealthBar.UsualOffset;

    public Vector3 Place => Transform.Position + Offset * Transform.WorldScale.Y;

    /// <summary>None once that bar has gone back to its pool.</summary>
    public AssignableHealthBar? Bar { get; set; }

    public bool IsVisible { get; private set; } = true;

    public void Refresh() => Bar.Live()?.Refresh();

    /// <summary>A hidden bar stays the character's.</summary>
    public void SetVisible(bool visible)
    {
        IsVisible = visible;
        Refresh();
    }

    protected override void OnDeactivated() => IsVisible = true;
}
