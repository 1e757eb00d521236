/*
 * Lays a card face down and turns it over in one tween sequence. Build puts a back over the face,
 * LayFaceDown picks the Look by rarity and TurnOver plays it, so LayFaceDown has to come first:
 * Shown is null until then. Only the body is scaled and tilted, while glow, trail and sparks are
 * its siblings. Both methods kill the running sequence before they start, so that an old turn
 * cannot go on moving the body.
 */
namespace Screens;

/// <summary>
/// Turns a card that lies face down. Its colour, its trembling and its sound tell the rarity before the face does.
/// </summary>
public sealed class CardTurn : Script
{
    /// <summary>Until the card stands on its edge.</summary>
    const float EdgeSeconds = 0.08f;

    /// <summary>From there until it lies open.</summary>
    const float OpenSeconds = 0.22f;

    const float TrembleDegrees = 4, TrembleSeconds = 0.05f, Swollen = 1.1f;

    /// <summary>For what has no rarity.</summary>
    static readonly Look Plain = new(BackOf(Theme.Slate), Theme.Sky.WithAlpha(0.3f), 0, Sparks: 6, default, "sounds/turn-plain");

    /// <summary>
    /// Uncommon has no entry, so LayFaceDown gives it the Plain look.
    /// </summary>
    static readonly Dictionary<RarityType, Look> ByRarity = new()
    {
        [RarityType.Common] = new(BackOf(Theme.Steel), Theme.Pale.WithAlpha(0.35f), 0, Sparks: 8, default, "sounds/turn-plain"),
        [RarityType.Rare] = LookOf(Theme.Blue, "rare", suspense: 0.3f, sparks: 14),
        [RarityType.Epic] = LookOf(Theme.Purple, "epic", suspense: 0.55f, sparks: 24),
        [RarityType.Legendary] = LookOf(Theme.Yellow, "legendary", suspense: 0.9f, sparks: 40),
    };

    /// <summary>
    /// CardDealer waits on Back: an earlier card counts as open once its Back no longer runs.
    /// </summary>
    internal Image Back = null!, Glow = null!;

    /// <summary>What turns; the light stays behind.</summary>
    Transform body = null!;

    ParticleEffect sparks = null!;
    Sequence? turning;

    /// <param name="Suspense">Seconds for which it trembles before it turns.</param>
    /// <param name="Omen">Heard meanwhile.</param>
    public sealed record Look(
        Sprite Back, Colour Light, float Suspense, int Sparks, AssetRef<AudioClip> Omen, AssetRef<AudioClip> Chime);

    public Look Shown { get; private set; } = null!;

    /// <param name="face">Gets a back that covers it.</param>
    /// <param name="trail">Lies behind it.</param>
    public static SceneObject Build(Vector2 size, SceneObject face, SceneObject trail)
    {
        var turn = new CardTurn { body = face.Transform };
        face.Holding(Ui.Image(Plain.Back).Named("Back").Stretched().Holding(Emblem()).As(out turn.Back));
        return Ui.Box("RewardCard").Sized(size.X, size.Y).With(turn).Holding(
            Ui.Image(Lights.Glow).Sized(size.X * 1.7f, size.Y * 1.6f).As(out turn.Glow),
            trail,
            Ui.Box("Sparks").With(Sparks()).As(out turn.sparks),
            face);
    }

    public void LayFaceDown(OfferedReward type)
    {
        turning?.Kill();
        Shown = ChestRewardManager.RarityOf(type) is { } rarity ? ByRarity.GetValueOrDefault(rarity, Plain) : Plain;
        body.LocalScale = Vector3.One;
        body.LocalEuler = Vector3.Zero;
        Back.Object.Active = true;
        Back.Sprite = Shown.Back;
        Glow.Colour = Shown.Light;
        // The light may be faint, with an alpha of 0.3 for Plain, but the sparks are to be opaque.
        sparks.Colour = Shown.Light.WithAlpha(1);
        sparks.BurstCount = Shown.Sparks;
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
                .Join(body.TweenScale(Swollen, Shown.Suspense).Eased(Ease.InQuad));
        }
        // The width shrinks to 0 and the face is uncovered on the edge, where the change cannot be
        // seen. A Legendary card takes 0.9 + 0.08 + 0.22 = 1.2 seconds if drawn out, and 0.3 if
        // not.
        return turning.Append(body.TweenScale(new Vector3(0, Swollen, 1), EdgeSeconds).Eased(Ease.InSine))
            .Call(ShowFace)
            .Append(body.TweenScale(1, OpenSeconds).Eased(Ease.OutBack));
    }

    /// <summary>
    /// The swing grows with the share and changes sides every TrembleSeconds. Legendary makes 0.9 /
    /// 0.05 = 18 half swings; at a share of 0.25 the sine is 1 and the tilt 4 * 0.25 = 1 degree. A
    /// suspense that is a multiple of 0.05 ends upright.
    /// </summary>
    void Tremble(float share) =>
        body.LocalEuler = new(0, 0, TrembleDegrees * share * MathF.Sin(share * Shown.Suspense / TrembleSeconds * MathF.PI));

    void ShowFace()
    {
        body.LocalEuler = Vector3.Zero;
        Back.Object.Active = false;
        sparks.Play();
        Audio.Play(Shown.Chime);
    }

    /// <summary>
    /// The name becomes part of two sound paths, so it must match the assets: rare gives
    /// sounds/omen-rare and sounds/turn-rare.
    /// </summary>
    static Look LookOf(Swatch swatch, string name, float suspense, int sparks) =>
        new(BackOf(swatch), swatch.Top, suspense, sparks, $"sounds/omen-{name}", $"sounds/turn-{name}");

    static Sprite BackOf(Swatch swatch) => Plates.Panel(new(swatch.Bottom, swatch.Shade), Theme.SmallRadius);

    static SceneObject Emblem() => Ui.Image(Plates.Outline(18)).Tinted(Colour.White.WithAlpha(0.55f)).Stretched(20, 20, 20, 32).Holding(
        Ui.Image(Lights.Rays).Sized(232),
        Ui.Label("?", 150));

    /// <summary>
    /// Colour and burst count are set by LayFaceDown for each card, and ShowFace plays the burst.
    /// </summary>
    static ParticleEffect Sparks() => new()
    {
        Look = ParticleLook.Spark, Shape = EmitterShape.Ring, Radius = 130, Duration = 0.05f, Life = new(0.35f, 0.7f),
        StartSize = new(8, 16), StartSpeed = new(500, 1200), Drag = 4, Stretch = 0.05f,
    };
}
