namespace Screens;

/// <summary>One prize on the lottery's board.</summary>
public sealed class LotterySlot : Component
{
    /// <summary>Its side on the board; the robot's is larger.</summary>
    public const float Size = 290;

    /// <summary>Behind gear and robots. Deeper than usual, so that the picture stands out.</summary>
    static readonly Swatch Rare = new(0x2F7FD8, 0x1C4494), Epic = new(0x8A50E6, 0x46248F);

    /// <summary>The light that runs over the board.</summary>
    internal SceneObject Highlight = null!;

    Image iconImage = null!;
    Label amountText = null!;
    SceneObject collectOverlay = null!, shine = null!;

    /// <summary>On the robot's slot: its name, and what stands there until the player has it.</summary>
    SceneObject? robotName, newRobot;

    public static SceneObject Build(LotterySlotType type)
    {
        var slot = new LotterySlot();
        var swatch = type switch
        {
            LotterySlotType.RareEquip => Rare,
            LotterySlotType.EpicEquip => Epic,
            _ => Theme.Slate,
        };
        return slot.Framed(swatch,
            Ui.Image(Lights.Glow).Tinted(Colour.White.WithAlpha(0.6f)).Sized(Size).As(out slot.shine),
            Ui.Icon(size: Size * 0.64f).Pinned(Alignment.Centre, y: 32).As(out slot.iconImage),
            Ui.Label(size: 58).Across(Alignment.Bottom, 72, Theme.Gap).As(out slot.amountText));
    }

    /// <summary>The large one of the robot.</summary>
    public static SceneObject BuildShowcase()
    {
        var slot = new LotterySlot();
        var figure = Ui.Box().Holding(
                Ui.Image(Lights.Rays).Tinted(Theme.Gold).Sized(660).As(out slot.shine),
                Ui.Icon(size: 500).With(new Beckon { FirstBeat = 0.04f, SecondBeat = 0.02f }).As(out slot.iconImage))
            .Placed(new(new(-290, 0), new(500), Scale: 0.54f), new(new(0, 70), new(500), Scale: 1));
        return slot.Framed(Epic, figure,
            Ui.Title("lottery.grandPrize").Placed(new(new(170, 96), new(580, 84)), new(new(0, 470), new(580, 100))),
            Name("lottery.robotName").As(out slot.robotName), Name("lottery.newRobot").As(out slot.newRobot),
            Ui.Amount("icons/card", size: 64).Having(out slot.amountText)
                .Placed(new(new(170, -86), new(400, 90)), new(new(0, -450), new(400, 90))));

        static SceneObject Name(string term) =>
            Ui.Text(term, 64).Placed(new(new(170, 6), new(580, 84)), new(new(0, -330), new(580, 100)));
    }

    /// <summary>It wins a robot that the player lacks, and not only its cards.</summary>
    internal static bool HoldsNewRobot(LotterySlotType type) => Prizes.Of(type, 1) is Prize.Robot robot
        && !ServiceLocator.GetManager<VehicleManager>().IsRobotUnlocked(robot.Name);

    public void Initialize(LotterySlotType type, int amount, bool collected, CancellationToken token)
    {
        amountText.SetConvertedValue(amount, CountConverter.XPrefix);
        ServiceLocator.GetManager<SpriteManager>().SetLotterySlotIcon(type, iconImage, token);
        bool isNew = HoldsNewRobot(type);
        newRobot?.Active = isNew;
        robotName?.Active = !isNew;
        if (collected) Collect();
        else Show(collected: false);
    }

    public bool CanSelect() => Object.Active && !collectOverlay.Active;
    public void Disable() => Object.Active = false;

    void Collect() => Show(collected: true);

    void Show(bool collected)
    {
        collectOverlay.Active = collected;
        shine.Active = !collected;
        Highlight.Active = false;
    }

    /// <summary>A slot's plate: its light lies under the picture, the mark that it is won over it.</summary>
    SceneObject Framed(Swatch swatch, params SceneObject[] picture)
    {
        var light = Ui.Image(Plates.Rounded(Theme.Radius)).Tinted(Theme.Gold).Stretched(-Theme.Lift).Inactive().As(out Highlight)
            .Holding(Ui.Image(Plates.Face(swatch, Theme.SmallRadius)).Stretched(2 * Theme.Lift))
            .With(new Arrival { FromScale = 1.12f, Seconds = 0.1f });
        var won = Ui.Image(Plates.Rounded(Theme.SmallRadius)).Tinted(Theme.Ink.WithAlpha(0.7f)).Stretched().Inactive()
            .Holding(Ui.Tile(Theme.Green, 120, "icons/check").With(new Arrival { FromScale = 2 })).As(out collectOverlay);
        return Ui.Image(Plates.Tile(swatch)).Named("Slot").With(this).Holding([light, .. picture, won]);
    }
}
