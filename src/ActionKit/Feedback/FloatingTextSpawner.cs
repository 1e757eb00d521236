using System.Globalization;

namespace ActionKit;

/// <summary>May change how a number is shown. The gradient's ends are read at once, so one gradient can serve every call.</summary>
public delegate void PrepareText(ReadOnlySpan<char> text, ref float intensity, ref bool forceColour, ref Gradient gradient);

/// <summary>Lets damage numbers jump out of whatever is hit. Sits on a rectangle of the battle's canvas.</summary>
public sealed class FloatingTextSpawner : KitSingleton<FloatingTextSpawner>, IBusListener<DamageTakenEvent>
{
    /// <summary>Health and damage are shown this many times as large as they are reckoned.</summary>
    public const float DisplayFactor = 10;

    /// <summary>How much larger a critical hit is.</summary>
    const float CriticalScale = 1.5f;

    /// <summary>Where numbers end up, in shares of scatter and rise. Taken in turn, so that six in a row cover each other little.</summary>
    static readonly Vector2[] Lanes = [new(-1, 1), new(1, 0.7f), new(-1, 0.4f), new(1, 1), new(-1, 0.7f), new(1, 0.4f)];

    /// <summary>The share of the rise that a number beside a player takes: below the health bar.</summary>
    const float LossRise = 0.4f;

    /// <summary>An inactive label of which every number is a copy.</summary>
    public Label? Specimen;

    /// <summary>Most numbers alive at once; the oldest is reused.</summary>
    public int MostAtOnce = 40;

    /// <summary>
    /// The share of its life for which a number gives way to no newer one. In a crowd, numbers would only flicker without it.
    /// </summary>
    public float LeastLife;

    /// <summary>Canvas units that one digit needs. Numbers give way to newer ones and to the player; at zero, to nothing.</summary>
    public Vector2 DigitSize;

    /// <summary>Seconds that a number is seen.</summary>
    public float Lifetime = 0.7f;

    /// <summary>World units above the place of the hit at which it appears.</summary>
    public float Height = 2.3f;

    /// <summary>Canvas units that it rises at most.</summary>
    public float Rise = 170;

    /// <summary>Canvas units that it strays to the side, so that numbers in quick succession can all be read.</summary>
    public float Scatter = 58;

    public Gradient CriticalColour = Gradient.Of(Colour.Hex(0xFFD83D));

    /// <summary>Forced on what a player takes; unset, that looks like any other hit.</summary>
    public Gradient? PlayerColour;

    /// <summary>The least size of a number in that colour, which is shown as a loss.</summary>
    public float PlayerScale = 1;

    /// <summary>
    /// Canvas units between the middle of a player and the number of its loss, which stays beside it; at zero it flies like any.
    /// </summary>
    public float PlayerClearance;

    /// <summary>One for each <see cref="NumberColour"/>.</summary>
    public Gradient[] Colours =
    [
        Gradient.Of(Colour.White), Gradient.Of(Colour.Hex(0xFF8A3D)), Gradient.Of(Colour.Hex(0xA6F04A)), Gradient.Of(Colour.Hex(0x7FD8FF)),
    ];

    /// <summary>The oldest first.</summary>
    readonly List<FloatingText> shown = [];

    readonly Stack<FloatingText> spare = [];
    int lane;

    /// <summary>Raised before each number. Criticals, and all that are not plain, arrive with their colour forced.</summary>
    public PrepareText? PrepareSpawn;

