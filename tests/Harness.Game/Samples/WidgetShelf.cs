/*
 * Builds a canvas of self-contained plates, each holding one widget fed with fixed or looked-up
 * data. A plate's builder creates the view object first, lets the UI calls fill its fields through
 * out arguments while the objects are made, attaches it, and only then hands it data; a view given
 * data earlier would still lack its labels and sliders. State that changes with presses, such as
 * the level, lives in locals captured by the button handlers, so it lasts as long as the built
 * shelf. The navigation bar is the exception: it is made before the shelf, gets its buttons while
 * a plate is built, and ends up on the canvas itself.
 */
using ActionKit;
using Content;
using Game;

namespace Harness;

/// <summary>The widgets that no screen of the game has a place for. Each stands on a plate of its own, and works.</summary>
static class WidgetShelf
{
    const float PlateWidth = 0.75f * Theme.PhoneWidth;

    static VehicleManager Vehicles => ServiceLocator.GetManager<VehicleManager>();

    /// <summary>Over the lobby.</summary>
    public static Task<Script> Open()
    {
        // Made first because the button plate writes into it. The same object is then attached to
        // the canvas and returned as what was opened.
        var navigation = new NavigationBarRoot();
        Objects.Build(() => Ui.Canvas("Widgets", order: 50).Widescreen().Holding(Shelf(navigation)).With(navigation));
        return Task.FromResult<Script>(navigation);
    }

    static SceneObject Shelf(NavigationBarRoot navigation)
    {
        var plates = Ui.Halves(
            Ui.Column(Stats(), LevelBar()),
            Ui.Column(LandTask("mission.CompleteLands.description", coins: 150), Presets(), Buttons(navigation)));
        // The wide shape has room for two plates and the margin between them, the other for a
        // single plate's width.
        return Ui.Overlay(Ui.Column(plates).ByShape((it, wide) => it.Wide(wide ? 2 * PlateWidth + Theme.Margin : PlateWidth))).Dimming(1);
    }

    /// <summary>
    /// The padding takes one gap on either side, which is why rows inside a plate are PlateWidth
    /// less two gaps wide.
    /// </summary>
    static SceneObject Plate(params IEnumerable<SceneObject> content) =>
        Ui.Column(content).Wide(PlateWidth).Padded(Theme.Gap).Backed(Plates.Panel(Theme.Slate));

    /// <summary>Its button counts the bars up to those of ten levels later.</summary>
    static SceneObject Stats()
    {
        const int Step = 10;
        var formats = Assets.Load<RobotViewStatsConfig>(GameTables.StatViews);
        var view = new StatisticView { EndScale = new(1.02f), StartAnimateFeedback = new(new SoundFeedback("sounds/tick")) };
        var bars = Ui.Column(
            Stat(formats.DamageViewData, out view.DamageElement),
            Stat(formats.HealthViewData, out view.HealthElement),
            Stat(formats.SpeedViewData, out view.MovementSpeedElement)).With(view.StartAnimateFeedback).With(view);

        // The first level equals the step, so the bars start at level 10 and the presses lead to
        // 20, 30 and so on.
        int level = Step;
        view.Initialize();
        // The stats at the highest possible index give the upper ends of the ranges. Damage is
        // measured as damage per shot divided by the rate of fire, not as the bare damage.
        var best = StatsAt(int.MaxValue);
        view.SetRanges((0, best.DamagePerShot / best.RateOfFire), (0, best.Health), (0, best.MovementSpeed));
        view.SetStats(StatsAt(level));
        view.UpdateStats();

        Sequence? count = null;
        var button = Ui.Button("level_text", Theme.Green, Ui.Label($"+{Step}", Theme.ButtonText));
        button.Require<Button>().Clicked.Add(() =>
        {
            // A press during a running count is dropped. Without this a second sequence would
            // drive the same bars, and the level would run ahead of what they show.
            if (count is { IsActive: true }) return;
            view.Animate(count = Tweens.Sequence().BindTo(view), StatsAt(level += Step));
        });
        return Plate(Ui.Box().Sized(PlateWidth - 2 * Theme.Gap, 330).Holding(bars), button);

        static CommonStats StatsAt(int levelIndex) => Vehicles.GetStats(Vehicles.GetSelectedRobot(), levelIndex);
    }

