using Game;

namespace Content;

// Rewards, grids of things, and the small widgets that the game's scripts drive.
public static partial class Ui
{
    /// <summary>The most precious first.</summary>
    static readonly EarnedReward[] RewardOrder =
    [
        EarnedReward.LegendaryChest, EarnedReward.GoldenChest, EarnedReward.SilverChest, EarnedReward.WoodenChest,
        EarnedReward.RandomRobotCards, EarnedReward.Gems, EarnedReward.Coins, EarnedReward.Trophy, EarnedReward.MissionPoints,
    ];

    /// <summary>A tile with a <see cref="RewardView"/>, its amount under the picture.</summary>
    public static SceneObject Reward(float size = 168) =>
        RewardTile(Theme.Slate, size, out var icon, out var amount).With(new RewardView { Icon = icon, Text = amount });

    /// <summary>A picture over an amount, both clear of the tile's edge.</summary>
    public static SceneObject RewardTile(Swatch swatch, float size, out Image icon, out Label amount) =>
        Tile(swatch, size, PictureOverAmount(size, out icon, out amount)).Named("Reward");

    /// <summary>A tile with a <see cref="Content.PrizeTile"/>, which shows any prize.</summary>
    public static SceneObject PrizeTile(float size = 168, Swatch? swatch = null)
    {
        var view = new PrizeTile();
        return Image(Plates.Tile(swatch ?? Theme.Slate)).Named("Reward").Sized(size).Holding(
                Image().Named("Rarity").Stretched().Inactive().As(out view.RarityPlate),
                PictureOverAmount(size, out view.Icon, out view.Amount).Pinned(Alignment.Centre, y: size / 32),
                Icon("icons/card", size * 0.3f).Pinned(Alignment.TopLeft, size * 0.16f, -size * 0.16f).Inactive().As(out view.CardMark))
            .With(view);
    }

    /// <summary>A tile with an <see cref="ImageElement"/>.</summary>
    public static SceneObject Picture(Swatch swatch, float size) =>
        Tile(swatch, size, Icon(size: size * 0.8f).As(out Image image)).With(new ImageElement { Image = image });

    /// <summary>A <see cref="LootContainerView"/>: a title, and under it rewards that appear one after the other.</summary>
    public static SceneObject Rewards(float size = 168)
    {
        var sprites = Assets.Load<SpritesContainer>(GameTables.Sprites).RewardSprites;
        var view = new LootContainerView
        {
            LootViewTemplate = new(() => Reward(size)),
            LootPriority = [.. RewardOrder],
            SpritePairs = [.. RewardOrder.Select(type => new RewardSpritePair(type, Assets.Load(sprites[$"{type}"][0].SpriteReference)))],
        };
        return Column(Label().Tinted(Theme.Gold).As(out view.Title), Row().High(size).With(new StaggeredEntry()).As(out view.LootRoot))
            .Named("Rewards").With(view);
    }

    /// <summary>A grid that <paramref name="group"/> fills with cells.</summary>
    /// <param name="hasRoom">Its last row ends in hollows, which promise that more will come.</param>
    public static SceneObject Cells<T>(GridFillableGroup<T> group, int columns, Vector2 size, Func<SceneObject> cell, bool hasRoom = false)
        where T : GridFillableGroupElement
    {
        group.ElementTemplate = new(cell);
        group.EmptyTemplate = new(() => (hasRoom ? Image(Plates.Well()).Tinted(Colour.White.WithAlpha(0.5f)) : Box())
            .Named("Empty").With(new EmptyGridGroupElement()));
        return Grid(columns, size, Theme.Gap).As(out group.GridLayout).With(group);
    }

    /// <summary>A badge with a <see cref="NewItemsIndicator"/>, which has nothing to say yet.</summary>
    public static SceneObject Indicator() => Badge().Having(out Label text).With(new NewItemsIndicator { Text = text }).Inactive();

    /// <summary>The same for what may wait: a dot, a count or a word, so that the few marks that exclaim are seen.</summary>
    public static SceneObject QuietIndicator(Swatch? swatch = null)
    {
        const float DotSize = 42, PillScale = 0.78f, Inwards = 14;
        var dot = Image(Plates.Mark(Theme.Orange, DotSize / 2)).Named("Dot").Sized(DotSize).With(new Arrival());

        // It grows inwards, or a word would leave the window.
        var pill = Box("Pill").Sized(BadgeSize).Scaled(PillScale)
            .Holding(Badge("", Plates.Mark(swatch ?? Theme.Orange, BadgeSize / 2)).Anchored(Alignment.Right));
        return Box("Badge").Sized(DotSize).Pinned(Alignment.TopRight, -Inwards, -Inwards).Holding(dot, pill).Having(out Label text)
            .With(new NewItemsIndicator { Text = text, Dot = dot, Pill = pill }).Inactive();
    }

    public const float SwitchWidth = 168;

    /// <summary>A button that reads on or off, as its <see cref="TwoStateActiveElement"/> is told.</summary>
    public static SceneObject Switch()
    {
        const float Height = 84;
        var (on, off) = (Side(Theme.Green, Alignment.Right), Side(Theme.Night, Alignment.Left));
        return Button(Theme.Night, Height / 2, on, off).Named("Switch").Sized(SwitchWidth, Height + Theme.Lift)
            .With(new TwoStateActiveElement { Active = on, Inactive = off });

        static SceneObject Side(Swatch swatch, Alignment knob) => Image(Plates.Face(swatch, Height / 2, glossy: false)).Stretched()
            .Holding(Image(Plates.Face(Theme.Paper, Height / 2)).Sized(Height).Anchored(knob).With(new Arrival()));
    }

    static SceneObject PictureOverAmount(float size, out Image icon, out Label amount) => Box("Prize").Sized(size).Holding(
        Icon(size: size * 0.6f).Pinned(Alignment.Centre, y: size * 0.1f).As(out icon),
        Label(size: size * 0.23f).Sized(size * 0.86f, size / 3).Pinned(Alignment.Bottom, y: size * 0.2f).As(out amount));
}
