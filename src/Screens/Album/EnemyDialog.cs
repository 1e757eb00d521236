/*
 * Assembles the object tree of the enemy popup and wires its changing parts into a new
 * EnemyDescriptionPopup. Build creates that script first, so that it, Stat and Mastery can store
 * each part in the script while making it, then wraps the two halves in a popup of fixed wide
 * width. Only layout and starting looks are decided here; texts, values and the claim itself are
 * left to the script.
 */
namespace Screens;

/// <summary>An enemy's entry in the album: its portrait and story on one side, its stats and stars on the other.</summary>
static class EnemyDialog
{
    const float WideWidth = 1760, StarSize = 104, BarHeight = 56;

    public static SceneObject Build()
    {
        // Star is handed over as a recipe and is not run here, as the number of stars depends on
        // the enemy shown later.
        var script = new EnemyDescriptionPopup { StarTemplate = new(Star), ClaimButtonFeedback = new(new SoundFeedback("sounds/reward")) };
        var portrait = Ui.Image(Plates.Tile(Theme.Cyan, Theme.Radius)).High(420).Filling().Holding(
            Ui.Image(Lights.Rays).Tinted(Colour.White.WithAlpha(0.6f)).Sized(400).With(new RotateObj { RotationSpeed = 10 }),
            Ui.Icon(size: 380).As(out script.EnemyImage));
        var story = Ui.Column(gap: Theme.Gap / 2,
            portrait,
            Ui.Label(size: Theme.TitleText).Tinted(Theme.Gold).Filling().As(out script.EnemyNameText),
            Ui.Paragraph().Filling().As(out script.DescriptionText));
        var record = Ui.Column(
            Stat("album.health", "icons/heart", Theme.Red, out script.HealthStat),
            Stat("album.speed", "icons/speed", Theme.Blue, out script.MovementSpeedStat),
            Stat("album.damage", "icons/swords", Theme.Orange, out script.DamagePerSecondStat),
            Mastery(script));
        // The feedback object has to be attached to the content as well as stored in the script.
        var content = Ui.Halves(story, record).With(script.ClaimButtonFeedback);
        return Ui.Popup(PopupType.EnemyDescriptionPopup, "album.entry", content, script, Theme.Green).Widening(WideWidth);
    }

    /// <summary>
    /// Makes one row of icon, name and bar. The bar takes the width left over, and its slider goes
    /// into the element returned through stat.
    /// </summary>
    static SceneObject Stat(string term, AssetRef<Sprite> icon, Swatch swatch, out StatisticElement stat)
    {
        var bar = Ui.Bar(swatch).Flexible().As(out Slider slider);
        return Ui.Row(Ui.Icon(icon, 64), Ui.Text(term, Theme.BodyText).Wide(220).Aligned(Alignment.Left), bar).Filling()
            .With(stat = new StatisticElement { Slider = slider });
    }

    static SceneObject Mastery(EnemyDescriptionPopup script)
    {
        // The slider must be stored before its FillImage is read below.
        var kills = Ui.Bar(Theme.Blue, height: BarHeight).Filling().As(out script.KillCountSlider)
            .Holding(Ui.Label(size: Theme.BodyText).Stretched().As(out script.KillCountText));
        var fill = script.KillCountSlider.FillImage!;
        // Swaps the fill between its own sprite and a green one. The green corner radius is half
        // the bar's height less the border, so 28 - Theme.Border.
        script.SliderFill = new TwoStateSpriteImage
        {
            Image = fill,
            InactiveSprite = fill.Sprite,
            ActiveSprite = Plates.Liquid(Theme.Green, BarHeight / 2 - Theme.Border),
        };
        script.StarRoot = Ui.Row(gap: Theme.Lift).High(StarSize);
        script.KillEnemiesDescriptionRoot = Ui.Paragraph("album.hint").Stretched();
        // No reward sound is named here; that one is held by ClaimButtonFeedback.
        script.ClaimButton = Ui.Button("album.claim", Theme.Green).Named("Claim").Sounding(default)
            .Calls<EnemyDescriptionPopup>(popup => popup.OnClaimButtonClicked());
        // Hint and button occupy the same box, so the script has to show one at a time.
        var foot = Ui.Box().High(136).Filling().Holding(script.KillEnemiesDescriptionRoot, script.ClaimButton);
        return Ui.Column(script.StarRoot, kills.With(script.SliderFill), foot).Filling().Padded(Theme.Gap).Backed(Plates.Well());
    }

    static SceneObject Star()
    {
        var star = new StarUIElement
        {
            EmptySprite = Assets.Load<Sprite>("icons/star-empty"),
            FilledSprite = Assets.Load<Sprite>("icons/star"),
            SparkleStar = Ui.Image(Lights.Rays).Sized(2 * StarSize),
        };
        // Starts inactive, and holds SparkleStar, so hiding this root hides both lights.
        star.SparkleRoot = Ui.Image(Lights.Glow).Tinted(Theme.Gold).Sized(2 * StarSize).Holding(star.SparkleStar).Inactive();
        return Ui.Box("Star").Sized(StarSize).Holding(star.SparkleRoot, Ui.Icon(size: StarSize).As(out star.StarImage)).With(star);
    }
}
