/*
 * Builds two reward popups from the same parts: turning light behind a picture, a shelf of reward
 * tiles and a button to claim. Each builder makes its script first, gives it a template for tiles
 * and lets the layout fill in the labels, the shelf's root and the button. The tiles go into that
 * root later, and RewardShelf fits the grid and its height to their number at each late frame.
 */
using Game;

namespace Content;

/// <summary>The two popups that hand something over: a new level's rewards, and whatever else was collected.</summary>
static class RewardDialogs
{
    const float TileSize = 184, LightSize = 1100;
    const int Columns = 4;

    public static SceneObject LevelUp()
    {
        // The function makes a new icon and label at each run and hands them to that tile's own
        // element, so tiles do not share widgets.
        var script = new ProfileIncresePopup
        {
            RewardTemplate = new(() => Tile(out var icon, out var amount)
                .With(new UITrophyElementIncrease { IconImage = icon, AmountCount = amount })),
        };
        var star = Ui.Box("Level").Sized(400).Holding(Light(Theme.Gold), Ui.Icon("icons/star", 400),
            Ui.Label(size: 132).Stretched(0, 0, 24, 0).As(out Label level));
        script.LevelText = level;
        var claim = Claim("levelUp.claim").Sounding("sounds/reward").Calls<ProfileIncresePopup>(popup => popup.CollectAllDisplayedRewards())
            .As(out script.BackButton);
        // A second way to collect, which goes on to the lands; the script keeps the claim button,
        // not this one, as its BackButton.
        var onward = Ui.Button("levelUp.onward", Theme.Blue, Ui.Icon("icons/swords", 64), Theme.LabelText).Named("Onward").Sized(520, 116)
            .Sounding("sounds/reward").Calls<ProfileIncresePopup>(popup => popup.CollectAndGoToLands());
        var content = Ui.Column(star, Ui.Title("levelUp.title", Theme.HeadlineText).Filling(), Shelf(out script.RewardRoot), claim, onward);
        return Overlay(PopupType.ProfileIncreasePopup, content, script).ClosedBy<ProfileIncresePopup>(popup => popup.ClosePopup());
    }

    public static SceneObject Collected()
    {
        var script = new AutoModeCollectRewardPopup
        {
            RewardTemplate = new(() => Tile(out var icon, out var amount)
                .With(new AutoModeRewardUIElement { IconImage = icon, AmountCount = amount, RobotScale = 1.15f })),
        };
        var gift = Ui.Box().Sized(300).Holding(
            Light(Theme.Sky).As(out script.ParticleBackInAutoMode), Light(Theme.Gold).As(out script.ParticleBack),
            Ui.Icon("icons/gift", 300));
        var content = Ui.Column(gift,
            Ui.Label(size: Theme.TitleText).Tinted(Theme.Gold).Filling().As(out script.TitleText),
            Shelf(out script.RewardRoot),
            Claim("collected.ok").Sounding(default).Calls<AutoModeCollectRewardPopup>(popup => popup.OnBackButtonClicked())
                .As(out script.BackButton));
        // Closing takes the same path as the claim button, so both end in OnBackButtonClicked.
        return Overlay(PopupType.AutoModeRewardPopup, content, script)
            .ClosedBy<AutoModeCollectRewardPopup>(popup => popup.OnBackButtonClicked());
    }

    // Without a frame, the lettering of the screen beneath would show between its own.
    static SceneObject Overlay(PopupType type, SceneObject content, GUIPopup script)
    {
        var overlay = Ui.Overlay(type, content, script);
        // Changes nothing if the overlay has no blocker, as Find may give null.
        overlay.Find(Ui.Blocker)?.Tinted(Theme.Dimmer.WithAlpha(0.93f));
        return overlay;
    }

    static SceneObject Claim(string term) => Ui.Button(term, Theme.Green, textSize: 60).Named("Claim").Sized(520, 152);

    static SceneObject Light(Colour colour) =>
        Ui.Image(Lights.Rays).Tinted(colour.WithAlpha(0.7f)).Sized(LightSize).With(new Spin());

    /// <summary>
    /// The amount sits in a strip a third of the tile high, about 61 of 184, raised 23 from the
    /// bottom edge.
    /// </summary>
    static SceneObject Tile(out Image icon, out Label amount) =>
        Ui.Tile(Theme.Slate, TileSize, Ui.Icon(size: TileSize * 0.72f).As(out icon)).Named("Reward")
            .Holding(Ui.Label().Sized(TileSize, TileSize / 3).Pinned(Alignment.Bottom, y: TileSize / 8).As(out amount));

    /// <summary>
    /// The width is that of four tiles and five gaps: three between the tiles and one of padding at
    /// either side. Step is a tile with its gap, the unit in which RewardShelf reckons height.
    /// </summary>
    static SceneObject Shelf(out SceneObject root) =>
        Ui.Scroll(Ui.Grid(Columns, new(TileSize), Theme.Gap).Padded(Theme.Gap).As(out root))
            .Wide(Columns * (TileSize + Theme.Gap) + Theme.Gap)
            .With(new RewardShelf { Columns = Columns, Step = TileSize + Theme.Gap });

    /// <summary>Turns slowly in the plane of the screen.</summary>
    sealed class Spin : Script
    {
        const float DegreesPerSecond = -12;

        /// <summary>
        /// Uses the clock's real delta and not dt. At 12 degrees a second a full turn takes 30
        /// seconds.
        /// </summary>
        protected override void OnFrame(float dt) => Transform.Rotate(new(0, 0, DegreesPerSecond * Clock.RealDelta));
    }

    /// <summary>Keeps a few tiles in the middle, and grows with more until they have to scroll.</summary>
    sealed class RewardShelf : Script
    {
        /// <summary>
        /// The half row leaves the third one cut off, which shows that there is more to scroll to.
        /// </summary>
        const float MostRows = 2.5f;

        /// <summary>
        /// Hides the constant of the same name in the outer class, so Shelf has to set it.
        /// </summary>
        public int Columns;

        /// <summary>From one tile to the next.</summary>
        public float Step;

        protected override void OnLateFrame(float dt)
        {
            // Relies on the grid being the first child of the scroll that this script sits on;
            // another child put before it would make Require fail to find it.
            var grid = Object.Children[0].Require<Grid>();
            // An empty shelf counts as one tile, which keeps the grid from having zero columns.
            int count = Math.Max(1, grid.Object.Children.Count);
            grid.Columns = Math.Min(count, Columns);
            // The cast keeps the division from dropping its remainder. With 4 columns, 3 tiles
            // take one row, 5 take two, and 9 would take three but are held to 2.5 steps plus a
            // gap.
            UiRect.Height = MathF.Min(MostRows, MathF.Ceiling((float)count / Columns)) * Step + Theme.Gap;
        }
    }
}