    /// <summary>
    /// Two sliders lie on one another: the back one is the bar itself, the front one its child,
    /// inset by the border. The inset fills take half the height less the border as their radius,
    /// so that their round ends follow the bar's. The view is handed out for the caller to put into
    /// the statistic it belongs to.
    /// </summary>
    static SceneObject Stat(StatHeaderViewData stat, out StatisticElementView view)
    {
        const float Height = 52;
        var gain = Plates.Liquid(Theme.Yellow, Height / 2 - Theme.Border);
        var front = Ui.Image(Plates.Liquid(Theme.Blue, Height / 2 - Theme.Border)).Stretched(Theme.Border).As(out Image value)
            .With(new Slider { FillImage = value, TakesTouches = false, Focusable = false }).As(out Slider frontSlider);
        var back = Ui.Bar(Theme.Yellow, height: Height).Flexible().Having(out Image fill, "Fill").As(out Slider backSlider).Holding(front);
        view = new StatisticElementView
        {
            TextMultiplier = stat.ViewFormat.Multiplier,
            Slider = new()
            {
                BackSlider = backSlider, FrontSlider = frontSlider, BackgroundFillImage = fill,
                YellowSprite = gain, GreenSprite = Plates.Liquid(Theme.Green, Height / 2 - Theme.Border),
            },
        };
        return Ui.Row(Ui.Icon(stat.IconReference, 72), back, Ui.Label(size: Theme.BodyText).Wide(290).As(out view.Text))
            .Wide(PlateWidth - 2 * Theme.Gap).With(view.Slider).With(view);
    }

    /// <summary>Its button fills the bar, and the third press brings the next level.</summary>
    static SceneObject LevelBar()
    {
        // The value starts at 4, so two presses bring 8 and 12, and the third finds the bar full
        // and raises the level. The new level starts at 0, so from then on it takes three presses
        // to fill the bar and a fourth to rise.
        const int Most = 12, Step = 4;
        const float Height = 64, BadgeSize = 96;
        var view = new ProgressBarView
        {
            FullSlider = Plates.Liquid(Theme.Green, Height / 2 - Theme.Border),
            NotFullSlider = Plates.Liquid(Theme.Blue, Height / 2 - Theme.Border),
            MaxProgressTextColor = Theme.Gold,
            DefaultLevelColor = Theme.Steel.Top,
            LevelAnimationFeedback = new(new SoundFeedback("sounds/level-up")),
        };
        // One badge serves as both current level roots, and each label is also its own root, so
        // whatever the view does to a root acts directly on these objects.
        var badge = Ui.Image(Plates.Rounded(BadgeSize / 2)).Sized(BadgeSize).As(out view.CurrentLevelRoot).As(out view.FullCurrentLevelRoot).Holding(
            Ui.Label(size: Theme.ButtonText).Stretched().As(out view.CurrentLevelText).As(out view.FullRoot),
            Ui.Label(size: Theme.LabelText).Stretched().As(out view.NotFullCurrentLevelText).As(out view.NotFullRoot),
            Ui.Image(Plates.Rounded(BadgeSize / 2)).Stretched().As(out view.LevelAlpha));
        var next = Ui.Image(Plates.Rounded(BadgeSize / 2)).Tinted(Theme.Gold).Sized(BadgeSize).As(out view.NextLevelRoot).Holding(
            Ui.Label(size: Theme.ButtonText).Stretched().As(out view.NextLevelText),
            Ui.Image(Plates.Rounded(BadgeSize / 2)).Stretched().As(out view.NextLevelAlpha));
        var bar = Ui.Bar(Theme.Blue, height: Height).Flexible().As(out view.ProgressBar).Having(out view.Fill, "Fill")
            .Holding(Ui.Label().Stretched().As(out view.ProgressText));

        int level = 4, value = Step;
        Sequence? rise = null;
        var button = Ui.Button("level_text", Theme.Blue, Ui.Icon("icons/plus"));
        button.Require<Button>().Clicked.Add(() =>
        {
            // Level and value change only when the rise completes. A press before that would still
            // find the bar full and start a second rise.
            if (rise is { IsActive: true }) return;
            if (value < Most)
            {
                Show(level, value += Step);
                return;
            }
            // Both animations below join this one sequence, so the next level is shown only after
            // the two have ended.
            rise = Tweens.Sequence().BindTo(view).OnComplete(() => Show(++level, value = 0));
            view.AnimateProgressBar(rise);
            view.AnimateLevels(rise);
        });
        // Badge and next badge share a box of one badge's size, so they lie on the same spot.
        var row = Ui.Row(Ui.Box().Sized(BadgeSize).Holding(badge, next), bar).Wide(PlateWidth - 2 * Theme.Gap).As(out view.UnlockRoot)
            .With(view.LevelAnimationFeedback).With(view);
        view.OnShowScreen();
        Show(level, value);
        return Plate(row, button);

        void Show(int newLevel, int newValue)
        {
            view.SetupLevel(newLevel);
            view.SetupProgressBar(Most, newValue);
        }
    }

