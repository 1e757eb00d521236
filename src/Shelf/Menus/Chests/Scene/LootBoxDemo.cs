/*
 * Plays the chest's moves for the automatic opening: reset, drop, burst and disappearance. Each
 * move checks the state that was started last, so repeated or ill-timed calls are ignored, and
 * then starts an animation with its particles. The usual course is a reset on waking, a drop, then
 * the burst that marks the chest as empty. A missing animator or particle effect is logged by the
 * reset and the drop, and the chest goes on without it.
 */
using System.Collections;

namespace Game;

/// <summary>The chest whose opening <see cref="UILootBoxSystemDemo"/> plays.</summary>
public sealed class LootBoxDemo : StageChest
{
    const float DisappearDelay = 0.3f;
    const string NoAnimator = "It has no animator.";

    public Colour RarityColor { get; private set; }

    public void SetRarityColor(Colour colour) => RarityColor = colour;
    public AssetRef<AudioClip> GetOpenClip() => Selected.GetSound();
    public void ShowChest() => CrossFade(Appears, 0.5f);

    public void ResetChestAmin()
    {
        CrossFade(Idle, 0);
        if (Get<Animator>() is { } animator) animator.Rebind();
        else Log.Error($"[ResetChestAmin] {NoAnimator}");
        IsEmpty = false;

        if (ParticlesSpawnCard is null) Log.Error("[ResetChestAmin] m_ParticlesSpawnCard is NULL!");
        if (ParticlesDisappearChest is null) Log.Error("[ResetChestAmin] m_ParticlesDisappearChest is NULL!");
        ParticlesSpawnCard?.Stop();
        ParticlesDisappearChest?.Stop();
    }

    public void ChestDrop()
    {
        CustomDebug.Log($"[ChestDrop] m_Anim: {Get<Animator>()}, m_ParticlesSpawnChest: {ParticlesSpawnChest}");
        if (State == Drops) return;
        if (Get<Animator>() is null) Log.Error($"[ChestDrop] {NoAnimator}");
        if (ParticlesSpawnChest is null)
            Log.Error("[ChestDrop] m_ParticlesSpawnChest is NULL!");

        IsEmpty = false;
        CrossFade(Drops, 0);
        PlayLanding();
        // Ends a disappearance that is still waiting, which would otherwise hide the chest after
        // it has dropped.
        StopAll();
    }

    /// <summary>
    /// Works once for each drop or reset, since both of these clear IsEmpty.
    /// </summary>
    public void ChestEmpty()
    {
        if (State is Disappears or Opens || IsEmpty) return;
        CrossFade(Opens, 1);
        ParticlesSpawnCard?.Play();
        IsEmpty = true;
    }

    /// <summary>
    /// Leaves IsEmpty as it is, so the chest can still be emptied after a peek.
    /// </summary>
    public void ChestQuickOpens()
    {
        if (State is Disappears or Opens) return;
        CrossFade(QuickOpens, 1);
        ParticlesSpawnCard?.Play();
    }

    public void ChestDisappear()
    {
        if (State != Disappears) Run(Disappear());
    }

    protected override void OnActivated()
    {
        ResetChestAmin();
        IsGlowing = false;
    }

    /// <summary>
    /// The delay is used twice: the fade starts at 0.3 seconds and the particles at 0.6.
    /// </summary>
    IEnumerator Disappear()
    {
        yield return Wait.Seconds(DisappearDelay);
        CrossFade(Disappears, 1);
        yield return Wait.Seconds(DisappearDelay);
        ParticlesDisappearChest?.Play();
    }
}
