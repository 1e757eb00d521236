namespace Content;

/// <summary>
/// Shows its weapon's stage on a shot, a blast or an ally whenever that appears: it is larger and brighter, throws more particles,
/// and has the parts that belong to that stage. In a boss's great moments it shows nothing.
/// </summary>
sealed class WeaponGrowth : Script
{
    /// <summary>What each stage adds: shares of the first stage's particles and trail width, and glow.</summary>
    const float MoreParticles = 0.1f, WiderTrail = 0.2f, MoreGlow = 0.05f;

    /// <summary>What remains of the strength of bands of light while a boss fights.</summary>
    const float BesideBoss = 0.6f;

    public required WeaponStyle Style;

    /// <summary>The part that gets larger, at each stage by <see cref="SizeStep"/> of its first size.</summary>
    public Transform? Body;

    public float SizeStep;

    int shown = 1;
    bool isDressed, isHidden, standsBack;
    (ParticleEffect Effect, int Burst, float Rate)[]? sprays;

    /// <summary>For a boss, as far as <see cref="BossCourtesy"/> asks.</summary>
    public void MakeWay()
    {
        Show(!BossCourtesy.IsDue);
        StandBack(BossCourtesy.IsBossAlive);
    }

    void Show(bool visible)
    {
        if (visible != isHidden) return;
        isHidden = !visible;
        foreach (var part in AllInChildren<Component>(inactiveToo: true))
            if (part is Visual or ParticleEffect or Trail) part.Enabled = visible;
    }

    void StandBack(bool back)
    {
        if (back == standsBack) return;
        standsBack = back;
        float change = back ? BesideBoss : 1 / BesideBoss;
        foreach (var part in AllInChildren<MaterialVisual>(inactiveToo: true))
            if (part.ShownMaterial is { IsOpaque: false, Tint: var tint }) part.Material.Tint = tint.WithAlpha(tint.A * change);
    }

    protected override void OnActivated()
    {
        MakeWay();
        int stage = Style.Stage;
        if (stage == shown && isDressed) return;

        Body?.LocalScale *= Grown(SizeStep, stage) / Grown(SizeStep, shown);
        foreach (var part in AllInChildren<StagePart>(inactiveToo: true)) part.Object.Active = stage >= part.From && stage <= part.Until;
        if (stage != shown) Intensify(stage);
        (shown, isDressed) = (stage, true);
    }

    static float Grown(float step, int stage) => 1 + step * (stage - 1);

    void Intensify(int stage)
    {
        sprays ??= [.. AllInChildren<ParticleEffect>(inactiveToo: true).Select(effect => (effect, effect.BurstCount, effect.Rate))];
        float more = Grown(MoreParticles, stage);
        foreach (var (effect, burst, rate) in sprays) (effect.BurstCount, effect.Rate) = ((int)(burst * more), rate * more);

        foreach (var trail in AllInChildren<Trail>(inactiveToo: true)) trail.Width *= Grown(WiderTrail, stage) / Grown(WiderTrail, shown);
        foreach (var mesh in AllInChildren<MeshView>(inactiveToo: true)) mesh.Material.Glow += MoreGlow * (stage - shown);
    }
}

/// <summary>Its object is there only at these stages of the <see cref="WeaponGrowth"/> above it.</summary>
sealed class StagePart : Component
{
    public int From, Until;
}

/// <summary>The words with which a template says how it grows.</summary>
static class Growth
{
    public static SceneObject Growing(this SceneObject whole, WeaponStyle style, SceneObject? body = null, float sizeStep = 0.1f) =>
        whole.With(new WeaponGrowth { Style = style, Body = body?.Transform, SizeStep = sizeStep });

    public static SceneObject FromStage(this SceneObject part, int from, int until = WeaponStyle.Evolved)
    {
        part.With(new StagePart { From = from, Until = until });
        return from > 1 ? part.Inactive() : part;
    }

    public static SceneObject UntilEvolved(this SceneObject part, int from = 1) => part.FromStage(from, WeaponStyle.Evolved - 1);
    public static SceneObject WhenEvolved(this SceneObject part) => part.FromStage(WeaponStyle.Evolved);
}