    static SceneObject LandTask(string term, int coins)
    {
        var reward = new RewardBinderData { Reward = EarnedReward.Coins };
        var view = new LandsTaskUIElement { RewardsBinder = new() { Binders = [reward] } };
        var claim = Ui.Button("chest.claim", Theme.Green).Wide(280).As(out view.ClaimButton);
        var row = Ui.Row(
                Ui.Paragraph(size: Theme.LabelText).Flexible().As(out view.DescriptionText),
                Ui.Amount("icons/coin").Having(out Label amount),
                Ui.Box().Sized(280, 124).Holding(claim, Ui.Icon("icons/check").As(out view.CompletedObject)))
            .Wide(PlateWidth - 2 * Theme.Gap).With(view.RewardsBinder).With(view);
        (view.UnclaimedObjects, reward.RewardText) = ([claim], amount);
        // The task is handed over last, once the row has filled the view and the reward has its
        // label. Completed with rewards unclaimed is the state in which there is something to
        // claim.
        var task = new CompleteWavesTaskData { Description = term, WaveCompleteCount = 3, PossibleRewards = [new(EarnedReward.Coins, coins)] };
        view.Initialize(task, completed: true, hasUnclaimedRewards: true);
        return Plate(row);
    }

    static SceneObject Presets()
    {
        var view = new GraphicsPresetsView();
        var button = Ui.Button(Theme.Blue, Theme.Radius, Ui.Label(size: Theme.ButtonText).As(out view.NameText)).Sized(520, 124)
            .As(out view.SwitchButton).With(view);
        // Rarity terms serve as the preset names, with the middle one of the three selected at
        // first.
        view.SetPresets([RarityType.Common.GetTerm(), RarityType.Rare.GetTerm(), RarityType.Epic.GetTerm()], RarityType.Rare.GetTerm());
        return Plate(button);
    }

    static SceneObject Buttons(NavigationBarRoot bar)
    {
        AssetRef<Sprite>[] icons = ["icons/shop", "icons/robot", "icons/map", "icons/chip"];
        // The list is made at once because it is read twice, for the bar and for the row. A lazy
        // query would build the buttons anew each time, and the bar would hold others than those
        // on the plate.
        var buttons = icons.Select((icon, index) => Ui.Pressable(Ui.Icon(icon, 132).As(out Transform content))
            .Sized(150).With(new NavigationButton { AnimatedContentTransform = content })
            .Calls<NavigationBarRoot>(it => it.OnBottomButtonClicked(index))).ToList();
        // The order must stay that of the icons, since each button reports its index there: the
        // shop is 0 and the chip 3.
        bar.Buttons = [.. buttons.Select(button => button.Require<NavigationButton>())];
        return Plate(Ui.Row(Theme.Margin, buttons));
    }
}
