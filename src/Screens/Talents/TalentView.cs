/*
 * Shows one talent on a tile and animates its rise. Build makes the scene and fills the view's
 * fields, so it comes before everything else. UpdateView then sets the talent and its level, and
 * SetLockState picks the lit or the locked look, in that order, because the background's colour
 * depends on Type. RouletteTalentView changes only what the caption says: the gain of a level in
 * place of the value reached.
 */
using static Game.TalentType;

namespace Screens;

/// <summary>One talent: its icon, its level and what it gives. Until its first level it is unlit, and waits for a spin.</summary>
public class TalentView : Script
{
    const float Punch = -0.2f, PunchSeconds = 1.5f, PunchElasticity = 0.3f, BlinkSeconds = 0.3f;
    const int PunchVibrations = 6, Blinks = 3;

    const float CaptionHeight = 100, CaptionLevel = 20, Rim = 12, BadgeSize = 76, BadgeText = Theme.BodyText + 4;

    static readonly Swatch Attack = new(0xF2765E, 0xB8324E),
        Defence = new(0x52C8A0, 0x1E8484),
        Support = new(0xA878F4, 0x6440C4),
        Locked = new(0x54489C, 0x3A3278);

    SceneObject levelRoot = null!, lockImage = null!, upgradeFocusImage = null!;
    Label levelText = null!, statsNameText = null!;
    Image icon = null!, background = null!;

    /// <summary>These two show while it is unlit.</summary>
    Image lockedIcon = null!;

    Label lockedName = null!;

    /// <summary>
    /// Kept so that a second rise can end the animations of the first while they still run.
    /// </summary>
    Tween? punch, blink;

    public TalentType Type { get; private set; }

    static TalentsManager Talents => ServiceLocator.GetManager<TalentsManager>();
    static Sprite LockBackground => Plates.Tile(Locked, Theme.Radius);

    /// <summary>It may have any size: the icon takes what room the caption leaves.</summary>
    public static SceneObject Build(TalentView view)
    {
        // The locked look has an icon, a name and a badge of its own. Its badge is a fixed 0,
        // since a talent is locked only at level zero on the talents page.
        view.lockImage = Ui.Box("Locked").Stretched().Holding(
            Ui.Icon().Tinted(Colour.White.WithAlpha(0.45f)).Stretched(Theme.Margin, Theme.Margin, Rim, CaptionHeight + Theme.Lift)
                .As(out view.lockedIcon),
            Ui.Label(size: Theme.BodyText).Tinted(Theme.Pale).Across(Alignment.Bottom, CaptionHeight, y: CaptionLevel, margin: Rim)
                .As(out view.lockedName),
            Badge(Theme.Slate, Ui.Label("0", BadgeText).Tinted(Theme.Pale)));
        // Sits in the same corner as the 0 of the locked look; SetLockState shows one or the
        // other.
        view.levelRoot = Badge(Theme.Yellow, Ui.Label(size: BadgeText).As(out view.levelText));
        view.upgradeFocusImage = Ui.Image(Plates.Outline(Theme.Radius)).Tinted(Theme.Gold).Stretched(-Theme.Border)
            .Holding(Ui.Image(Plates.Rounded(Theme.Radius)).Tinted(Theme.Gold.WithAlpha(0.3f)).Stretched()).Inactive();
        var icon = Ui.Icon().Stretched(Theme.Margin, Theme.Margin, Rim, CaptionHeight + Theme.Lift).As(out view.icon);
        var caption = Ui.Label(size: Theme.BodyText).Across(Alignment.Bottom, CaptionHeight, y: CaptionLevel, margin: 1.5f * Rim)
            .As(out view.statsNameText);
        return Ui.Image(LockBackground).Named("Talent").As(out view.background)
            .Holding(icon, caption, view.lockImage, view.upgradeFocusImage, view.levelRoot).With(view);
    }

    /// <summary>
    /// Fills the lit and the locked parts alike, but leaves the lock state as it was, so callers
    /// follow it with SetLockState. The token goes to the loading of both sprites.
    /// </summary>
    public virtual void UpdateView(TalentType type, int level, CancellationToken token)
    {
        // Set first, because ShowLevel below looks up the value and the title by Type.
        Type = type;
        var talent = Talents.GetTalentData(type);
        talent.TalentSpriteReference.SetLoadedSprite(icon, token);
        talent.TalentSpriteReference.SetLoadedSprite(lockedIcon, token);
        lockedName.Text = Texts.Translate(talent.TalentTitleKey);
        ShowLevel(level);
    }

