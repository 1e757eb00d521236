/*
 * Builds the page on which advertisements lead to the mega chest. Build makes one ChestForAdsPopup
 * and passes it to Chest and Ladder, which fill its fields through out arguments as they lay out
 * their halves. Step is handed over as a template, and each step it builds has a script of its
 * own. Bars, counts and rewards start empty for the scripts to fill, and presses return to them as
 * calls.
 */
namespace Screens;

/// <summary>The mega chest in its light, and beside or beneath it the ladder of advertisements.</summary>
static class MegaChestDialog
{
    const float ChestSize = 560, BarWidth = 720, StepButtonHeight = 112;

    /// <summary>The two halves are laid out at these sizes, and enlarged in a wide window.</summary>
    static readonly Vector2 ChestHalf = new(900, 900), LadderHalf = new(1032, 700), StepSize = new(238, 410);

    public static SceneObject Build()
    {
        var script = new ChestForAdsPopup { StepTemplate = new(Step) };
        // In a tall window the chest spans -90 to 810 and the ladder -805 to -105, one above the
        // other. Side by side they grow to about 1125 and 1373 wide. Both shapes set the scale, so
        // neither relies on what the other left.
        var content = Ui.Box("MegaChest").Holding(
            Chest(script).ByShape(
                tall => tall.Pinned(Alignment.Centre, y: 360).Scaled(1),
                wide => wide.Pinned(Alignment.Centre, x: -700).Scaled(1.25f)),
            Ladder(script).ByShape(
                tall => tall.Pinned(Alignment.Centre, y: -455).Scaled(1),
                wide => wide.Pinned(Alignment.Centre, x: 540).Scaled(1.33f)));
        // Must follow the two halves, which fill these roots. Each root needs a Countdown
        // somewhere beneath it: the "!" checks nothing at run time.
        script.Timers = [.. new[] { script.ChestTimerRoot, script.ButtonsTimerRoot, script.TimerRoot }
            .Select(root => root.InChildren<Countdown>()!)];
        return Ui.Page(PopupType.AdsCheinForChestPopup, "mega.title", content, script, Theme.Purple,
                [Currency.Energy, Currency.Coins, Currency.Gems])
            .ClosedBy<ChestForAdsPopup>(popup => popup.OnBackButtonPressed());
    }

    static SceneObject Chest(ChestForAdsPopup script)
    {
        const float ChestY = 150, FootY = -310;
        var keys = Ui.Row(gap: 0, Ui.Icon("keys/pink", 150), Ui.Label(size: Theme.TitleText).As(out script.KeyCountText));
        var bar = Ui.Bar(Theme.Purple, value: 0, height: 76).Wide(BarWidth).As(out script.ChestProgressBar).Holding(
            Ui.Label().Stretched().As(out script.ChestProgressBarText),
            Ui.Icon("icons/video", 116).Pinned(Alignment.Left));
        var take = Ui.Button("mega.take", Theme.Green, Ui.Icon("keys/pink", 96)).Named("OpenChest").Sized(620, 144)
            .Sounding("sounds/turn-epic").With(new Beckon { FirstBeat = 0.06f, SecondBeat = 0.04f })
            .Calls<ChestForAdsPopup>(popup => popup.OnOpenChestButton());
        // The take button starts inactive because it shares the foot with the bar: it spans -406
        // to -262, the bar -348 to -272, so it would cover the bar if both were shown.
        return Ui.Box("Chest").Sized(ChestHalf.X, ChestHalf.Y).Holding(
            RewardDialogs.Light(Theme.Gold).Sized(820).Pinned(Alignment.Centre, y: ChestY - 60),
            Ui.Icon("chests/gold/closed", ChestSize).Pinned(Alignment.Centre, y: ChestY),
            keys.Pinned(Alignment.Centre, 300, ChestY - 190),
            Ui.Paragraph("mega.about").Tinted(Colour.White).Sized(860, 100).Pinned(Alignment.Centre, y: FootY + 124),
            bar.Pinned(Alignment.Centre, y: FootY).As(out script.ChestProgressBarObject),
            Timer("mega.resets").Pinned(Alignment.Centre, y: FootY - 88).As(out script.ChestTimerRoot),
            take.Pinned(Alignment.Centre, y: FootY - 24).Inactive().As(out script.ChestButtonRoot),
            Ui.Flight("keys/pink").Pinned(Alignment.Centre, y: ChestY).As(out script.ChestKey));
    }

