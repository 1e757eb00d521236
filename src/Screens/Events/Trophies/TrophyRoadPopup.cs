using System.Collections;
using static Game.ServiceLocator;

namespace Screens;

/// <summary>What the trophy road and its short form for a new player share: the rows, the counters, the hint and the ways out.</summary>
public abstract class TrophyRoadPopup : GUIPopup
{
    /// <summary>How many rows on each side of the target pop in with it.</summary>
    const int PopReach = 2;

    const int ParticlesOfABurst = 10;
    const float PopSeconds = 0.2f, SecondsBetweenPops = 0.1f, HintRise = 200;

    /// <summary>Carries a <see cref="PathToFrameUIElement"/>.</summary>
    public Template RowTemplate = null!;

    public ScrollView ScrollRect = null!;
    public WalletView Wallet = null!;
    public TrophyRoadSummary Summary = null!;

    /// <summary>Lies over the list while coins or gems arrive.</summary>
    public SceneObject BlockRoot = null!;

    public UiRect? InfoMessage;
    public Label InfoMessageToUnlock = null!;

    Tween? hint;

    /// <summary>From the top of the list.</summary>
    public IReadOnlyList<PathToFrameUIElement> Rows { get; private set; } = [];

    /// <summary>The place in the list of the row that it opened on.</summary>
    public int TargetIndex { get; private set; }

    protected static IReadOnlyList<TrophyElement> Steps => GetManager<TrophyManger>().GetSquadData();
    protected static PathToFameModelController Road => PlayerProfile.GetModelController<PathToFameModelController>();

    protected UiRect ContentPanel => ScrollRect.Content!;

    /// <summary>The height of the content at which the target row shows.</summary>
    protected float SavedPosition { get; private set; }

    /// <summary>Keeps a gain off its counter until its particles bring it there.</summary>
    public void ExpectReward(Currency currency, int amount) => Wallet.HoldBack(currency, amount);

    /// <summary>One particle of a burst has arrived.</summary>
    public void CountUp(Currency currency, int amount)
    {
        Wallet.HoldBack(currency, -amount / ParticlesOfABurst);
        BlockScroll();
    }

    /// <summary>The last particle has arrived: the counter shows the balance again.</summary>
    public void HandleReward(Currency currency)
    {
        Wallet.Release(currency);
        UnblockScroll();
    }

    public void BlockScroll() => BlockRoot.Active = true;
    public void UnblockScroll() => BlockRoot.Active = false;

    public void MessageToUnlock(int levelNumber)
    {
        InfoMessageToUnlock.Text = $"{Texts.Translate("achieve")} {levelNumber} {Texts.Translate("to_unlock")}";
        OnSkillMessage1Pressed();
    }

    public void OnSkillMessage1Pressed()
    {
        if (InfoMessage is not { } bubble) return;
        hint?.Kill();
        bubble.LocalScale = Vector3.One;
        bubble.AnchoredPosition = Vector2.Zero;
        bubble.Object.Active = true;
        hint = Tweens.Sequence().BindTo(this)
            .Append(bubble.TweenAnchoredY(HintRise, 1).Eased(Ease.OutCubic))
            .Append(bubble.TweenScale(0, PopSeconds).Eased(Ease.OutCubic))
            .Call(() => bubble.Object.Active = false);
    }

    /// <summary>For a row whose reward is shown elsewhere.</summary>
    public void ClosePopup() => OnBackButtonClicked();

    public void OnBackButtonClicked() => HideWithClick();

    public override void CloseButton_OnClick() => OnBackButtonClicked();

    public virtual void OnRewardReceived()
    {
        Summary.Refresh();
        FocusNearestReward();
    }

    /// <summary>The trophies of the step before it.</summary>
    protected static int StartOf(int step) => step > 0 ? Steps[step - 1].TrophyCount : 0;

    /// <param name="steps">From the top of the list.</param>
    protected void BuildList(List<int> steps, int targetStep)
    {
        Summary.Refresh();
        Rows = ContentPanel.Object.KeepChildren<PathToFrameUIElement>(steps.Count, RowTemplate);
        foreach (var (row, step) in Rows.Zip(steps)) row.Initialize(Steps[step], StartOf(step), step, this);
        if (Rows.Count == 0) return;

        TargetIndex = Math.Max(0, steps.IndexOf(targetStep));
        SnapTo(TargetIndex);
        FocusNearestReward();
        Run(ShowElementsWithDelay(TargetIndex));
    }

    /// <summary>Puts that row in the middle of the window, as far as the list reaches.</summary>
    protected void SnapTo(int position)
    {
        Layout.AllNow();
        ScrollRect.VerticalPosition = ScrollRect.PositionOf(Rows[position].UiRect).Y;
        SavedPosition = ContentPanel.AnchoredPosition.Y;
    }

    void FocusNearestReward()
    {
        var target = Rows[TargetIndex];
        var ready = Rows.Where(row => row.State == ClaimState.Ready).MinBy(row => Math.Abs(row.Index - target.Index));
        Get<FocusScope>()?.First = (ready ?? target).Button;
    }

    IEnumerator ShowElementsWithDelay(int targetIndex)
    {
        var cells = Enumerable.Range(targetIndex - PopReach, 2 * PopReach + 1).Select(at => Rows.ElementAtOrDefault(at)?.CellRoot).ToList();
        foreach (var cell in cells) cell?.LocalScale = Vector3.Zero;
        foreach (var cell in cells)
        {
            yield return Wait.Seconds(SecondsBetweenPops);
            cell?.TweenScale(1, PopSeconds).Eased(Ease.OutBack);
        }
    }
}
