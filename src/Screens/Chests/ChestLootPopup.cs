using System.Collections;

namespace Screens;

/// <summary>
/// Opens chests: the closed one waits for a press, bursts and deals its cards; then the player may open more.
/// </summary>
public sealed class ChestLootPopup : GUIPopup, IFilledByOpener
{
    /// <summary>Seconds from the last card until the close button comes.</summary>
    const float CloseDelay = 1;

    /// <summary>In which the close button grows.</summary>
    const float CloseSeconds = 0.5f;

    internal Button DoneButton = null!;
    internal CardDealer Dealer = null!;
    internal OpenMoreButtons MoreButtons = null!;

    ChestBurst chest = null!;
    WalletView wallet = null!;
    Label title = null!, textPressContinue = null!;

    /// <summary>Shown when an item was dealt that the player cannot equip yet.</summary>
    Label gearNote = null!;

    Button startAnimationButton = null!;

    ChestOpening opening = null!;
    Phase phase;
    Tween? idleText;

    enum Phase { Closed, Opening, Dealt }

    /// <summary>A stage of its own, which fills the window.</summary>
    public static SceneObject Build()
    {
        var popup = new ChestLootPopup();
        var flash = Ui.Image(Sprite.White).Stretched().With(new UiGroup { Alpha = 0 });
        var content = Ui.Box("Opening").Stretched().Holding(
            ChestBurst.Build(flash.Require<UiGroup>()).As(out popup.chest),
            CardDealer.Build(popup.chest.Mouth).As(out popup.Dealer),
            Ui.Label(size: 84).Tinted(Theme.Gold).As(out popup.title)
                .ByShape((it, wide) => it.Across(Alignment.Top, 110, y: wide ? -Theme.Gap : -140, margin: Theme.Gap)),
            Ui.Paragraph(size: 40).Sized(740, 56).As(out popup.gearNote)
                .ByShape(
                    tall => tall.Aligned(Alignment.Centre).Pinned(Alignment.Top, y: -272),
                    wide => wide.Aligned(Alignment.Right).Pinned(Alignment.Bottom, 815, 308)),
            Ui.Wallet(Currency.Coins, Currency.Gems).As(out popup.wallet)
                .ByShape((it, wide) => it.Anchored(wide ? Alignment.TopRight : Alignment.Top, wide ? -Theme.Margin : 0, -Theme.Margin)),
            Ui.Text("chest.press", Theme.TitleText).As(out popup.textPressContinue)
                .ByShape((it, wide) => it.Across(Alignment.Bottom, 100, y: wide ? 90 : 300)),
            OpenMoreButtons.Build().As(out popup.MoreButtons),
            Ui.Button("collected.ok", Theme.Green, textSize: 60).Named("Done").Sized(520, 152).As(out popup.DoneButton)
                .ByShape((it, wide) => it.Pinned(Alignment.Bottom, wide ? 925 : 0, wide ? 190 : 130))
                .Calls<ChestLootPopup>(it => it.CloseScreen()),
            Ui.Box("Start").Stretched().With(new Button()).As(out popup.startAnimationButton)
                .Calls<ChestLootPopup>(it => it.PlayChestAnimation()),
            popup.Dealer.BuildSpotlight(),
            flash);
        popup.BackButton = popup.DoneButton;
        popup.DoneButton.Require<ButtonLook>().GreysWhenOff = false;

        var stage = Ui.Overlay(PopupType.ChestLootPopup, content, popup).With(new PopupZoom());
        stage.Find(Ui.Blocker)!.Tinted(Colour.White).Require<Image>().Sprite = Plates.Wash(new(0x14173A, 0x30306E));
        content.Require<Arrival>().FromScale = 0.94f;
        return stage;
    }

    /// <summary>
    /// The one way to open chests: it takes the payment, reports it, and gives the cards even if the popup does not come.
    /// </summary>
    /// <param name="onLeft">Runs when the popup has gone.</param>
    /// <returns>False, with nothing taken, when the player cannot pay or chests are being opened already.</returns>
    public static bool Open(ChestType chest, int count, ChestPayment payment, Action? onLeft = null)
    {
        if (GUIManager.IsPopupOpen(PopupType.ChestLootPopup)) return false;
        if (ChestOpening.TryBegin(chest, count, payment) is not { } paid) return false;
        GUIManager.ShowPopupOnce<ChestLootPopup>(PopupType.ChestLootPopup, it =>
        {
            it.OnHide.Add(_ => onLeft?.Invoke());
            it.InitializationScreen(paid);
        }, otherwise: paid.Give);
        return true;
    }

