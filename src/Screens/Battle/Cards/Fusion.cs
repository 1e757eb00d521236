namespace Screens;

/// <summary>The cards that an evolution needs whirl into one, and its own picture springs out of them.</summary>
public sealed class Fusion : Script
{
    /// <summary>From the first card's appearance until the picture has settled.</summary>
    public const float Seconds = ShowSeconds + WhirlSeconds + SpringSeconds;

    const float ShowSeconds = 0.15f, WhirlSeconds = 0.35f, SpringSeconds = 0.3f;

    const float PartSize = 190, PartGap = 30;

    /// <summary>How wide two of them lie, in widths of the picture.</summary>
    const float Spread = 1.2f;

    static readonly Template PartTemplate = new(() => AbilityCardIcon.Build(PartSize));

    SceneObject parts = null!;
    ParticleEffect flash = null!;
    Image picture = null!;
    Tween? motion;

    /// <summary>Lies over the picture that it leads to.</summary>
    public static SceneObject Build(out Fusion fusion)
    {
        var built = fusion = new Fusion();
        return Ui.Box("Fusion").Holding(
            Ui.Row(PartGap).High(PartSize).Named("Parts").Pinned(Alignment.Centre).Inactive().As(out built.parts),
            Ui.Box("Flash").Pinned(Alignment.Centre).With(Sprays.Flash(size: 3 * PartSize, life: 0.35f)).As(out built.flash)).With(built);
    }

    /// <param name="picture">Hidden until they have met.</param>
    /// <param name="cards">None for a card that is no evolution.</param>
    public void SetParts(Image picture, IEnumerable<Card> cards, CancellationToken token)
    {
        this.picture = picture;
        Rest();
        List<Card> needed = [.. cards];
        foreach (var (place, icon) in parts.KeepChildren<AbilityCardIcon>(needed.Count, PartTemplate).Index())
            icon.SetCard(needed[place], level: 0, showLevel: false, weaponEvoCard: null, token);
    }

    public void Play()
    {
        if (!parts.Children.Any()) return;
        Rest();
        parts.Active = true;
        float whole = Spread * UiRect.Width / (2 * PartSize + PartGap);
        (parts.Transform.LocalScale, picture.Transform.LocalScale) = (new(0.6f * whole), Vector3.Zero);
        motion = Tweens.Sequence().Unscaled().BindTo(this)
            .Append(parts.Transform.TweenScale(whole, ShowSeconds).Eased(Ease.OutBack))
            .Append(parts.Transform.TweenScale(0.15f * whole, WhirlSeconds).Eased(Ease.InQuad))
            .Join(parts.Transform.TweenSpin(new(0, 0, -540), WhirlSeconds).Eased(Ease.InQuad))
            .Call(() =>
            {
                parts.Active = false;
                flash.Play();
            })
            .Append(picture.Transform.TweenScale(1, SpringSeconds).Eased(Ease.OutBack));
    }

    protected override void OnDeactivated() => Rest();

    void Rest()
    {
        motion?.Kill();
        flash.Clear();
        parts.Active = false;
        parts.Transform.LocalRotation = Quaternion.Identity;
        picture?.Transform.LocalScale = Vector3.One;
    }
}
