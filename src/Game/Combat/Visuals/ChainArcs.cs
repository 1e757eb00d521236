using ActionKit;

namespace Game;

/// <summary>Shows each hit of the damage spot beside it as a bolt that crackles from target to target.</summary>
public sealed class ChainArcs : Script
{
    /// <summary>Seconds between two shapes of the bolt.</summary>
    const float Crackle = 0.05f;

    /// <summary>Pieces down from the source, and of each jump: the same at any distance, so a second bolt needs no new ones.</summary>
    const int SourcePieces = 12, JumpPieces = 4;

    /// <summary>How long a bolt is seen; it grows thinner all that time.</summary>
    const float Seconds = 0.35f;

    /// <summary>A straight stretch, one unit long along z about its middle.</summary>
    public Template Piece = null!;

    /// <summary>From the first target to where the bolt comes from.</summary>
    public Vector3 Source;

    /// <summary>The height above a target's feet at which an arc ends.</summary>
    public float Height = 0.9f;

    /// <summary>How far a kink may lie off the line, in lengths of a piece.</summary>
    public float Jaggedness = 0.55f;

    /// <summary>Played at each target.</summary>
    public FeedbackPlayer? TargetFeedback;

    // Not the shared generator: a bolt's shape must not change how a seeded battle goes.
    readonly Random chance = new(0);
    readonly List<Vector3> stops = [];
    readonly List<Transform> pieces = [];
    float age, nextShape;
    int shown;

    protected override void OnCreated() => Require<DamageSpot>().Struck.Add(Strike);

    protected override void OnActivated() => Hide();

    protected override void OnFrame(float dt)
    {
        if (stops.Count == 0) return;
        age += dt;
        if (age >= Seconds) Hide();
        else if (age >= nextShape) Shape();
    }

    void Strike(IReadOnlyList<Health> targets)
    {
        Hide();
        if (targets.Count == 0) return;

        stops.Add(targets[0].Transform.Position + Source);
        for (int i = 0; i < targets.Count; i++)
        {
            stops.Add(targets[i].Transform.Position + Vector3.Up * Height);
            TargetFeedback?.PlayAt(stops[^1]);
        }
        age = 0;
        Shape();
    }

    void Shape()
    {
        (nextShape, shown) = (age + Crackle, 0);
        for (int i = 1; i < stops.Count; i++) Link(stops[i - 1], stops[i], i == 1 ? SourcePieces : JumpPieces);
    }

    void Link(Vector3 from, Vector3 to, int count)
    {
        var aside = Vector3.Cross(to - from, Camera.Main?.Transform.Forward ?? Vector3.Down) * (Jaggedness / count);
        if (chance.Next(2) == 0) aside = -aside;

        var start = from;
        for (int i = 1; i <= count; i++, aside = -aside)
        {
            var end = i == count ? to : Vector3.Lerp(from, to, (float)i / count) + aside * chance.NextSingle();
            Lay(start, end);
            start = end;
        }
    }

    void Lay(Vector3 from, Vector3 to)
    {
        if (shown == pieces.Count) pieces.Add(Objects.Create(Piece, Object).Transform);
        var piece = pieces[shown++];
        float thickness = 1 - age * age / (Seconds * Seconds);
        (piece.Position, piece.Forward) = ((from + to) / 2, to - from);
        piece.LocalScale = new(thickness, thickness, Vector3.Distance(from, to));
        piece.Object.Active = true;
    }

    void Hide()
    {
        stops.Clear();
        foreach (var piece in pieces) piece.Object.Active = false;
    }
}