    internal void PlayChestAnimation()
    {
        if (phase != Phase.Closed) return;
        phase = Phase.Opening;
        startAnimationButton.Object.Active = false;
        textPressContinue.Object.Active = false;
        idleText?.Kill();
        Run(AnimateChestOpening(opening.Draw()));
    }

    public void GenerateOnce() => OpenMore(1);
    public void GenerateTen() => OpenMore(MoreButtons.ManyCount);

    // The way out of a paid chest leads through its opening.
    public override void GoBack()
    {
        if (phase == Phase.Closed && !IsHidden) PlayChestAnimation();
        else base.GoBack();
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        NotificationService.RequestPermissionUnlessSwitchedOff().Forget();
    }

    protected override void OnDeactivated() => opening.Give();

    /// <summary>The player has the cards, but has not seen them all.</summary>
    protected override void OnAppQuit()
    {
        if (phase != Phase.Dealt) UnseenPrizes.Add(opening.Draw().Select(PrizeOn));
    }

    static Prize? PrizeOn(RewardCard card) => card.Equipment is { Id: { } item }
        ? new Prize.Equipment(item, card.Count)
        : Prizes.Of(card.Type, card.Count, card.Robot ?? RobotNameType.None);

    void CloseScreen()
    {
        if (phase == Phase.Dealt) Hide();
    }

    void OpenMore(int count)
    {
        if (phase != Phase.Dealt || IsHidden) return;
        var payment = MoreButtons.Payment;
        if (ChestOpening.TryBegin(opening.Chest, count, payment) is not { } paid) return;
        StopAll();
        InitializationScreen(paid);
    }

    void InitializationScreen(ChestOpening next)
    {
        opening = next;
        phase = Phase.Closed;
        Dealer.Clear();
        gearNote.Text = "";
        MoreButtons.Object.Active = false;
        DoneButton.Object.Active = false;
        startAnimationButton.Object.Active = true;
        OfferToKeys(startAnimationButton);
        PulseText();
        title.Text = next.Count > 1 ? $"{next.Chest.GetTitle()} {CountConverter.XPrefix}{next.Count}" : next.Chest.GetTitle();
        chest.ShowClosed(next.Chest, Assets.Load<ChestDBConfig>(GameTables.ChestPictures).ChestConfig[(int)next.Chest]);
        GiveUnseen();
    }

    // Saved at once with their price, the cards stay the same however the show ends.
    void GiveUnseen()
    {
        foreach (var card in opening.Draw())
        {
            if (card.Type == OfferedReward.Coins) wallet.HoldBack(Currency.Coins, card.Count);
            if (card.Type == OfferedReward.Gems) wallet.HoldBack(Currency.Gems, card.Count);
        }
        opening.Give();
    }

    void PulseText()
    {
        idleText?.Kill();
        textPressContinue.Object.Active = true;
        idleText = Tweens.Sequence().BindTo(this)
            .Append(textPressContinue.TweenAlpha(0.3f, 0.2f).Eased(Ease.InQuad))
            .Append(textPressContinue.TweenAlpha(0.7f, 0.6f).Eased(Ease.InQuad))
            .Wait(0.3f).Looped();
    }

    IEnumerator AnimateChestOpening(IReadOnlyList<RewardCard> cards)
    {
        Dealer.LaySlots(cards.Count);
        yield return null;
        yield return chest.Burst();
        yield return Dealer.Deal(cards);
        chest.IsCovered = Dealer.IsCrowded;

        phase = Phase.Dealt;
        if (!FeatureTutorialType.Equipment.IsOpen() && cards.Any(card => card.Equipment is not null)) gearNote.Text = PrizeUse.OfGear;
        wallet.Release(Currency.Coins);
        wallet.Release(Currency.Gems);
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
