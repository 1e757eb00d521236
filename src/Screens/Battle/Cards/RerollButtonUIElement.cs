namespace Screens;

/// <summary>The reroll button, which shows its price: an advertisement, gems, or nothing. It stands hidden until there is one.</summary>
public sealed class RerollButtonUIElement : Script
{
    /// <summary>In which it comes and goes.</summary>
    internal const float ScaleSeconds = 0.2f;

    const float NoteWidth = 216;

    public Button Button = null!;
    public Label PriceText = null!;

    /// <summary>Within the advertisement's look: the promise of a video.</summary>
    internal SceneObject VideoMark = null!;

    PriceLook look = null!;
    SceneObject adPrice = null!, gemPrice = null!;

    /// <summary>Tells a newcomer that this will not always cost nothing.</summary>
    SceneObject freeNote = null!;

    /// <summary>The gems that the player has.</summary>
    RollingNumber balance = null!;

    Tween? scaling;
    bool costsGems;

    public Signal OnRerollPressed { get; } = new();

    public static SceneObject Build()
    {
        var reroll = new RerollButtonUIElement();
        var price = Ui.Row(gap: 0,
            Ui.Row(Ui.Icon("icons/video", 76).As(out reroll.VideoMark)).As(out reroll.adPrice),
            Ui.Amount("icons/gem", size: Theme.ButtonText).Having(out reroll.PriceText).As(out reroll.gemPrice));
        return Ui.Button("cards.reroll", Theme.Blue, price).Wide(500)
            .Holding(Ui.Counter("icons/gem").As(out reroll.balance).Wide(216).Pinned(Alignment.Right, x: 156))
            .Holding(Ui.Paragraph("cards.reroll.free", Theme.BodyText - 2).Aligned(Alignment.Left).Sized(NoteWidth, 132)
                .Pinned(Alignment.Right, x: Theme.Gap + NoteWidth / 2).As(out reroll.freeNote))
            .As(out reroll.Button).Priced(out reroll.look).With(reroll).Inactive();
    }

    public void SetupPrice(bool isAd, int price)
    {
        costsGems = !isAd;
        if (isAd) PriceText.Text = "";
        else PriceText.SetConvertedValue(price);
        look.Price = isAd ? null : Price.Gems(price);
        balance.Set(Till.Wallet.GemsAmount);
        Refresh();
    }

    /// <summary>A player without advertisements, or in the tutorial, gets that reroll for nothing.</summary>
    public void Refresh()
    {
        adPrice.Active = !costsGems && AdErrand.Ads.HasAds() && !PlayerProgress.IsTutorial;
        freeNote.Active = PlayerProgress.IsTutorial;
        gemPrice.Active = balance.Object.Active = costsGems;
    }

    public void Show()
    {
        Object.Active = Button.TakesTouches = true;
        ScaleTo(1).Eased(Ease.OutBack);
    }

    public void Hide()
    {
        Button.TakesTouches = false;
        ScaleTo(0).OnComplete(() => Object.Active = false);
    }

    protected override void OnCreated()
    {
        Transform.LocalScale = Vector3.Zero;
        Button.Clicked.AddFixed(() => OnRerollPressed.Raise());
    }

    Tween ScaleTo(float scale)
    {
        scaling?.Kill();
        return scaling = Transform.TweenScale(scale, ScaleSeconds).Unscaled();
    }
}
