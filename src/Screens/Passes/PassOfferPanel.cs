namespace Screens;

/// <summary>The offer of one track: all that it pays over the whole pass, and the button that takes it.</summary>
public sealed class PassOfferPanel : Component
{
    public const float Width = 408;

    /// <summary>A press opens the track; its rewards are taken step by step.</summary>
    public const string UnlockTerm = "ui.unlock";

    const float EmblemSize = 140;

    internal GemsOfferGUIElement Offer = null!;
    SceneObject profitRoot = null!;

    internal static SceneObject Build(PassLane lane)
    {
        var panel = new PassOfferPanel();
        return Ui.Column(gap: Theme.Gap / 2,
                Ui.Text(lane.Term, Theme.ButtonText).High(64).Filling(),
                Ui.Box().Sized(EmblemSize).Holding(Ui.Image(Lights.Rays).Sized(2 * EmblemSize), PosterPage.Emblem(lane.Emblem, EmblemSize)),
                Ui.Text("pass.offer.total", Theme.BodyText).Filling(),
                Ui.Grid(2, new(PassProfitItem.Size), Theme.Gap / 2).As(out panel.profitRoot),
                Ui.OfferButton().Named($"{lane.Term}.take").As(out panel.Offer))
            .Wide(Width).Padded(Theme.Gap).Backed(Plates.Panel(new(lane.Swatch.Bottom, lane.Swatch.Shade))).With(panel);
    }

    /// <summary>The panels between what is said of them and the note that takes their place.</summary>
    internal static SceneObject Page(SceneObject panels, out SceneObject ownedNote) => Ui.Column(
        Ui.Paragraph("pass.offer.about", Theme.BodyText + 4).Tinted(Colour.White).Filling(),
        panels,
        Ui.Title("pass.owned").Inactive().As(out ownedNote));

    /// <summary>One line for each kind of reward, in the order in which they first come. A track that is owned is not offered.</summary>
    public void Show(IEnumerable<PassReward> track, bool isOwned)
    {
        Object.Active = !isOwned;
        if (isOwned) return;
        var kinds = track.GroupBy(reward => reward.Type, reward => reward.Amount).ToList();
        foreach (var (line, kind) in profitRoot.KeepChildren<PassProfitItem>(kinds.Count, new(PassProfitItem.Build)).Zip(kinds))
            line.Initialize(Prizes.Of(kind.Key, PassProfitItem.PicturedCount), kind.Sum());
    }
}

/// <summary>One line of the panel: a kind of reward and its total.</summary>
public sealed class PassProfitItem : Component
{
    public const float Size = 170;

    /// <summary>The picture is that of so many, whatever the total.</summary>
    internal const int PicturedCount = 1000;

    internal Label AmountText = null!;
    Image image = null!;

    public static SceneObject Build()
    {
        var line = new PassProfitItem();
        return Ui.RewardTile(Theme.Night, Size, out line.image, out line.AmountText).With(line);
    }

    public void Initialize(Prize? pictured, int amount)
    {
        if (pictured is not null) PrizeTile.ShowPicture(pictured, image);
        AmountText.SetConvertedValue(amount, CountConverter.XPrefix);
    }
}
