namespace Engine;

/// <summary>
/// Each time it is shown, its children rise into view row by row. Only their picture moves:
/// they can be measured, copied and pressed from the start.
/// </summary>
public sealed class StaggeredEntry : Component
{
    /// <summary>Later rows come together, so that a list opened far down does not stay empty.</summary>
    const int MostRows = 12;

    public float SecondsApart = 0.03f, SecondsEach = 0.22f;

    /// <summary>How far a row rises, in canvas units.</summary>
    public float Rise = 48;

    float began;

    public bool IsPlaying => IsRunning && Clock.RealNow - began < SecondsEach + MostRows * SecondsApart;

    /// <summary>Again, for a list that was filled anew.</summary>
    public void Play() => began = Clock.RealNow;

    internal (Brush Brush, float Alpha) ForRow(int row, in Brush brush)
    {
        float progress = (Clock.RealNow - began - Math.Min(row, MostRows) * SecondsApart) / SecondsEach;
        return (brush.Shifted(new(0, Rise * (Ease.OutBack.At(progress) - 1))), Ease.OutCubic.At(progress));
    }

    protected override void OnActivated() => Play();
}
