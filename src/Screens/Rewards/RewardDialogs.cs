namespace Screens;

/// <summary>The two popups that hand something over: a new level's rewards, and whatever else was collected.</summary>
static class RewardDialogs
{
    const float TileSize = 204, LightSize = 1100;
    const int Columns = 4;

    /// <summary>A card over the lobby's battle button. The robot stays in sight.</summary>
    public static SceneObject LevelUp()
    {
        const float WideWidth = 1000, Star = 230;
        var script = new ProfileIncresePopup
        {
            RewardTemplate = new(() => Ui.RewardTile(Theme.Purple, TileSize, out var icon, out var amount)
                .With(new UITrophyElementIncrease { IconImage = icon, AmountCount = amount })),
        };
        var star = Ui.Box("Level").Sized(Star).Holding(Light(Theme.Gold).Sized(2.6f * Star), Ui.Icon("icons/star", Star),
            Ui.Label(size: 84).Stretched(0, 0, 16, 0).As(out Label level));
        script.LevelText = level;
        var claim = Ui.Button("levelUp.claim", Theme.Yellow, textSize: 60).Named("Claim").Sized(570, 160).Sounding("sounds/reward")
            .With(new Beckon { FirstBeat = 0.05f, SecondBeat = 0.03f })
            .Calls<ProfileIncresePopup>(popup => popup.CollectAllDisplayedRewards()).As(out script.BackButton);
        var card = Ui.Column(gap: Theme.Lift,
                star.Pinned(Alignment.Top, y: 50),
                Ui.Title("levelUp.title", 76).Sized(640, 96).As(out script.TitleText),
                Ui.Paragraph("levelUp.about", Theme.BodyText + 2).Tinted(Colour.White).Filling().As(out script.AboutText),
                Shelf(out script.RewardRoot),
                claim)
            .Named("Card").Backed(Plates.Panel(Theme.Slate)).ByShape(
                tall => tall.Wide(Theme.PhoneWidth).Anchored(Alignment.Bottom, y: -Theme.Radius).Padded(new Padding(40, 40, 96, 80)),
                wide => wide.Wide(WideWidth).Anchored(Alignment.BottomRight, -Theme.Gap, Theme.Gap).Padded(new Padding(32, 32, 96, 48)));
        return Ui.Overlay(PopupType.ProfileIncreasePopup, card, script).With(new PopupZoom()).With(new DimmingOverPopups())
            .Focusing(script.BackButton).ClosedBy<ProfileIncresePopup>(it => it.ClosePopup());
    }

    public static SceneObject Collected()
    {
        var script = new AutoModeCollectRewardPopup
        {
            RewardTemplate = new(() => Ui.PrizeTile(TileSize, Theme.Purple).As(out PrizeTile tile)
                .With(new AutoModeRewardUIElement { Tile = tile })),
        };
        var gift = Ui.Box().Sized(300).Holding(
            Light(Theme.Sky).As(out script.ParticleBackInAutoMode), Light(Theme.Gold).As(out script.ParticleBack),
            Ui.Icon("icons/gift", 300));
        var content = Ui.Column(gift,
            Ui.Label(size: Theme.TitleText).Tinted(Theme.Gold).Filling().As(out script.TitleText),
            Shelf(out script.RewardRoot),
            Ui.Button("collected.ok", Theme.Green, textSize: 60).Named("Claim").Sized(520, 152).Sounding(default)
                .Calls<AutoModeCollectRewardPopup>(popup => popup.OnBackButtonClicked()).As(out script.BackButton));

        // Without a frame, the lettering of the screen beneath would show between its own.
        return Ui.Overlay(PopupType.AutoModeRewardPopup, content, script).Dimming(0.93f).With(new PopupZoom { Frame = content.UiRect })
            .Focusing(script.BackButton!).ClosedBy<AutoModeCollectRewardPopup>(popup => popup.OnBackButtonClicked());
    }

    public static SceneObject Light(Colour colour) =>
        Ui.Image(Lights.Rays).Tinted(colour.WithAlpha(0.7f)).Sized(LightSize).With(new Spin());

    static SceneObject Shelf(out SceneObject root) =>
        Ui.Scroll(Ui.Grid(Columns, new(TileSize), Theme.Gap).Padded(Theme.Gap).As(out root))
            .Wide(Columns * (TileSize + Theme.Gap) + Theme.Gap)
            .With(new RewardShelf { Columns = Columns, Step = TileSize + Theme.Gap });

    /// <summary>Leaves the garage in sight, but hides other popups, whose cards and buttons would mingle with its own.</summary>
    sealed class DimmingOverPopups : Script
    {
        const float OverGarage = 0.25f, OverPopup = 0.88f;

        float share;

        protected override void OnLateFrame(float dt)
        {
            float wanted = CoversPopup() ? OverPopup : OverGarage;
            if (wanted != share) Object.Dimming(share = wanted);
        }

        bool CoversPopup()
        {
            var siblings = Object.Parent!.Children;
            for (int i = 0; siblings[i] != Object; i++)
                if (siblings[i].Get<GUIPopup>() is { IsRunning: true, IsDying: false }) return true;
            return false;
        }
    }

    /// <summary>Turns slowly in the plane of the screen.</summary>
    sealed class Spin : Script
    {
        const float DegreesPerSecond = -12;

        protected override void OnFrame(float dt) => Transform.Rotate(new(0, 0, DegreesPerSecond * Clock.RealDelta));
    }

    /// <summary>Keeps a few tiles in the middle, and grows with more until they have to scroll.</summary>
    sealed class RewardShelf : Script
    {
        const float MostRows = 2.5f;

        public int Columns;

        /// <summary>From one tile to the next.</summary>
        public float Step;

        protected override void OnLateFrame(float dt)
        {
            var grid = Object.Children[0].Require<Grid>();
            int count = Math.Max(1, grid.Object.Children.Count);
            grid.Columns = Math.Min(count, Columns);
            UiRect.Height = MathF.Min(MostRows, MathF.Ceiling((float)count / Columns)) * Step + Theme.Gap;
        }
    }
}
