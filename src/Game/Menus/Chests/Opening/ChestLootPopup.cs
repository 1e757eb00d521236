using System.Collections;
using static Game.ServiceLocator;

namespace Game;

/// <summary>
/// Opens chests: the closed one waits for a press, bursts and deals its cards; then the player may open more.
/// </summary>
public sealed class ChestLootPopup : GUIPopup, IAutoSaved
{
    /// <summary>Seconds from the last card until the close button comes, and in which it grows.</summary>
    const float CloseDelay = 1, CloseSeconds = 0.5f;

    public ChestDBConfig ChestsDB = null!;
    public ChestBurst Chest = null!;
    public CardDealer Dealer = null!;
    public OpenMoreButtons MoreButtons = null!;
    public Label Title = null!, TextPressContinue = null!;
    public Button StartAnimationButton = null!, DoneButton = null!;

    ChestOpening opening = null!;
    Phase phase;
    Tween? idleText;

    /// <summary>Gems were paid for opening more. They are taken already.</summary>
    public static event Action<int>? GemsCountMinus;

    enum Phase { Closed, Opening, Given }

    static ChestRewardManager Rewards => GetManager<ChestRewardManager>();

    /// <summary>
    /// The one way to open chests: it takes the payment, reports it, and gives the cards even if the popup does not come.
    /// </summary>
    /// <returns>False, with nothing taken, when the player cannot pay or chests are being opened already.</returns>
    public static bool Open(ChestType chest, int count, ChestPayment payment)
    {
        if (GUIManager.IsPopupOpen(PopupType.ChestLootPopup)) return false;
        if (ChestOpening.TryBegin(chest, count, payment) is not { } paid) return false;
        var rewards = Rewards;
        rewards.AwaitedOpening = paid;
        GUIManager.ShowPopupOnce<ChestLootPopup>(PopupType.ChestLootPopup, static _ => { }, otherwise: () =>
        {
            rewards.AwaitedOpening = null;
            paid.Give();
        });
        return true;
    }

    public void PlayChestAnimation()
    {
        if (phase != Phase.Closed) return;
        phase = Phase.Opening;
        StartAnimationButton.Object.Active = false;
        TextPressContinue.Object.Active = false;
        idleText?.Kill();
        Run(AnimateChestOpening(opening.Draw()));
    }

    public void GenerateOnce() => OpenMore(1);
    public void GenerateTen() => OpenMore(MoreButtons.ManyCount);

    public void CloseScreen()
    {
        if (phase == Phase.Given) Hide();
    }

    // The way out of a paid chest leads through its opening.
    public override void GoBack()
    {
        if (phase == Phase.Closed && !IsHidden) PlayChestAnimation();
        else base.GoBack();
    }

    // A player may leave the paid chest closed for minutes, and no save may hold its price without its cards.
    void IAutoSaved.BeforeAutoSave() => opening.Give();

    protected override void OnActivated()
    {
        base.OnActivated();
        NotificationService.RequestPermissionUnlessSwitchedOff().Forget();
        var awaited = Rewards.AwaitedOpening;
        Rewards.AwaitedOpening = null;
        InitializationScreen(awaited ?? ChestOpening.FromPreferences());
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        opening.Give();
    }

    void OpenMore(int count)
    {
        if (phase != Phase.Given || IsHidden) return;
        var payment = MoreButtons.Payment;
        if (ChestOpening.TryBegin(opening.Chest, count, payment) is not { } paid) return;
        StopAll();
        InitializationScreen(paid);
        if (payment == ChestPayment.Gems) GemsCountMinus?.Invoke(ChestOpening.PriceOf(paid.Chest, count).Amount);
    }

    void InitializationScreen(ChestOpening next)
    {
        opening = next;
        phase = Phase.Closed;
        Dealer.Clear();
        MoreButtons.Object.Active = false;
        DoneButton.Object.Active = false;
        StartAnimationButton.Object.Active = true;
        OfferToKeys(StartAnimationButton);
        PulseText();
        if (Rewards.CardsDatabase.GetCardsForChest(next.Chest) is null)
        {
            Log.Error("Ошибка: Не найден массив карт для сундука!");
            return;
        }
        Title.Text = next.Count > 1 ? $"{next.Chest.GetTitle()} {CountConverter.XPrefix}{next.Count}" : next.Chest.GetTitle();
        Chest.ShowClosed(next.Chest, ChestsDB.ChestConfig[(int)next.Chest]);
    }

    void PulseText()
    {
        idleText?.Kill();
        TextPressContinue.Object.Active = true;
        idleText = Tweens.Sequence().BindTo(this)
            .Append(TextPressContinue.TweenAlpha(0.3f, 0.2f).Eased(Ease.InQuad))
            .Append(TextPressContinue.TweenAlpha(0.7f, 0.6f).Eased(Ease.InQuad))
            .Wait(0.3f).Looped();
    }

    IEnumerator AnimateChestOpening(IReadOnlyList<RewardCard> cards)
    {
        Dealer.LaySlots(cards.Count);
        yield return null;
        yield return Chest.Burst();
        yield return Dealer.Deal(opening.Chest, cards);

        opening.Give();
        phase = Phase.Given;
        Dealer.SendCurrenciesHome();
        MoreButtons.Show(opening.Chest);

        yield return Wait.Seconds(CloseDelay);
        DoneButton.Object.Active = true;
        DoneButton.Interactable = false;
        DoneButton.Transform.LocalScale = Vector3.Zero;
        yield return DoneButton.Transform.TweenScale(1, CloseSeconds).Eased(Ease.OutQuart);
        DoneButton.Interactable = true;
        OfferToKeys(DoneButton);
    }

    // Whoever hammers Enter to hurry the show must not land on a button that costs gems.
    void OfferToKeys(Button obvious)
    {
        Require<FocusScope>().First = obvious;
        foreach (var button in MoreButtons.AllInChildren<Button>(inactiveToo: true)) button.Focusable = obvious == DoneButton;
    }
}
