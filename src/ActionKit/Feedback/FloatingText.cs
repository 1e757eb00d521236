namespace ActionKit;

/// <summary>One number on its way: it pops up, rises a little too far, settles and fades. It stays over its place in the world.</summary>
sealed class FloatingText(Label label)
{
    /// <summary>Shares of its life: until it has its size, until it has risen, and from which it fades.</summary>
    const float Popped = 0.25f, Risen = 0.6f, FadesFrom = 0.7f;

    /// <summary>The share of its size with which it appears, and to which it shrinks while fading.</summary>
    const float SmallestShare = 0.5f;

    /// <summary>Sizes come in this many steps a unit, since letters are kept ready for each size they were drawn in.</summary>
    const float SizeSteps = 10;

    Transform? bearer;
    Vector3 place, fromBearer;
    Vector2 way;
    Colour first, last;
    float size, age;
    int digits;

    /// <summary>It tells of the player's own health, and gives way to no other kind.</summary>
    public bool IsUrgent { get; set; }

    /// <summary>Canvas units above its place from which it sets out.</summary>
    public float Raised { get; set; }

    /// <summary>On the canvas.</summary>
    public Vector2 Centre => label.Transform.Position.XY;

    /// <summary>The share of its life that has passed.</summary>
    public float Age => age;

    public bool IsOver => age >= 1;

    public void Begin(ReadOnlySpan<char> text, Vector3 at, Vector2 drift, float scale, Gradient colours)
    {
        place = at;
        way = drift;
        size = scale;
        age = 0;
        first = colours.Evaluate(0);
        last = colours.Evaluate(1);
        digits = text.Length;
        label.SetText(text);
        label.TakesTouches = false;
        label.Alpha = 0;
        label.Object.ChildIndex = int.MaxValue;
        label.Object.Active = true;
    }

    /// <summary>It keeps its distance from that one, for as long as it is there.</summary>
    public void Follow(Transform? whom)
    {
        bearer = whom;
        if (whom is not null) fromBearer = place - whom.Position;
    }

    public void Advance(float share, Camera? camera, Canvas? canvas)
    {
        age += share;
        float fading = Maths.InverseLerp(FadesFrom, 1, age);
        float grown = float.Lerp(SmallestShare, 1, Ease.OutBack.At(Maths.Clamp01(age / Popped)) - fading);
        label.Transform.LocalScale = new(MathF.Round(size * grown * SizeSteps) / SizeSteps);
        var colour = Colour.Lerp(first, last, Maths.Clamp01(age));
        label.Colour = colour.WithAlpha(colour.A * (1 - fading * fading));

        // A pool may soon hand it out again elsewhere.
        if (bearer?.Object.Live() is { ActiveInScene: true }) place = bearer.Position + fromBearer;
        else bearer = null;
        if (camera is null || canvas is null) return;
        // It is in its lane from the start: on the way there it would cross its neighbour.
        var drift = way with { Y = Raised + way.Y * Ease.OutBack.At(Maths.Clamp01(age / Risen)) };
        label.Transform.Position = new(camera.WorldToCanvas(place, canvas) + drift, 0);
    }

    /// <summary>The canvas units that it covers when full-grown.</summary>
    public Vector2 Extent(Vector2 digit) => digit * new Vector2(digits, 1) * size;

    public void Hide() => label.Object.Active = false;
}
