namespace Screens;

/// <summary>One reel of the roulette: a strip of talents that runs down behind a window and stops on its result.</summary>
public sealed class TalentsRouletteColumn : Script
{
    public Button SelectButton = null!;
    public UiRect Strip = null!;
    public Template TileTemplate = null!;

    /// <summary>From one tile to the next.</summary>
    public float Pitch;

    /// <summary>Shown while the column can be chosen.</summary>
    public SceneObject SelectableMark = null!;

    /// <summary>Played for each tile that passes.</summary>
    public FeedbackPlayer TickFeedback = null!;

    readonly List<RouletteTalentView> talentViews = [];

    public event Action<TalentType>? OnTalentSelected;

    public TalentType PeekTalentType { get; private set; }

    public bool CanSelect
    {
        get;
        set => SelectableMark.Active = field = value;
    }

    /// <summary>One tile more than the talents is laid, to be seen above the result.</summary>
    public void FillTalents(IReadOnlyList<TalentType> talents, CancellationToken token)
    {
        UIExtensions.MaintainElementsCount(talents.Count + 1, talentViews, TileTemplate, Strip.Object);
        foreach (var (index, view) in talentViews.Index())
        {
            view.Offer(talents[index < talents.Count ? index : Rand.Range(0, talents.Count - 1)], token);
            view.UiRect.AnchoredPosition = new(0, index * Pitch);
        }
        PeekTalentType = talents[^1];
    }

    public void ResetGroupPosition()
    {
        Tweens.KillOf(Strip);
        Strip.AnchoredPosition = Vector2.Zero;
    }

    public void Spin(float duration)
    {
        CanSelect = false;
        ResetGroupPosition();
        int passed = 0, result = talentViews.Count - 2;
        Strip.TweenAnchoredY(-result * Pitch, duration).Eased(Ease.OutBack).OnStep(() =>
        {
            int reached = (int)(-Strip.AnchoredPosition.Y / Pitch);
            if (reached <= passed) return;
            passed = reached;
            TickFeedback.Play();
        });
    }

    public void InvokeOnTalentSelected()
    {
        if (!CanSelect) return;
        CanSelect = false;
        OnTalentSelected?.Invoke(PeekTalentType);
    }
}
