/*
 * Builds the objects of the wave chain: a box of fixed height with a centred row that starts
 * empty. The row, the recipe for a link and the icon for each wave type go to the WaveTrackerView
 * on the box. Link and Cup make the pieces and store their parts in the components they carry.
 */
namespace Screens;

/// <summary>The chain of a battle's waves.</summary>
public static class WaveTracker
{
    const float CupSize = 112, LinkWidth = 210;

    /// <summary>Carries the <see cref="WaveTrackerView"/>.</summary>
    public static SceneObject Build() => Ui.Box("WaveTracker").High(CupSize + Theme.Gap).Filling()
        .Holding(Ui.Row(gap: 0).Pinned(Alignment.Centre).As(out var links))
        .With(new WaveTrackerView
        {
            LinkTemplate = new(Link),
            WaveElementsRoot = links,
            WaveTypeSpritePairs =
                [new(WaveType.Default, Assets.Load<Sprite>("icons/swords")), new(WaveType.Boss, Assets.Load<Sprite>("icons/skull"))],
        });

    static SceneObject Link()
    {
        var link = new SwardProgressUIElement();
        // The bar is 210 - 112 = 98 wide plus a margin, so it reaches a little under the cups at
        // both ends.
        return Ui.Box("Link").Sized(LinkWidth, CupSize).Holding(
            Ui.Bar(Theme.Green, 0, height: 36).Wide(LinkWidth - CupSize + Theme.Margin).As(out link.Slider),
            Cup().Pinned(Alignment.Left).As(out link.FirstCup),
            Cup().Pinned(Alignment.Right).As(out link.SecondCup)).With(link);
    }

    static SceneObject Cup()
    {
        // A corner radius of half the size, 56 of 112, makes the plates round.
        var cup = new CupUIElement
        {
            BackgroundSprite = Plates.Face(Theme.Yellow, CupSize / 2),
            LockedBackgroundSprite = Plates.Face(Theme.Night, CupSize / 2, glossy: false),
        };
        return Ui.Box("Cup").Sized(CupSize).Holding(
            Ui.Image(Lights.Glow).Tinted(Theme.Gold).Sized(2.2f * CupSize).As(out cup.Spark),
            Ui.Image().Sized(CupSize).As(out cup.BackgroundImage).Holding(Ui.Icon(size: 0.66f * CupSize).As(out cup.IconImage))).With(cup);
    }
}
