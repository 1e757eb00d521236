namespace ActionKit;

/// <summary>A pooled bar that floats over the character it is bound to, and hands itself back when that dies or leaves.</summary>
public sealed class AssignableHealthBar : Script
{
    /// <summary>Kept free at the upper edge by the bars that always show: the battle's displays lie there.</summary>
    const float Headroom = 240;

    /// <summary>
    /// How far such a bar may sink before it would cover a face, and where it then lies below the feet: shares of its height.
    /// </summary>
    const float MostSinking = 0.25f, BelowFeet = 0.45f;

    /// <summary>For a character without a marker.</summary>
    public static readonly Vector3 UsualOffset = new(0, 2, 0);

    /// <summary>Unset, the first on or below it.</summary>
    public ProgressBar? Bar;

    /// <summary>Canvas units from the bar to its label.</summary>
    public Vector2 LabelOffset = new(0, 24);

    /// <summary>If the label stands in the bar, how much wider that is at least.</summary>
    public float? LabelRoom;

    Tether? tether;
    Health? health;
    HealthBarMarker? marker;
    Label? label;
    UiGroup group = null!;
    Canvas? canvas;
    bool showOnFull, isFresh, isBelowFeet;
    int? shownNumber;
    float? usualWidth;
    BarQuota? quota;
    float lastHealth;

    /// <summary>It is on show, not only bound.</summary>
    public bool IsShown { get; private set; }

    /// <summary>Its <see cref="BarQuota"/> lets it show.</summary>
    internal bool HasPlace { get; set; }

    /// <summary>Health as the player reads it; the living never read 0.</summary>
    public static int NumberFor(Health health) =>
        health.Current > 0 ? Math.Max(1, Maths.RoundToInt(health.Current * FloatingTextSpawner.DisplayFactor)) : 0;

    /// <summary>Activates bar and label. The character may still be inactive or dead; a bar it has already is returned.</summary>
    /// <param name="quota">Shared by the bars of a crowd; it holds for those that show only once their character is hurt.</param>
    public void Bind(Character character, HealthBarMarker? marker, Label? label, bool showOnFull, BarQuota? quota = null)
    {
        Unbind();
        var hold = character.GetOrAdd<Tether>();
        hold.Bar.Live()?.Return();
        hold.Bar = this;
        tether = hold;
        health = character.Require<Health>();
        this.marker = marker;
        this.label = label;
        this.showOnFull = showOnFull;
        isFresh = true;
        shownNumber = null;
        this.quota = showOnFull ? null : quota;
        lastHealth = float.NaN;
        (group, canvas) = (GetOrAdd<UiGroup>(), UiRect.Canvas);
        Bar ??= InChildren<ProgressBar>(inactiveToo: true);

        marker?.Bar = this;
        group.TakesTouches = false;
        label?.TakesTouches = false;
        label?.Object.Active = true;
        Object.Active = true;
        Refresh();
    }

    /// <summary>Happens every frame by itself, since health may be written without an event.</summary>
    public void Refresh()
    {
        if (health is null) return;
        bool isHurt = health.Current < health.Maximum;
        if (!isHurt) quota?.Leave(this);
        else if (health.Current != lastHealth) quota?.Apply(this, health.Maximum);
        lastHealth = health.Current;

        Bar?.Set(health.Current, 0, health.Maximum);
        if (isFresh) Bar?.Settle();
        IsShown = (quota is null ? showOnFull || isHurt : HasPlace) && health.Object.ActiveInScene && marker?.IsVisible != false;
        if (IsShown)
        {
            Write(NumberFor(health));
            Follow(health.Transform);
            IsShown = quota?.IsCovered(this, health.Maximum) != true;
        }
        group.Alpha = IsShown ? 1 : 0;
        label?.Enabled = IsShown;
    }

    internal bool Touches(AssignableHealthBar other) =>
        Vector2.LessThanAll(2 * Vector2.Abs((Transform.Position - other.Transform.Position).XY), UiRect.Size + other.UiRect.Size);

    protected override void OnLateFrame(float dt)
    {
        if (health is { IsDestroyed: true }) Return();
        Refresh();
        isFresh = false;
    }

    // Not when only the HUD above it is hidden.
    protected override void OnDeactivated()
    {
        if (!Object.Active) Unbind();
    }

    void Write(int number)
    {
        if (number != shownNumber) label?.SetNumber(number);
        if (shownNumber is null) MakeRoom();
        shownNumber = number;
    }

    /// <summary>Once, for the largest number: a bar that shrank with it would seem to lose twice as much.</summary>
    void MakeRoom()
    {
        if (LabelRoom is not { } room || label is null) return;
        UiRect.Width = MathF.Max(usualWidth ??= UiRect.Width, label.PreferredWidth + room);
    }

    void Follow(Transform anchor)
    {
        if (Camera.Main is not { } camera || canvas is null) return;
        var place = camera.WorldToCanvas(marker?.Place ?? anchor.Position + UsualOffset * anchor.WorldScale.Y, canvas);
        if (showOnFull) place.Y = KeepClear(place.Y, camera.WorldToCanvas(anchor.Position, canvas).Y, canvas.Size.Y / 2 - Headroom);
        Transform.Position = new(place, 0);
        label?.Transform.Position = new(place + LabelOffset, 0);
    }

    float KeepClear(float place, float feet, float highest)
    {
        float height = place - feet;
        isBelowFeet = place > highest + (isBelowFeet ? 0 : MostSinking * height);
        return isBelowFeet ? feet - BelowFeet * height : MathF.Min(place, highest);
    }

    void Return()
    {
        Unbind();
        Object.Active = false;
    }

    void Unbind()
    {
        if (tether is null) return;
        tether.Bar = null;
        quota?.Leave(this);
        if (marker?.Bar == this) marker.Bar = null;
        label.Live()?.Object.Active = false;
        tether = null;
        health = null;
        marker = null;
        label = null;
        IsShown = false;
    }

    /// <summary>Sits on the character, to hear of its end even when a pool hands it out again in the same frame.</summary>
    sealed class Tether : Component, ILifeListener
    {
        public AssignableHealthBar? Bar { get; set; }

        public void OnDeath() => Bar.Live()?.Return();
        public void OnRevive() { }

        protected override void OnDeactivated() => Bar.Live()?.Return();
    }
}
