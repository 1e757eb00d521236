namespace Screens;

/// <summary>
/// Turns a card that lies face down. Its colour, its trembling and its sound tell the rarity before the face does.
/// </summary>
public sealed class CardTurn : Script
{
    /// <summary>Seconds until the card stands on its edge, and from there until it lies open.</summary>
    const float EdgeSeconds = 0.08f, OpenSeconds = 0.22f;

    const float TrembleDegrees = 4, TrembleSeconds = 0.05f, Swollen = 1.1f;

    /// <summary>What turns; the light stays behind.</summary>
    public Transform Body = null!;

    public Image Back = null!, Glow = null!;
    public ParticleEffect Sparks = null!;

    /// <summary>For what has no rarity.</summary>
    public Look Plain = null!;

    public IReadOnlyDictionary<RarityType, Look> Rarities = null!;

    Sequence? turning;

    /// <param name="Suspense">Seconds for which it trembles before it turns.</param>
    /// <param name="Omen">Heard meanwhile.</param>
    [Shared]
    public sealed record Look(
        Sprite Back, Colour Light, float Suspense, int Sparks, AssetRef<AudioClip> Omen, AssetRef<AudioClip> Chime);

    public Look Shown { get; private set; } = null!;

    public void LayFaceDown(RewardType type)
    {
        turning?.Kill();
        Shown = ChestRewardManager.RarityOf(type) is { } rarity ? Rarities.GetValueOrDefault(rarity, Plain) : Plain;
        Body.LocalScale = Vector3.One;
        Body.LocalEuler = Vector3.Zero;
        Back.Object.Active = true;
        Back.Sprite = Shown.Back;
        Glow.Colour = Shown.Light;
        Sparks.Colour = Shown.Light.WithAlpha(1);
        Sparks.BurstCount = Shown.Sparks;
    }

    /// <param name="isDrawnOut">It first trembles, for longer the rarer it is.</param>
    public Sequence TurnOver(bool isDrawnOut)
    {
        turning?.Kill();
        turning = Tweens.Sequence().BindTo(this);
        if (isDrawnOut && Shown.Suspense > 0)
        {
            turning.Call(() => Audio.Play(Shown.Omen))
                .Append(Tweens.Number(0, 1, Shown.Suspense, Tremble).Eased(Ease.Linear))
                .Join(Body.TweenScale(Swollen, Shown.Suspense).Eased(Ease.InQuad));
        }
        return turning.Append(Body.TweenScale(new Vector3(0, Swollen, 1), EdgeSeconds).Eased(Ease.InSine))
            .Call(ShowFace)
            .Append(Body.TweenScale(1, OpenSeconds).Eased(Ease.OutBack));
    }

    void Tremble(float share) =>
        Body.LocalEuler = new(0, 0, TrembleDegrees * share * MathF.Sin(share * Shown.Suspense / TrembleSeconds * MathF.PI));

    void ShowFace()
    {
        Body.LocalEuler = Vector3.Zero;
        Back.Object.Active = false;
        Sparks.Play();
        Audio.Play(Shown.Chime);
    }
}
