/*
 * Runs the season pass page: it fills both lanes, keeps the progress bar current and leads the
 * track back to the player's level. OnActivated subscribes to the season's events, calls
 * InitializeScreen and, after a delay, scrolls home. InitializeScreen records the target cell,
 * from which Home is computed; OnFrame and ReturnHome both rely on it. A cell that is claimed
 * calls back into ClosePopup or FlyToBank.
 */
using static Game.ServiceLocator;

namespace Screens;

/// <summary>The season pass: free rewards over golden ones, along a bar that the season's points fill.</summary>
public sealed class SeasonPassPopup : GUIPopup
{
    const float ReturnSeconds = 0.3f, EntrySeconds = 0.2f, EntriesApart = 0.1f;

    /// <summary>What each frame leaves of a fling.</summary>
    const float ScrollSpeedMultiplier = 0.2f;

    /// <summary>The number of cells on either side of the player's level that make an entrance.</summary>
    const int EntryReach = 2;

    /// <summary>The share of the track within which it counts as being at the player's level.</summary>
    const float NearHome = 0.001f;

    public ScrollView ScrollRect = null!;
    public SceneObject FreePassPanelRoot = null!, GoldenPassPanelRoot = null!, ButtonLeft = null!, ButtonRight = null!;
    public Template FreeTemplate = null!, GoldenTemplate = null!;
    public Label LevelNumberText = null!, ProgressText = null!;
    public Slider Slider = null!;
    public WalletView Wallet = null!;

    /// <summary>
    /// The free cell whose stretch the season count lies in. It stays null while no stretch begins
    /// below the count, as at 0, and Home is then 0.
    /// </summary>
    UiRect? target;
    /// <summary>
    /// Set only while the track travels home; OnFrame hides both return buttons for that time.
    /// </summary>
    Tween? returning;

    static ProgressManager Progress => GetManager<ProgressManager>();

    /// <summary>The position of the track with the player's level in the middle, as far as it reaches.</summary>
    float Home => target is null ? 0 : ScrollRect.PositionOf(target).X;

    public void InitializeScreen()
    {
        var season = GetManager<SeasonPassManager>();
        var (free, golden) = (season.GetFreePassData(), season.GetGoldPassData());
        // Each stretch begins at the threshold of the row before, so rows must stand in ascending
        // order. The last one that begins below the count becomes the target: with thresholds 10,
        // 30 and 60 and a count of 25, that is the second.
        foreach (var (i, cell) in FreePassPanelRoot.KeepChildren<UIFreePassElement>(free.Count, FreeTemplate).Index())
        {
            int from = i > 0 ? free[i - 1].CountToUnlock : 0;
            cell.Initialize(free[i], from, i);
            if (from < Progress.SeasonPassCount) target = cell.UiRect;
        }
        // Here the index comes before the start of the stretch, the reverse of the free cell's
        // Initialize. Both are integers, so the compiler would not notice a swap.
        foreach (var (i, cell) in GoldenPassPanelRoot.KeepChildren<UIGoldenPassElement>(golden.Count, GoldenTemplate).Index())
            cell.Initialize(golden[i], i, i > 0 ? golden[i - 1].CountToUnlock : 0);
        ShowProgress();
        ShowElementsWithDelay(free.FindIndex(row => row.CountToUnlock >= Progress.SeasonPassCount));
    }

    /// <summary>
    /// Lets the free cells near the target pop up one after another. For index 5 these are cells 3
    /// to 7, which wait 0.1 to 0.5 seconds and take 0.2 each, so the last is done after 0.7.
    /// </summary>
    public void ShowElementsWithDelay(int targetIndex)
    {
        var cells = FreePassPanelRoot.AllInChildren<PassCell>().Where((_, index) => Math.Abs(index - targetIndex) <= EntryReach);
        foreach (var (turn, cell) in cells.Index())
        {
            // Shrunk at once, not in the sequence, or the cell would stand at full size until its
            // turn.
            cell.Transform.LocalScale = Vector3.Zero;
            Tweens.Sequence().BindTo(cell).Wait((turn + 1) * EntriesApart)
                .Append(cell.Transform.TweenScale(1, EntrySeconds).Eased(Ease.OutBack));
        }
    }

    public void ScrollLeft() => ReturnHome();
    public void ScrollRight() => ReturnHome();

    public void ClosePopup() => HideWithClick();

    public override void CloseButton_OnClick() => ClosePopup();

    public void OnButtonActivatePressed()
    {
        if (!IsHidden) Navigation.Open(PopupType.EscortPassOfferPopup);
    }

    /// <summary>For coins or gems that were just given: their counter waits for them.</summary>
    public void FlyToBank(Prize prize, Component from)
    {
        // Whatever is not coins counts as gems, so callers must pass only these two, as Claim
        // does.
        var currency = prize is Prize.Coins ? Currency.Coins : Currency.Gems;
        // The prize is already in the balance, so the counter is held back by its amount and
        // released by the same amount when the flight arrives.
        Wallet.HoldBack(currency, prize.Amount);
        PrizeFlight.Play(prize, from, onArrived: () => Wallet.HoldBack(currency, -prize.Amount));
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        // The events' argument is ignored because ShowProgress reads all the values afresh, so one
        // handler serves all three. Each Listen gets the way to subscribe together with the way to
        // unsubscribe.
        Action<int> show = _ => ShowProgress();
        Listen(show, h => ProgressManager.SeasonPassCountUpdate += h, h => ProgressManager.SeasonPassCountUpdate -= h);
        Listen(show, h => ProgressManager.SeasonPassMinValueUpdate += h, h => ProgressManager.SeasonPassMinValueUpdate -= h);
        Listen(show, h => ProgressManager.SeasonPassMaxValueUpdate += h, h => ProgressManager.SeasonPassMaxValueUpdate -= h);
        InitializeScreen();
        this.CallAfter(DefaultDelay, unscaled: true, ReturnHome);
    }

    protected override void OnFrame(float dt)
    {
        // A fifth of the speed is left after each frame, so 1000 becomes 200 and then 40, and a
        // fling soon dies.
        if (ScrollRect.Velocity != Vector2.Zero) ScrollRect.Velocity *= ScrollSpeedMultiplier;
        // Positive when home lies further right, which shows the right button; negative shows the
        // left. Zero hides both, as when the popup is hidden or already returning.
        float away = IsHidden || returning is not null ? 0 : Home - ScrollRect.HorizontalPosition;
        (ButtonRight.Active, ButtonLeft.Active) = (away > NearHome, away < -NearHome);
    }

    /// <summary>
    /// Kills a return that is still running, so that two never pull at the track together. Clearing
    /// the field on completion lets OnFrame show the buttons again.
    /// </summary>
    void ReturnHome()
    {
        returning?.Kill();
        returning = ScrollRect.TweenHorizontal(Home, ReturnSeconds).Eased(Ease.InQuad).OnComplete(() => returning = null);
    }

    void ShowProgress()
    {
        var (count, min, max) = (Progress.SeasonPassCount, Progress.MinNumberOfProgressbarSeasonPass, Progress.MaxNumberOfProgressbarSeasonPass);
        LevelNumberText.Text = $"{Progress.LevelNumberOfSeasonPass}";
        // With a count of 25 between 10 and 30 the bar stands at 0.75. The divisor is at least 1,
        // so equal bounds do not divide by zero.
        Slider.Value = Maths.Clamp01((float)(count - min) / Math.Max(1, max - min));
        ProgressText.Text = $"{count}/{max}";
    }
}