    /// <summary>
    /// Offers separate roots for the steps, their timer and the climbed message, so that the script
    /// can switch each by itself.
    /// </summary>
    static SceneObject Ladder(ChestForAdsPopup script)
    {
        // The grid starts empty and takes the steps made from StepTemplate. The bar is as wide as
        // four steps without their gaps, 4 x 238 = 952.
        var steps = Ui.Column(gap: Theme.Gap,
            Ui.Grid(columns: 4, StepSize, Theme.Gap / 2).As(out script.ContentPanel),
            Ui.Bar(Theme.Green, value: 0, height: 36).Wide(4 * StepSize.X).As(out script.ProgressBar));
        var climbed = Ui.Column(
            Ui.Tile(Theme.Green, 200, "icons/check"), Ui.Text("mega.climbed", Theme.ButtonText), Timer("mega.next"));
        var hint = Ui.Row(Ui.Icon("icons/lock"), Ui.Text("mega.locked")).Padded(Theme.Gap);
        // Lets touches through the hint's plate to the buttons beneath.
        hint.Backed(Plates.Panel(Theme.Orange, Theme.SmallRadius)).Require<Image>().TakesTouches = false;
        return Ui.Panel(Theme.Slate).Named("Ladder").Sized(LadderHalf.X, LadderHalf.Y).Holding(
            Ui.Title("mega.ladder", Theme.ButtonText).Across(Alignment.Top, 76, y: -Theme.Gap, margin: Theme.Margin),
            steps.Pinned(Alignment.Centre, y: 4).As(out script.ButtonsRoot),
            Timer("mega.next").Pinned(Alignment.Bottom, y: 66).As(out script.ButtonsTimerRoot),
            climbed.As(out script.TimerRoot),
            hint.Inactive().As(out script.InfoMessage));
    }

    /// <summary>
    /// The Countdown must stay inside this row, where Build searches for it.
    /// </summary>
    static SceneObject Timer(string term) => Ui.Row(gap: Theme.Gap / 2, Ui.Paragraph(term), Ui.Countdown());

    /// <summary>
    /// Runs once for each step made, so no two steps share a script.
    /// </summary>
    static SceneObject Step()
    {
        const float PictureY = 88, ButtonY = -130, ButtonWidth = 214;
        var step = new AdsButtonSatatesUIelement();
        var watch = Ui.PriceButton(ButtonWidth, StepButtonHeight - 20).Named("Watch").Pinned(Alignment.Centre, y: ButtonY)
            .As(out step.Button).Calls<AdsButtonSatatesUIelement>(it => it.OnButtonPressed());
        // Stands exactly where the watch button does, and remains a working button so that a press
        // on a locked step gets an answer.
        var locked = Ui.Button(Theme.Night, Theme.SmallRadius, Ui.Icon("icons/lock", 60)).Named("Locked")
            .Sized(ButtonWidth, StepButtonHeight - 20).Pinned(Alignment.Centre, y: ButtonY).Sounding("sounds/denied")
            .Calls<AdsButtonSatatesUIelement>(it => it.OnNotActiveMessageButtonPressed());
        // Picture and count lie outside the three state roots, so they stay whichever is shown.
        // DoneRoot comes last to dim them, with its check in the button's place. None of the roots
        // starts inactive, so the script has to choose.
        return Ui.Image(Plates.Well()).Named("Step").With(step).Holding(
            Ui.Image(Plates.Tile(Theme.Purple)).Stretched().As(out step.ActiveRoot).Holding(
                Ui.Image(Lights.Rays).Sized(StepSize.X - Theme.Gap).Pinned(Alignment.Centre, y: PictureY), watch),
            Ui.Icon(size: 168).Pinned(Alignment.Centre, y: PictureY).As(out step.ImageOfReward),
            Ui.Label(size: Theme.ButtonText).Across(Alignment.Centre, 64, y: -36, margin: Theme.Lift).As(out step.CountOfRewardText),
            locked.As(out step.InactiveRoot),
            Ui.Image(Plates.Rounded(Theme.SmallRadius)).Tinted(Theme.Ink.WithAlpha(0.5f)).Stretched().As(out step.DoneRoot)
                .Holding(Ui.Tile(Theme.Green, 92, "icons/check").Pinned(Alignment.Centre, y: ButtonY)));
    }
}
