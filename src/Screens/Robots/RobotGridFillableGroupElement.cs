namespace Screens;

/// <summary>One robot of the collection; a locked one stands in the dark.</summary>
public sealed class RobotGridFillableGroupElement : GridFillableGroupElement
{
    /// <summary>The height of the two buttons that the browsed cell holds at its foot.</summary>
    internal const float ButtonHeight = 80;

    /// <summary>How far all stands from its sides.</summary>
    internal const float Indent = 14;

    /// <summary>The height of all that stands below the picture, which takes the rest of the cell.</summary>
    const float WordsHeight = 298;

    const float NameHeight = 56, LockSize = 56, CountHeight = 42, FocusDuration = 0.1f;

    /// <summary>Where the two numbers stand: at the same height in all cells to be compared, with room left for the buttons.</summary>
    const float StrengthY = 188, StrengthHeight = 44;

    internal static readonly Vector2 TallSize = new(272, 470), WideSize = new(272, 590);

    /// <summary>Behind the robots that the player has: lighter than behind the locked ones, calmer than a button.</summary>
    static readonly Swatch Ready = new(0x4C86D6, 0x2C57A8);

    /// <summary>Leaves a locked robot its colours, as if it stood in the shade.</summary>
    static readonly Colour Shade = Colour.Hex(0x7C84B4);

    /// <summary>Active for the robot that fights.</summary>
    internal TwoStateSpriteImage Background = null!;

    Image icon = null!, rarityPlate = null!, focusImage = null!;
    Label nameText = null!, damageText = null!, healthText = null!;
    SceneObject strength = null!;

    /// <summary>Tells how a locked robot is won.</summary>
    Label wayText = null!;

    /// <summary>
    /// Those that the player has, and how many the next star takes. A locked robot has no use for them yet, and shows no goal.
    /// </summary>
    internal Label CardsText = null!;

    SceneObject cards = null!;

    NewItemsIndicator newIndicator = null!;
    SceneObject lockMark = null!, lockedFace = null!;

    public RobotNameType RobotType { get; private set; }

    public static SceneObject Build()
    {
        var cell = new RobotGridFillableGroupElement();
        var face = Ui.Image().Stretched().As(out Image plate);
        cell.Background = face.Add(new TwoStateSpriteImage
        {
            Image = plate,
            ActiveSprite = Plates.Face(Theme.Green, Theme.Radius, glossy: false),
            InactiveSprite = Plates.Face(Ready, Theme.Radius, glossy: false),
        });
        return Ui.Card(Theme.Night, face,
                Ui.Image(Plates.Face(Theme.Deep, Theme.Radius, glossy: false)).Stretched().As(out cell.lockedFace),
                Ui.Image().Stretched(Indent, Indent, Indent, WordsHeight).As(out cell.rarityPlate).Holding(
                    Ui.Icon().Stretched(6, 6, 6, 14).As(out cell.icon),
                    Ui.Icon("icons/lock", LockSize).Anchored(Alignment.TopLeft, 6, -6).As(out cell.lockMark),
                    Count("icons/card", out cell.CardsText).Anchored(Alignment.BottomRight, -8, 14).As(out cell.cards)),
                Ui.Label().Across(Alignment.Bottom, NameHeight, y: WordsHeight - NameHeight + 2, margin: Indent).As(out cell.nameText),
                Ui.Paragraph(size: Theme.SmallText).Aligned(Alignment.Top)
                    .Across(Alignment.Bottom, WordsHeight - NameHeight - ButtonHeight - Indent, y: ButtonHeight + Indent, margin: Indent)
                    .As(out cell.wayText),
                cell.Strengths().Across(Alignment.Bottom, StrengthHeight, y: StrengthY, margin: Indent).As(out cell.strength),
                Ui.Image(Plates.Outline(Theme.Radius)).Tinted(Theme.Gold.WithAlpha(0)).Stretched(2).As(out cell.focusImage),
                Ui.Indicator().As(out cell.newIndicator))
            .As(out cell.BackgroundButton).With(cell);
    }

    public void Initialize(RobotNameType robot)
    {
        RobotType = robot;
        var (vehicles, standing) = (ServiceLocator.GetManager<VehicleManager>(), new RobotStanding(robot));
        nameText.Text = ServiceLocator.GetManager<LocalizationItemManager>().VehicleRobotNameTitle(robot);
        damageText.Text = $"{RobotStatsContext.GetStat(StatType.Damage).GetStatViewData(robot).Total:0}";
        healthText.Text = RobotStatsContext.GetStat(StatType.Health).GetStatViewData(robot).Written;
        strength.Active = standing.IsUnlocked;
        lockMark.Active = lockedFace.Active = !standing.IsUnlocked;
        cards.Active = standing is { Cards: > 0, StarPrice: > 0 };
        CardsText.Text = standing.IsUnlocked ? $"{standing.Cards}/{standing.StarPrice}" : CountConverter.Times(standing.Cards);
        wayText.Text = standing.IsUnlocked ? "" : RobotLockPanel.WayTo(robot);
        icon.Colour = standing.IsUnlocked ? Colour.White : Shade;
        Background.Image?.Colour = standing.IsUnlocked ? Colour.White : Colour.Black;
        newIndicator.SetText(vehicles.ShouldShowIndicator(robot));
        vehicles.GetRobotSpriteReference(robot).SetLoadedSprite(icon, LifeToken);
        ServiceLocator.GetManager<SpriteManager>().SetRobotRarityBackground(vehicles.GetRarity(robot), rarityPlate, LifeToken);
    }

    public void UpdateState(bool isEquipped, bool isSelected)
    {
        Background.SetState(isEquipped);

        // The keys cannot go from a control to one inside it, so the browsed cell leaves them to its two buttons.
        BackgroundButton.Focusable = !isSelected;
        Tweens.KillOf(focusImage);
        focusImage.TweenAlpha(isSelected ? 1 : 0, FocusDuration);
    }

    static SceneObject Count(AssetRef<Sprite> icon, out Label number) =>
        Ui.Row(gap: 4, Ui.Icon(icon, CountHeight - 8), Ui.Label(size: Theme.SmallText).As(out number))
            .Padded(new Padding(10, 12, 0, 2)).High(CountHeight)
            .With(new Image { Sprite = Plates.Well(CountHeight / 2), TakesTouches = false });

    SceneObject Strengths()
    {
        var row = Ui.Row(gap: 1,
            Ui.Spacer(), Ui.Icon("icons/swords", 30), RobotWidgets.Number(Theme.SmallText, out damageText),
            Ui.Spacer(), Ui.Icon("icons/heart", 30), RobotWidgets.Number(Theme.SmallText, out healthText), Ui.Spacer());
        return row.Named("Strengths");
    }
}