    /// <summary>Nothing for an amount that would read 0.</summary>
    /// <param name="bearer">Whom the number follows.</param>
    /// <param name="tag">A bar that it must not slide under.</param>
    public void Spawn(
        float damage, Vector3 position, bool critical = false, NumberColour kind = NumberColour.Plain, Gradient? colour = null,
        Transform? bearer = null, UiRect? tag = null)
    {
        int number = Maths.RoundToInt(MathF.Min(damage * DisplayFactor, 999_999_999));
        if (number <= 0 || !IsRunning || Specimen is null || MostAtOnce <= 0) return;

        if (shown.Count >= MostAtOnce && !MakeRoom(isUrgent: colour is not null)) return;

        Span<char> signed = stackalloc char[16];
        (-number).TryFormat(signed, out int length, provider: CultureInfo.InvariantCulture);
        var digits = signed[1..length];
        float intensity = 1;
        bool forceColour = critical || kind != NumberColour.Plain || colour is not null;
        var gradient = colour ?? (critical ? CriticalColour : Colours[(int)kind]);
        PrepareSpawn?.Invoke(digits, ref intensity, ref forceColour, ref gradient);

        var way = Lanes[lane] * new Vector2(Scatter, Rise);
        lane = (lane + 1) % Lanes.Length;
        float size = (float.IsFinite(intensity) ? intensity : 1) * (critical ? CriticalScale : 1);
        bool isLoss = colour is not null && colour == PlayerColour;
        if (isLoss) size = MathF.Max(size, PlayerScale);
        if (isLoss && PlayerClearance > 0)
            way = new(MathF.CopySign(PlayerClearance + DigitSize.X * length * size / 2, way.X), LossRise * Rise);
        var text = Take(Specimen);
        text.Begin(isLoss ? signed[..length] : digits, position + Vector3.Up * Height, way, size, gradient);
        text.Follow(bearer);
        text.IsUrgent = colour is not null;
        text.Raised = tag is null ? 0 : (tag.Height + DigitSize.Y * size) / 2;
        shown.Add(text);
    }

    public void OnBusEvent(DamageTakenEvent e)
    {
        if (!e.Health.ShowsNumbers) return;
        var (hurt, isPlayer) = (e.Health.Transform, e.Health.Character?.Kind == CharacterKind.Player);
        var marker = isPlayer ? null : e.Health.Get<HealthBarMarker>();
        var tag = marker?.Bar is { IsShown: true } bar ? bar.UiRect : null;
        var place = tag is null ? hurt.Position + Vector3.Up * e.Health.NumbersRaised : marker!.Place - Vector3.Up * Height;
        Spawn(
            e.Amount, place, e.Critical, e.Colour, isPlayer ? PlayerColour : null, isPlayer || tag is not null ? hurt : null, tag);
    }

    protected override void OnActivated() => this.ListenToBus();

    protected override void OnLateFrame(float dt)
    {
        if (shown.Count == 0) return;
        var (camera, canvas) = (Camera.Main, UiRect.Canvas);
        foreach (var text in shown) text.Advance(dt / Lifetime, camera, canvas);
        while (shown.Count > 0 && shown[0].IsOver) Retire(0);
        if (DigitSize != Vector2.Zero && canvas is not null) ThinOut(canvas);
    }

    void ThinOut(Canvas canvas)
    {
        for (int i = shown.Count - 1; i >= 0; i--)
            if (IsCovered(i) || HidesPlayer(shown[i], canvas)) Retire(i);
    }

    bool HidesPlayer(FloatingText text, Canvas canvas) =>
        !text.IsUrgent && PlayerOutline.Reaches(text.Centre, text.Extent(DigitSize), canvas);

    bool IsCovered(int index)
    {
        for (int i = 0; i < shown.Count; i++)
            if (i != index && Outranks(i, index) && Touches(shown[index], shown[i].Centre, shown[i].Extent(DigitSize))) return true;
        return false;
    }

    /// <summary>The urgent number wins; of two alike the newer, unless the older has hardly been seen.</summary>
    bool Outranks(int one, int other)
    {
        if (shown[one].IsUrgent != shown[other].IsUrgent) return shown[one].IsUrgent;
        bool olderStays = shown[Math.Min(one, other)] is { IsUrgent: false } older && older.Age < LeastLife;
        return olderStays ? one < other : one > other;
    }

    bool Touches(FloatingText text, Vector2 centre, Vector2 extent) =>
        Vector2.LessThanAll(2 * Vector2.Abs(text.Centre - centre), text.Extent(DigitSize) + extent);

    bool MakeRoom(bool isUrgent)
    {
        int oldest = shown.FindIndex(static text => !text.IsUrgent);
        if (!isUrgent && (oldest < 0 || shown[oldest].Age < LeastLife)) return false;
        Retire(Math.Max(0, oldest));
        return true;
    }

    FloatingText Take(Label specimen) => spare.TryPop(out var text) ? text : new(Objects.Copy(specimen.Object, Object).Require<Label>());

    void Retire(int index)
    {
        shown[index].Hide();
        spare.Push(shown[index]);
        shown.RemoveAt(index);
    }
}