    public void SetLockState(bool locked)
    {
        statsNameText.Object.Active = icon.Object.Active = levelRoot.Active = !locked;
        lockImage.Active = locked;
        // Type must be current here: a call before UpdateView would colour the tile for the talent
        // it had before.
        background.Sprite = locked ? LockBackground : Plates.Tile(SwatchOf(Type), Theme.Radius);
    }

    /// <summary>
    /// Changes the number at once and then plays the effects over it. It doesn't unlock the tile;
    /// that must be done before, or the new level stays hidden.
    /// </summary>
    public void PlayIncreaseLevelAnimation(int newLevel)
    {
        ShowLevel(newLevel);
        // A punch still under way is brought to its end first, so that two never pull at the scale
        // together.
        punch?.Complete();
        punch = Transform.PunchScale(Punch, PunchSeconds, PunchVibrations, PunchElasticity);

        // Stopping a blink halfway may leave the frame lit. That does no harm, as the new sequence
        // begins by showing it and ends by hiding it.
        blink?.Kill();
        var sequence = Tweens.Sequence().BindTo(this);
        // Three blinks of 0.3 seconds on and 0.3 off take 1.8 seconds, a little longer than the
        // punch of 1.5.
        for (int i = 0; i < Blinks; i++)
        {
            sequence.Call(() => upgradeFocusImage.Active = true).Wait(BlinkSeconds);
            sequence.Call(() => upgradeFocusImage.Active = false).Wait(BlinkSeconds);
        }
        blink = sequence;
    }

    /// <summary>Always in two lines. A name of two takes the value into the shorter one, so that all tiles keep large letters.</summary>
    /// <param name="isGain">The level is in the colour of a gain.</param>
    protected void ShowValueAt(int level, bool isGain = false)
    {
        string value = Talents.GetFormattedTalentValue(Type, level);
        value = $"<color=yellow>{value}</color>";
        // With the value 5, the title lines "Max" and "Energy" become "Max 5" over "Energy", as 3
        // is less than 6. Lines of equal length put the value in the second. A title of one line,
        // or of more than two, is joined by spaces into one, with the value under it.
        statsNameText.Text = Texts.Translate(Talents.GetTalentData(Type).TalentTitleKey).Split('\n') switch
        {
            [var first, var second] when first.Length < second.Length => $"{first} {value}\n{second}",
            [var first, var second] => $"{first}\n{second} {value}",
            var name => $"{string.Join(' ', name)}\n{value}",
        };
        // Set on every call, so a badge that was green for a gain turns yellow again at the next
        // plain value.
        levelRoot.Require<Image>().Sprite = Plates.Tile(isGain ? Theme.Green : Theme.Yellow, BadgeSize / 4);
    }

    void ShowLevel(int level)
    {
        levelText.Text = $"{level}";
        ShowValueAt(level);
    }

    static SceneObject Badge(Swatch swatch, SceneObject level) =>
        Ui.Tile(swatch, BadgeSize, level).Anchored(Alignment.TopLeft, -Theme.Border, Theme.Border);

    /// <summary>
    /// A type that is not listed counts as Attack, so a new talent needs an entry only if it
    /// belongs to another group.
    /// </summary>
    static Swatch SwatchOf(TalentType type) => type switch
    {
        RobotHealth or RobotHeal or ArmorBonus or RobotMovementSpeed => Defence,
        AbilityReloadSpeed or PickableBonusEffectiveness or RobotExperienceBonus or MaxEnergyBonus => Support,
        _ => Attack,
    };
}

/// <summary>A talent on offer: it tells what one more level adds, whichever level that is.</summary>
public sealed class RouletteTalentView : TalentView
{
    /// <summary>
    /// The base call writes the value of the given level, and the next line replaces it with that
    /// of level 1, which stands for the gain of any one level. The number in the badge stays.
    /// </summary>
    public override void UpdateView(TalentType type, int level, CancellationToken token)
    {
        base.UpdateView(type, level, token);
        ShowValueAt(1, isGain: true);
    }

    /// <summary>Shows the talent at the level that taking it would give.</summary>
    public void Offer(TalentType type, CancellationToken token)
    {
        // A talent at level 3 shows 4 in its badge, and the value of level 1 beneath.
        UpdateView(type, ServiceLocator.GetManager<TalentsManager>().GetTalentLevel(type) + 1, token);
        // Lit even when the player has no level of it yet, and called after UpdateView, which sets
        // the type that gives the colour.
        SetLockState(false);
    }
}
