/*
 * Shows a reel of tiles, settles its result and reports it when pressed. FillTalents must come
 * first: it stacks the tiles upwards and takes the last talent as the result, which PeekTalentType
 * gives from then on. Spin only moves the strip down to that tile. A press raises OnTalentSelected
 * while CanSelect is on, and turns it off.
 */
namespace Screens;

/// <summary>One reel of the roulette: a strip of talents that runs down behind a window and stops on its result.</summary>
public sealed class TalentsRouletteColumn : Script
{
    const float TileHeight = 380;

    /// <summary>From one tile to the next.</summary>
    const float Pitch = TileHeight + Theme.Gap;

    public Button SelectButton = null!;
    internal UiRect Strip = null!;

    /// <summary>Shown while the column can be chosen.</summary>
    SceneObject selectableMark = null!;

    /// <summary>Played for each tile that passes.</summary>
    readonly FeedbackPlayer tickFeedback = new(new SoundFeedback("sounds/tick"));

    readonly List<RouletteTalentView> talentViews = [];

    public Signal<TalentType> OnTalentSelected { get; } = new();

    public TalentType PeekTalentType { get; private set; }

    public bool CanSelect
    {
        get;
        set => selectableMark.Active = field = value;
    }

    /// <param name="digit">The number key that takes its result.</param>
    public static SceneObject Build(int digit)
    {
        // The key is found as Key.D0 + digit, so digit must be a single figure, 0 to 9.
        var column = new TalentsRouletteColumn();
        column.selectableMark = Ui.Image(Plates.Outline(Theme.Radius)).Tinted(Theme.Gold)
            .Across(Alignment.Centre, TileHeight + Theme.Gap, margin: Theme.Lift).Inactive()
            .Holding(Keycaps.ForKeys(Keycaps.Letter($"{digit}")).Pinned(Alignment.Bottom, y: -Theme.Gap));
        var window = Ui.Box("Window").Stretched(0, 0, Theme.Border, Theme.Border).With(new Mask())
            .Holding(Ui.Box("Strip").Stretched().As(out column.Strip), Shade(Alignment.Top), Shade(Alignment.Bottom));
        return Ui.Pressable(Ui.Image(Plates.Well()).Stretched(), window, column.selectableMark)
            .Costing().As(out column.SelectButton).With(new ButtonKeys { Keys = [Key.D0 + digit] }).With(column.tickFeedback).With(column)
            .Calls<TalentsRouletteColumn>(it => it.InvokeOnTalentSelected());
    }

    /// <summary>One tile more than the talents is laid, to be seen above the result.</summary>
    public void FillTalents(IReadOnlyList<TalentType> talents, CancellationToken token)
    {
        // Six talents make seven tiles, at 0 to 6 times Pitch: index 5 is the result, and index 6
        // above it gets a random talent. The list must not be empty, as the result is its last
        // entry.
        UIExtensions.MaintainElementsCount(talents.Count + 1, talentViews, new(Tile), Strip.Object);
        foreach (var (index, view) in talentViews.Index())
        {
            view.Offer(talents[index < talents.Count ? index : Rand.Range(0, talents.Count - 1)], token);
            view.UiRect.AnchoredPosition = new(0, index * Pitch);
        }
        PeekTalentType = talents[^1];
    }

    public void ResetGroupPosition()
    {
        // A tween still running would move the strip off zero again.
        Tweens.KillOf(Strip);
        Strip.AnchoredPosition = Vector2.Zero;
    }

    public void Spin(float duration)
    {
        CanSelect = false;
        ResetGroupPosition();
        // With seven tiles the result is tile 5, so the strip ends at -5 times Pitch, which brings
        // that tile to where tile 0 was.
        int passed = 0, result = talentViews.Count - 2;
        Strip.TweenAnchoredY(-result * Pitch, duration).Eased(Ease.OutBack).OnStep(() =>
        {
            int reached = (int)(-Strip.AnchoredPosition.Y / Pitch);
            // OutBack runs past its end and comes back. As passed only rises, a tile does not tick
            // again on the way back, and a step that crosses two tiles ticks once.
            if (reached <= passed) return;
            passed = reached;
            tickFeedback.Play();
        });
    }

    internal void InvokeOnTalentSelected()
    {
        if (!CanSelect) return;
        // Closed before raising, so a second press raises nothing.
        CanSelect = false;
        OnTalentSelected.Raise(PeekTalentType);
    }

    static SceneObject Tile() =>
        TalentView.Build(new RouletteTalentView()).Across(Alignment.Centre, TileHeight, margin: Theme.Gap - 4);

    /// <summary>Darkens the tiles that are not the result.</summary>
    static SceneObject Shade(Alignment end)
    {
        // Taken twice from reels 700 and 880 high, both leave 416, less the window's borders, for
        // the middle tile of 380.
        const float WideHeight = 142, TallHeight = 232;
        Colour deep = Theme.Ink, thin = Theme.Ink.WithAlpha(0.55f);
        var shade = Ui.Image(Plates.Wash(end == Alignment.Top ? new(deep, thin) : new(thin, deep))).Named("Shade");
        return shade.ByShape((it, wide) => it.Across(end, wide ? WideHeight : TallHeight, margin: Theme.Lift));
    }
}
