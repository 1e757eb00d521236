/*
 * Builds and drives one leaf of the calendar. Build creates the script first, lets the layout fill
 * its fields, and returns a pressable cell that carries it; a press goes through Collect to
 * whoever listens to OnCollected. The owner then sets day, picture and state through the methods
 * here and in the base class.
 */
namespace Screens;

/// <summary>A leaf of the calendar, with its number on a tab.</summary>
public sealed class CalendarDay : CollectableMonthRewardView
{
    const float TabHeight = 52, AmountHeight = 56;

    /// <summary>
    /// Static, so all leaves share these two sprites and UpdateCollectState only swaps between
    /// them.
    /// </summary>
    static readonly Sprite Tab = TabOf(Theme.Night), ReadyTab = TabOf(Theme.Green);

    internal SceneObject Jackie = null!;
    Image tab = null!;
    NewItemsIndicator indicator = null!;

    public static SceneObject Build()
    {
        var day = new CalendarDay();
        var leaf = Ui.Image(Plates.Panel(Theme.Slate, Theme.SmallRadius)).Stretched().Holding(
            Ui.Box("Today").Stretched().Inactive().As(out day.ReadyRoot).Holding(
                Ui.Image(Lights.Glow).Tinted(Theme.Gold).Sized(260).With(new Beckon()), Ui.ReadyFrame(Theme.SmallRadius).Stretched()),
            Picture(default).As(out day.Icon),
            Picture(RewardMonthPopup.Jackie).Inactive().As(out day.Jackie),
            Ui.Label(size: 42).Across(Alignment.Bottom, AmountHeight, Theme.Gap / 2, Theme.Lift).As(out day.Text),
            Ui.Image(Tab).Sized(80, TabHeight).Anchored(Alignment.TopLeft).As(out day.tab)
                .Holding(Ui.Label(size: 38).ThinlyInked().Tinted(Theme.Pale).Stretched(0, 0, 0, 4).As(out day.DayText)),
            Ui.TakenCover(Theme.SmallRadius, checkSize: 84).As(out day.CollectedRoot),
            Ui.QuietIndicator().As(out day.indicator));
        var cell = Ui.Pressable(leaf).Named("Day").As(out day.Button).With(day).Calls<CalendarDay>(it => it.Collect());
        // A leaf's button is switched off whenever its day can't be collected, and with greying
        // those days would look faded.
        cell.Require<ButtonLook>().GreysWhenOff = false;
        return cell;
    }

    /// <summary>
    /// Shows exactly one of the two pictures: true hides the gift's icon and shows Jackie.
    /// </summary>
    public void IsIconOverridden(bool isOverridden) => (Icon.Object.Active, Jackie.Active) = (!isOverridden, isOverridden);

    public override void UpdateCollectState(bool canCollect)
    {
        // The base sets the ready light, the button and the number's colour; the tab and the
        // indicator are left to this class.
        base.UpdateCollectState(canCollect);
        indicator.SetText(canCollect);
        tab.Sprite = canCollect ? ReadyTab : Tab;
    }

    static Sprite TabOf(Swatch swatch) => Plates.Face(swatch, TabHeight / 2, glossy: false);

    /// <summary>
    /// The gift's icon and Jackie's picture both come from here, so they lie in the same place and
    /// can replace each other.
    /// </summary>
    static SceneObject Picture(AssetRef<Sprite> sprite) => Ui.Icon(sprite).Placed(new(new(0, 8), new(122)), new(new(0, 10), new(164)));
}
