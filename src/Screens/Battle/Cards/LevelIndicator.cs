/*
 * Shows a card's level as a row of pips and plays the gain of a level. Build makes the row with
 * its sparks and glow, which the other methods touch, so it comes first. SetupLevels then sizes
 * the row, chooses sprites and remembers the last pip that a pick would add; ShowUpgraded
 * celebrates that pip. Running tweens are kept in a list, so that Calm can end them before each
 * new state and on deactivation.
 */
namespace Screens;

/// <summary>The pips of a card: lit for the levels held, blinking for those that a pick would add.</summary>
public sealed class LevelIndicator : Script
{
    internal const float PipSize = 56;

    const float BlinkAlpha = 0.1f, BlinkSeconds = 0.5f;

    /// <summary>How large the gained pip grows.</summary>
    const float PopScale = 2;

    /// <summary>There, and again back.</summary>
    const float PopSeconds = 0.3f;

    static readonly Template PipTemplate = new(Pip);

    /// <summary>Switched off, only the levels held are lit.</summary>
    [Dormant] public bool PingNextLevel = true;

    internal readonly Sprite FilledSprite = Assets.Load<Sprite>("icons/chevron");
    readonly Sprite empty = Assets.Load<Sprite>("icons/chevron-empty");
    readonly List<ImageElement> pips = [];
    readonly List<Tween> tweens = [];

    /// <summary>Burst from the gained pip, and shine round it.</summary>
    UiParticles sparks = null!;

    ParticleEffect glow = null!;
    ImageElement? gained;

    public static SceneObject Build()
    {
        var levels = new LevelIndicator();
        var sparks = Ui.Box("Sparks").Pinned(Alignment.Centre)
            .With(new UiParticles { Sprite = levels.FilledSprite, Size = 44, Scatter = 130, Seconds = 0.5f, SecondsApart = 0.05f })
            .As(out levels.sparks);
        var halo = Ui.Box("Glow").Pinned(Alignment.Centre).With(Sprays.Flash(size: 4 * PipSize, life: 0.6f)).As(out levels.glow);
        return Ui.Row(gap: 2, halo, sparks).Named("Pips").With(levels);
    }

    /// <summary>
    /// With 2 levels held of 5 and one per click, reached is 3: pips 0 and 1 are lit, pip 2 blinks,
    /// 3 and 4 stay empty. A levelsPerClick below 1 counts as 1. At the top level no pip is gained,
    /// and ShowUpgraded only calms the row.
    /// </summary>
    public void SetupLevels(int currentLevel, int maxLevel, int levelsPerClick)
    {
        Calm();
        gained = null;
        UIExtensions.MaintainElementsCount(maxLevel, pips, PipTemplate, Object);
        int reached = currentLevel + Math.Max(levelsPerClick, 1);
        foreach (var (index, pip) in pips.Index())
        {
            pip.SetSprite(index < (PingNextLevel ? reached : currentLevel) ? FilledSprite : empty);
            if (index < currentLevel || index >= reached) continue;
            gained = pip;
            if (PingNextLevel) tweens.Add(pip.Image.TweenAlpha(BlinkAlpha, BlinkSeconds).Eased(Ease.InQuad).BackAndForth().Unscaled());
        }
    }

    public void ShowUpgraded()
    {
        Calm();
        if (gained is null) return;
        // Needed when PingNextLevel is off, as the gained pip still wears the empty sprite then.
        gained.SetSprite(FilledSprite);
        tweens.Add(gained.Transform.TweenScale(PopScale, PopSeconds).BackAndForth(2).Unscaled());
        sparks.Transform.Position = glow.Transform.Position = gained.Transform.Position;
        sparks.Play();
        glow.Play();
    }

    protected override void OnDeactivated() => Calm();

    /// <summary>
    /// Colour and scale are reset after the kill, or a pip stopped in mid-blink could stay faint or
    /// enlarged.
    /// </summary>
    void Calm()
    {
        foreach (var tween in tweens) tween.Kill();
        tweens.Clear();
        sparks.Clear();
        glow.Clear();
        foreach (var pip in pips) (pip.Image.Colour, pip.Transform.LocalScale) = (Colour.White, Vector3.One);
    }

    /// <summary>
    /// ImageElement drives the inner icon alone, so the empty chevron stays visible behind it while
    /// the blink fades.
    /// </summary>
    static SceneObject Pip() => Ui.Icon("icons/chevron-empty", PipSize).Holding(Ui.Icon(size: PipSize).As(out Image lit))
        .With(new ImageElement { Image = lit });
}
