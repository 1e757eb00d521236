namespace Engine;

/// <summary>
/// Rewards that burst from its object and fly in an arc to their counter, in unscaled time.
/// Currency is granted on arrival, so a flight goes on and reports its end also while hidden or inactive.
/// </summary>
public sealed class UiParticles : Component
{
    /// <summary>The share of a flight spent bursting outwards.</summary>
    const float BurstShare = 0.35f;

    /// <summary>How far the arc bulges sideways, as a share of the way.</summary>
    const float Bulge = 0.25f;

    /// <summary>How many degrees a particle tilts at most.</summary>
    const float MostTilt = 35;

    /// <summary>Turning by this from one particle to the next spreads any number of them evenly.</summary>
    const float GoldenAngle = 2.39996f;

    static readonly Movers<Flight> flights = new();

    public Sprite? Sprite;
    public Colour Colour = Colour.White;

    /// <summary>Where they fly to; it may move or change meanwhile. Without one they return to where they began.</summary>
    public UiRect? Target;

    public int BurstCount = 10;

    /// <summary>The width of a particle, and how far they scatter, in canvas units.</summary>
    public float Size = 84, Scatter = 170;

    /// <summary>Degrees, with straight up in their middle, over which they scatter.</summary>
    public float Arc = 360;

    /// <summary>How long the first one flies, and how much later the last one arrives.</summary>
    public float Seconds = 0.8f, SecondsApart = 0.45f;

    /// <summary>Off: they fly unseen.</summary>
    public bool Visible = true;

    readonly List<Flight> own = [];

    public Signal OneArrived { get; } = new();

    /// <summary>Once for each <see cref="Play"/>, after its last particle.</summary>
    public Signal AllArrived { get; } = new();

    public bool IsPlaying => own.Count > 0;

    /// <summary>Sends a burst, beside any that are under way. No event comes before the call returns.</summary>
    public void Play()
    {
        if (IsDestroyed) return;
        own.Add(new Flight(this, Math.Max(0, BurstCount)));
        flights.Join(own[^1]);
    }

    /// <summary>Brings all that are under way in at once, with their events.</summary>
    public void Stop()
    {
        foreach (var flight in own.ToArray()) flight.Advance(float.PositiveInfinity);
    }

    /// <summary>Removes all that are under way, without events.</summary>
    public void Clear() => own.Clear();

    internal static void StepAll() => flights.Step();
    internal static void Reset() => flights.Clear();

    internal void Paint(in Brush brush)
    {
        if (!Visible || Sprite is null || !IsPlaying) return;

        var from = Transform.Position.XY;
        var to = Target.IsLive() ? (Target.ScreenCentre - Screen.Size / 2) / brush.Scale : from;
        foreach (var flight in own)
        {
            for (int i = flight.Count - 1; i >= flight.Arrived; i--)
            {
                float burst = flight.Age / (Seconds * BurstShare);
                float way = Ease.InCubic.At(1 - (flight.ArrivalOf(i) - flight.Age) / (Seconds * (1 - BurstShare / 2)));
                var (sin, cos) = MathF.SinCos(MathF.IEEERemainder(i * GoldenAngle, MathF.Tau) * Arc / 360);
                var rest = from + new Vector2(sin, cos) * (Scatter * MathF.Sqrt((i + 0.5f) / flight.Count) * Ease.OutCubic.At(burst));
                var sideways = new Vector2(to.Y - rest.Y, rest.X - to.X) * MathF.CopySign(Bulge, sin);
                var place = Vector2.Lerp(rest, to, way) + sideways * (2 * way * (1 - way));
                var size = Sprite.NativeSize * (Size / Sprite.NativeSize.X * Ease.OutBack.At(burst) * (1 - way / 4));
                brush.Paint(Sprite, place, size, sin * MostTilt * (1 - way), Colour);
            }
        }
    }

    sealed class Flight(UiParticles owner, int count) : IMover
    {
        public int Count => count;
        public int Arrived { get; private set; }
        public float Age { get; private set; }
        public bool IsListed { get; set; }
        public bool IsBusy => !owner.IsDestroyed && owner.own.Contains(this);

        public float ArrivalOf(int particle) => owner.Seconds + owner.SecondsApart * particle / Math.Max(1, count - 1);

        public void Step() => Advance(Clock.RealDelta);

        public void Advance(float seconds)
        {
            Age += seconds;
            while (IsBusy && Arrived < count && Age >= ArrivalOf(Arrived))
            {
                Arrived++;
                owner.OneArrived.Raise();
            }
            if (IsBusy && Arrived == count && owner.own.Remove(this)) owner.AllArrived.Raise();
        }
    }
}
