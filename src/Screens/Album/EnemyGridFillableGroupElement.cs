/*
 * Draws one cell of the bestiary grid. Build makes the cell with its parts, Initialize then ties
 * it to an enemy tier and loads the picture, and UpdateState shows the progress it is given. The
 * cell asks no manager about progress, so its owner must call UpdateState after each change.
 */
namespace Screens;

/// <summary>One tier of one enemy in the album: in the dark until it is killed, then its picture and its stars.</summary>
public sealed class EnemyGridFillableGroupElement : GridFillableGroupElement
{
    const float StarSize = 42;

    internal Image EnemyImage = null!;
    internal NewItemsIndicator NewIndicator = null!;
    internal SceneObject StarRoot = null!;
    TwoStateSpriteImage frame = null!;

    public EnemyTierType EnemyTier { get; private set; }

    public static SceneObject Build()
    {
        var cell = new EnemyGridFillableGroupElement();
        return Ui.Ringed(Theme.Radius,
                AlbumGrids.Frame(Theme.Cyan, out cell.frame),
                Ui.Icon().Stretched(12, 12, 12, 28).As(out cell.EnemyImage),
                cell.StarRoot = Ui.Row(gap: 0).Pinned(Alignment.Bottom, y: 36),
                Ui.QuietIndicator().As(out cell.NewIndicator))
            .Named("Enemy").As(out cell.BackgroundButton).With(cell);
    }

    /// <summary>
    /// The token is passed to the sprite loading, so its owner can end that early.
    /// </summary>
    public void Initialize(EnemyTierType enemyTier, CancellationToken token)
    {
        EnemyTier = enemyTier;
        ServiceLocator.GetManager<EnemyCollectionManager>().GetConfigProvider(enemyTier.EnemyType)
            .GetEnemySprite(enemyTier.TierType).SetLoadedSprite(EnemyImage, token);
    }

    public void UpdateState(bool canClick, bool canCollect, int masteryLevel)
    {
        // One value sets both whether the cell reacts and whether its button looks enabled, which
        // keeps the two from drifting apart.
        CanClick = BackgroundButton.Require<ButtonLook>().Enabled = canClick;
        frame.SetState(canClick);
        // The picture is tinted rather than swapped, so a locked enemy appears as a dark shape.
        EnemyImage.Colour = canClick ? Colour.White : Shadow;
        NewIndicator.SetText(canCollect);
        // One medal for each level: 3 gives three icons, 0 leaves the row empty.
        StarRoot.KeepChildren<Image>(masteryLevel, new(() => Ui.Icon("icons/medal", StarSize)));
    }
}

public sealed class EnemyGridFillableGroup : GridFillableGroup<EnemyGridFillableGroupElement>;

/// <summary>The heading above a group of the album.</summary>
public sealed class BestiaryEnemyHeader : HeaderElement;
