namespace Screens;

/// <summary>The pips of a card: lit for the levels held, blinking for those that a pick would add.</summary>
public sealed class LevelIndicator : Script
{
    const float BlinkAlpha = 0.1f, BlinkSeconds = 0.5f;

    /// <summary>How large the gained pip grows, and the seconds that takes each way.</summary>
    const float PopScale = 2, PopSeconds = 0.3f;

    /// <summary>One pip; carries an <see cref="ImageElement"/>.</summary>
    public Template SpriteTemplate = null!;

    public SceneObject SpritesRoot = null!;
    public Sprite? EmptySprite, FilledSprite;

    /// <summary>Switched off, only the levels held are lit.</summary>
    public bool PingNextLevel = true;

    /// <summary>Burst from the gained pip, and shine round it.</summary>
    public UiParticles? Sparks;
    public ParticleEffect? Glow;

    readonly List<ImageElement> pips = [];
    readonly List<Tween> tweens = [];
    ImageElement? gained;

    public void SetupLevels(int currentLevel, int maxLevel, int levelsPerClick)
    {
        Calm();
        gained = null;
        UIExtensions.MaintainElementsCount(maxLevel, pips, SpriteTemplate, SpritesRoot);
        int reached = currentLevel + Math.Max(levelsPerClick, 1);
        foreach (var (index, pip) in pips.Index())
        {
            pip.SetSprite(index < (PingNextLevel ? reached : currentLevel) ? FilledSprite : EmptySprite);
            if (index < currentLevel || index >= reached) continue;
            gained = pip;
            if (PingNextLevel) tweens.Add(pip.Image.TweenAlpha(BlinkAlpha, BlinkSeconds).Eased(Ease.InQuad).BackAndForth().Unscaled());
        }
    }

    public void ShowUpgraded()
    {
        Calm();
        if (gained is null) return;
        gained.SetSprite(FilledSprite);
        tweens.Add(gained.Transform.TweenScale(PopScale, PopSeconds).BackAndForth(2).Unscaled());
        Sparks?.Transform.Position = gained.Transform.Position;
        Sparks?.Play();
        Glow?.Transform.Position = gained.Transform.Position;
        Glow?.Play();
    }

    protected override void OnDeactivated() => Calm();

    void Calm()
    {
        foreach (var tween in tweens) tween.Kill();
        tweens.Clear();
        Sparks?.Clear();
        Glow?.Clear();
        foreach (var pip in pips) (pip.Image.Colour, pip.Transform.LocalScale) = (Colour.White, Vector3.One);
    }
}
