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

    /// <summary>If above 0, a larger victim wears it at this size on its top, so that a boss is not lost under it.</summary>
    public float Largest;

    static readonly Dictionary<string, float> heardAt = [];

    Animator? held;

    protected override void OnActivated()
    {
        if (InParents<Character>() is not { } victim) return;

        // By its body, not its model, which may be squashed by a hit or still growing out of the ground.
        var size = victim.Controller is { Body: var body } ? new(2 * body.Radius, body.Height, 2 * body.Radius) : Vector3.One;
        Transform.LocalScale = Largest > 0 ? Vector3.Min(size, new(Largest)) : size;
        Transform.LocalPosition += Vector3.Up * (size.Y - Transform.LocalScale.Y);
        if (HoldsPose && victim.Animator is { Enabled: true } animator) (held = animator).Enabled = false;
        Announce();
    }

    protected override void OnDeactivated()
    {
        held.Live()?.Enabled = true;
        held = null;
    }

    void Announce()
    {
        if (!Sound.IsValid || heardAt.TryGetValue(Sound.Address, out float last) && MathF.Abs(Clock.RealNow - last) < SoundPause) return;

        heardAt[Sound.Address] = Clock.RealNow;
        Audio.Play(Sound, new() { Position = Transform.Position });
    }
}
