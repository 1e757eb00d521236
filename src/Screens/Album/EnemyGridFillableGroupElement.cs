namespace Screens;

/// <summary>One tier of one enemy in the album: in the dark until it is killed, then its picture and its stars.</summary>
public sealed class EnemyGridFillableGroupElement : GridFillableGroupElement
{
    public TwoStateImage Frame = null!;
    public Image EnemyImage = null!;
    public NewItemsIndicator NewIndicator = null!;
    public Template StarTemplate = null!;
    public SceneObject StarRoot = null!;

    public EnemyTierType EnemyTier { get; private set; }

    public void Initialize(EnemyTierType enemyTier, CancellationToken token)
    {
        EnemyTier = enemyTier;
        ServiceLocator.GetManager<EnemyCollectionManager>().GetConfigProvider(enemyTier.EnemyType)
            .GetEnemySprite(enemyTier.TierType).SetLoadedSprite(EnemyImage, token);
    }

    public void UpdateState(bool canClick, bool canCollect, int masteryLevel)
    {
        CanClick = BackgroundButton.Require<ButtonLook>().Enabled = canClick;
        Frame.SetState(canClick);
        EnemyImage.Colour = canClick ? Colour.White : Shadow;
        NewIndicator.SetText(canCollect);
        StarRoot.KeepChildren<Image>(masteryLevel, StarTemplate);
    }
}

public sealed class EnemyGridFillableGroup : GridFillableGroup<EnemyGridFillableGroupElement>;

/// <summary>The heading above a group of the album.</summary>
public sealed class BestiaryEnemyHeader : HeaderElement;
