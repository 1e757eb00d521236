/*
 * Each public method is one command, and most check State first, so a command that does not fit
 * the current animation is ignored. A chest that has disappeared returns only by ChestAppear or
 * ChestDrop, which share ComeBack. OnFrame drives the glow: it pulses while the chest is full and
 * sinks once ChestEmpty has set IsEmpty.
 */
namespace Game;

/// <summary>The chest that is worked by hand from the <see cref="UIChestSettingsPanel"/>. It glows until it is emptied.</summary>
public sealed class ChestDemo : StageChest
{
    /// <summary>The glow at its height, and how much it sinks in each frame once the chest is empty.</summary>
    const float FullGlow = 0.4f, GlowStep = 0.01f;

    public ParticleEffect? ParticlesChestOpen;

    float dyingGlow;

    public void ChestEmpty()
    {
        if (State == Disappears || IsEmpty) return;
        IsEmpty = true;
        // The sinking starts from 0, wherever the pulse was.
        dyingGlow = 0;
        ClearOpening();
    }

    public void ChestOpen()
    {
        if (State is Disappears or Opens) return;
        CrossFade(Opens, 0);
        ParticlesChestOpen?.Play();
    }

    public void ChestQuickOpens()
    {
        CrossFade(QuickOpens, 0);
        ParticlesSpawnCard?.Play();
    }

    public void ChestClose()
    {
        if (State != Opens) return;
        CrossFade(Closes, 0);
        ParticlesChestOpen?.Stop();
    }

    public void ChestDisappear()
    {
        if (State == Disappears) return;
        CrossFade(Disappears, 0.5f);
        ClearOpening();
        ParticlesDisappearChest?.Play();
    }

    public void ChestAppear()
    {
        if (ComeBack(Appears)) ParticlesDisappearChest?.Play();
    }

    public void ChestDrop()
    {
        if (ComeBack(Drops)) PlayLanding();
    }

    protected override void OnStarted()
    {
        ChestChangeGraphics();
        IsEmpty = false;
        IsGlowing = true;
    }

    protected override void OnFrame(float dt)
    {
        // Falls by 0.01 a frame from 0 to -0.4, so it takes about 40 frames, whatever their
        // length.
        if (IsEmpty) SetGlow(dyingGlow = MathF.Max(dyingGlow - GlowStep, -FullGlow));
        else if (IsGlowing) SetGlow(Maths.SmoothStep(0, FullGlow, Maths.PingPong(Clock.Now, 1)));
    }

    /// <summary>
    /// Returns whether the chest was gone and has now been brought back, so that callers play their
    /// effects only then.
    /// </summary>
    bool ComeBack(string entrance)
    {
        if (State != Disappears) return false;
        ChestChangeGraphics();
        SetGlow(0);
        IsEmpty = false;
        CrossFade(entrance, 0);
        return true;
    }

    void ClearOpening()
    {
        ParticlesChestOpen?.Stop();
        ParticlesChestOpen?.Clear();
    }
}
