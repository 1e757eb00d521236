using ActionKit;

namespace Game;

/// <summary>Fits an effect's visual, made for a victim one unit wide and high, to the character that it hangs on.</summary>
public sealed class StatusEffectLook : Script
{
    /// <summary>Seconds in which a sound is not repeated: a crowd that catches fire together is heard once.</summary>
    const float SoundPause = 0.15f;

    /// <summary>Heard when the effect begins.</summary>
    public AssetRef<AudioClip> Sound;
    /// <summary>The victim's animation stands still meanwhile.</summary>
    public bool HoldsPose;

    static readonly Dictionary<string, float> heardAt = [];

    Animator? held;

    protected override void OnActivated()
    {
        if (InParents<Character>() is not { } victim) return;

        float ownHeight = victim.Model is { } model ? TopOf(model) - victim.Transform.Position.Y : 0;
        float width = 2 * victim.Controller?.Radius ?? MathF.Max(ownHeight, 1);
        Transform.LocalScale = new Vector3(width, ownHeight > 0 ? ownHeight : width, width) / victim.Transform.WorldScale;
        if (HoldsPose && victim.Animator is { Enabled: true } animator) (held = animator).Enabled = false;
        Announce();
    }

    protected override void OnDeactivated()
    {
        held.Live()?.Enabled = true;
        held = null;
    }

    static float TopOf(SceneObject part)
    {
        float top = part.Get<MeshView>() is { IsRunning: true } view ? view.Bounds.Max.Y : float.NegativeInfinity;
        for (int i = 0; i < part.Children.Count; i++) top = MathF.Max(top, TopOf(part.Children[i]));
        return top;
    }

    void Announce()
    {
        if (!Sound.IsValid || heardAt.TryGetValue(Sound.Address, out float last) && MathF.Abs(Clock.RealNow - last) < SoundPause) return;

        heardAt[Sound.Address] = Clock.RealNow;
        Audio.Play(Sound, new() { Position = Transform.Position });
    }
}
