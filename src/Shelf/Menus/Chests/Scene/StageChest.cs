namespace Game;

/// <summary>What the two chests of the chest scene share: the selected chest's looks, seven animations, and their particles.</summary>
public abstract class StageChest : Script
{
    public const string Idle = "Idle", Opens = "Opens", Closes = "Closes", Disappears = "Disappears", Appears = "Appears",
        Drops = "Drops", QuickOpens = "Quick Opens";

    public const string BaseMap = "_BaseMap", MaskMap = "_MaskMap", GlowingPower = "_VFXGlowingPower";

    /// <summary>Seconds from the start of a drop until the chest hits the ground.</summary>
    public const float FallSeconds = 0.3f;

    /// <summary>Seconds of a cross-fade of length 1.</summary>
    const float FullFadeSeconds = 0.15f;

    /// <summary>How much of the glowing power whitens the chest.</summary>
    const float FlashShare = 0.5f;

    /// <summary>Chooses between the two sets of materials of an <see cref="SOChest"/>.</summary>
    public bool IsUrpDemo;

    public MaterialType MaterialType;
    public SOChestsDB ChestsDB = new();
    public MeshView Body = null!, Lid = null!;
    public ParticleEffect? ParticlesSpawnChest, ParticlesSpawnCard, ParticlesDisappearChest;

    /// <summary>The animation that was started last.</summary>
    public string State { get; protected set; } = Idle;

    public bool IsEmpty { get; protected set; }
    public bool IsGlowing { get; protected set; }

    protected SOChest Selected => ChestsDB.GetChest((int)ChestSceneRoot.Chest);

    /// <returns>The number of cards that the model names.</returns>
    public int ChestChangeGraphics()
    {
        var chest = Selected;
        Body.Mesh = chest.GetMesh();
        Lid.Mesh = chest.LidMesh?.Value;
        foreach (var part in new[] { Body, Lid })
        {
            if (chest.GetMaterial(MaterialType, IsUrpDemo) is { } material) part.SharedMaterial = material;
            part.Material.SetTexture(BaseMap, chest.GetBaseTexture());
            part.Material.SetTexture(MaskMap, chest.GetMaskMap());
        }
        return chest.GetAmountOfCards();
    }

    public void ChestHide()
    {
        if (State != Disappears) CrossFade(Disappears, 0);
    }

    public void ChestGlows()
    {
        IsGlowing = !IsGlowing;
        if (!IsGlowing) SetGlow(0);
    }

    /// <param name="transition">From 0, a cut, to 1.</param>
    protected void CrossFade(string state, float transition)
    {
        State = state;
        Get<Animator>()?.Play(state, transition * FullFadeSeconds);
    }

    protected void PlayLanding()
    {
        ParticlesSpawnChest?.StartDelay = FallSeconds;
        ParticlesSpawnChest?.Play();
    }

    protected void SetGlow(float power)
    {
        Body.Material.SetFloat(GlowingPower, power);
        Body.Material.Flash = Lid.Material.Flash = MathF.Max(0, power) * FlashShare;
    }
}
