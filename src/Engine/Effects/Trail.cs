namespace Engine;

/// <summary>A point of a trail as it is to be drawn, in world space.</summary>
public readonly record struct TrailPoint(Vector3 Position, float Width, Colour Colour);

/// <summary>A ribbon along the way that its object came. Switching it off also clears it.</summary>
public sealed class Trail : Component, IMover
{
    /// <summary>Scaled seconds that a piece of the ribbon stays.</summary>
    public float Life = 0.25f;

    /// <summary>At the head.</summary>
    public float Width = 0.3f;

    /// <summary>Multiplies the width; for effects that shrink it.</summary>
    public float WidthFactor = 1;

    /// <summary>Multiplies the width from head (0) to tail (1); unset, it tapers to a point.</summary>
    public Curve? WidthAlong;

    public Colour Colour = Colour.White;

    /// <summary>Multiplies the colour from head to tail; unset, it fades out.</summary>
    public Gradient? ColourAlong;

    /// <summary>Adds light to what lies behind instead of covering it.</summary>
    public bool Glows = true;

    /// <summary>The least distance between two points.</summary>
    public float Spacing = 0.2f;

    static readonly Movers<Trail> running = new();

    // Oldest first.
    readonly List<(Vector3 Position, float Time)> marks = [];
    TrailPoint[] drawn = [];

    /// <summary>The trails that may have points to draw.</summary>
    public static IReadOnlyList<Trail> Running => running.All;

    /// <summary>From the object to the tail: none, or at least two. Worked out at each reading: read it once a frame.</summary>
    public ReadOnlySpan<TrailPoint> Points
    {
        get
        {
            if (marks.Count == 0) return [];
            if (drawn.Length <= marks.Count) drawn = new TrailPoint[marks.Capacity + 1];

            int count = 0;
            float span = MathF.Min(Life, Clock.Now - marks[0].Time);
            drawn[count++] = PointAt(Transform.Position, 0);
            for (int i = marks.Count - 1; i >= 0; i--)
            {
                var (position, time) = i == 0 ? Tail() : marks[i];
                if (position != drawn[count - 1].Position) drawn[count++] = PointAt(position, Maths.InverseLerp(0, span, Clock.Now - time));
            }
            return count > 1 ? drawn.AsSpan(0, count) : [];
        }
    }

    bool IMover.IsListed { get; set; }
    bool IMover.IsBusy => IsRunning;

    float Expiry => Clock.Now - Life;

    /// <summary>Call it after putting the object somewhere else, or the ribbon spans the jump.</summary>
    public void Clear() => marks.Clear();

    internal static void StepAll() => running.Step();
    internal static void Reset() => running.Clear();

    protected override void OnActivated() => running.Join(this);
    protected override void OnDeactivated() => Clear();

    void IMover.Step()
    {
        var position = Transform.Position;
        if (marks.Count == 0 || Vector3.Distance(marks[^1].Position, position) >= Spacing) marks.Add((position, Clock.Now));

        // One expired mark stays, so that the tail slides towards the next instead of jumping there.
        while (marks.Count > 1 && marks[1].Time <= Expiry) marks.RemoveAt(0);
        if (marks.Count == 1 && marks[0].Time < Expiry) marks[0] = (position, Clock.Now);
    }

    (Vector3 Position, float Time) Tail() => marks.Count > 1
        ? (Vector3.Lerp(marks[0].Position, marks[1].Position, Maths.InverseLerp(marks[0].Time, marks[1].Time, Expiry)), marks[0].Time)
        : marks[0];

    TrailPoint PointAt(Vector3 position, float along) => new(
        position,
        Width * WidthFactor * (WidthAlong?.Evaluate(along) ?? 1 - along),
        Colour * (ColourAlong?.Evaluate(along) ?? Colour.White.WithAlpha(1 - along)));
}
