/*
 * Builds the card for one day's gift and switches its look between locked, ready and collected.
 * Build and BuildAlfa make the content, for an ordinary day and for the last, and both end in
 * Card, which adds the heading, the lock, the covers and the press. Card also fills the fields
 * that the base class works with, such as DayText, CollectedRoot, ReadyRoot and Button. Later
 * UpdateCollectState adjusts the lock, the room for the picture and Alfa's caption.
 */
using static Screens.SevenDaysLook;

namespace Screens;

/// <summary>The gift of one of the seven days: a card that is pressed as a whole.</summary>
public sealed class SevenDaysGift : CollectableMonthRewardView
{
    /// <summary>
    /// Heading and the two Take measures are shared by Card, which places the strips, and
    /// UpdateCollectState, which keeps the prize clear of them.
    /// </summary>
    const float Heading = 76, TakeHeight = 80, TakeRise = Theme.Gap / 2;

    /// <summary>In a tall window Alfa's name stands beside her.</summary>
    const float NameShift = 220;

    SceneObject lockedMark = null!;

    /// <summary>The picture and the amount, which make room for "Claim".</summary>
    SceneObject? prize;

    /// <summary>Whether Alfa herself comes, or one of her cards.</summary>
    TranslatedText? alfa;

    /// <summary>
    /// Leaves alfa null, as BuildAlfa leaves prize null; UpdateCollectState skips whichever is
    /// missing.
    /// </summary>
    public static SceneObject Build(int day)
    {
        var gift = new SevenDaysGift();
        gift.prize = Ui.Box("Prize").Holding(
            Ui.Image(Lights.Glow).Tinted(Colour.White.WithAlpha(0.3f)).Stretched(-Theme.Gap),
            Ui.Icon().Stretched(0, 0, Theme.Lift, Theme.ButtonText).As(out gift.Icon),
            Ui.Label(size: Theme.ButtonText).Across(Alignment.Bottom, 64).As(out gift.Text));
        return gift.Card(day, Rows, gift.prize);
    }

    /// <summary>The last day's, on which a poster of Alfa stands in for the picture and the amount.</summary>
    public static SceneObject BuildAlfa()
    {
        const float Picture = 520, Words = 214;
        var gift = new SevenDaysGift();
        // The popup sets an icon and a text on the last gift like on the others, so both must
        // exist, though the poster is shown in their place.
        var hidden = Ui.Box("Tile").Holding(Ui.Icon().As(out gift.Icon), Ui.Label().As(out gift.Text)).Inactive();
        var portrait = Ui.Box("Alfa").Sized(Picture).Holding(
                Ui.Image(Lights.Rays).Tinted(Theme.Gold.WithAlpha(0.7f)).Sized(2 * Picture),
                Ui.Image(Lights.Glow).Tinted(Colour.White.WithAlpha(0.6f)).Sized(1.4f * Picture),
                Ui.Image(Alfa).Sized(Picture))
            .ByShape(
                tall => tall.Pinned(Alignment.Left, x: Picture / 2 - Theme.Gap, y: -Theme.Margin).Scaled(0.76f),
                wide => wide.Pinned(Alignment.Centre, y: 2.3f * Theme.Margin).Scaled(0.94f));
        var coming = Ui.Text("sevenDays.gifts.robot", Theme.BodyText).As(out gift.alfa);
        var name = Ui.Column(gap: 0, Ui.Title("robot.alfa.name", 80), coming).ByShape(
            tall => tall.Pinned(Alignment.Centre, x: NameShift, y: Theme.Gap),
            wide => wide.Pinned(Alignment.Bottom, y: Words));
        // The rays are 1040 units across, twice the portrait, so the mask cuts them off at the
        // card's border.
        var window = Ui.Box("Window").Stretched(Theme.Border).With(new Mask()).Holding(portrait);
        return gift.Card(SevenDaysConfig.DayCount, Royal, window, name, hidden);
    }

    /// <summary>
    /// Call it after the collected state is set, since the lock and the caption depend on
    /// CollectedRoot.
    /// </summary>
    public override void UpdateCollectState(bool canCollect)
    {
        base.UpdateCollectState(canCollect);
        lockedMark.Active = !canCollect && !CollectedRoot.Active;
        // Once taken, the caption stays as it was: having Alfa changes what SevenDaysManager.Alfa
        // is, and the card would otherwise name the wrong gift.
        if (!CollectedRoot.Active) alfa?.Term = SevenDaysManager.Alfa is Prize.Robot ? "sevenDays.gifts.robot" : "sevenDays.gifts.card";
        // A gift that can be taken ends above the "Claim" strip, at 80 units plus half a gap;
        // otherwise only a margin is left below.
        prize?.Stretched(Theme.Gap, Theme.Gap, Heading, canCollect ? TakeRise + TakeHeight : Theme.Margin);
    }

    SceneObject Card(int day, Swatch swatch, params SceneObject[] content)
    {
        const float Lock = 60, Check = 108, BigTakeWidth = 440, BigTakeHeight = 112, BigTakeRise = Theme.Gap;
        var name = DayName(day, Theme.LabelText, Theme.LabelText);
        // DayName returns the word first and the number last, and it is the number that the base
        // class needs.
        DayText = name[^1].Require<Label>();

        // It looks like the button that the whole card is.
        var take = Ui.Image(Plates.Tile(Theme.Green)).Named("Take")
            .Holding(Ui.Text(PriceButton.TakeTerm, day < SevenDaysConfig.DayCount ? Theme.LabelText : Theme.ButtonText)
                .Stretched(Theme.Gap / 2, Theme.Gap / 2, 0, Theme.Lift))
            .With(new Beckon { FirstBeat = 0.06f, SecondBeat = 0.04f });
        // Small cards carry the strip across their full width less the margins. The last day's is
        // 440 by 112 and, in a tall window, moves 220 to the side to stand under the name.
        if (day < SevenDaysConfig.DayCount) take.Across(Alignment.Bottom, TakeHeight, y: TakeRise, margin: Theme.Gap);
        else take.Sized(BigTakeWidth, BigTakeHeight)
            .ByShape((it, wide) => it.Anchored(Alignment.Bottom, wide ? 0 : NameShift, BigTakeRise));
        var card = Ui.Card(swatch,
        [
            .. content,
            Ui.Row(gap: Theme.Gap / 2, name).Across(Alignment.Top, Heading, y: -Theme.Lift),
            Ui.Icon("icons/lock", Lock).Anchored(Alignment.TopRight, Theme.Gap / 2, Theme.Gap / 2).As(out lockedMark),
            Ui.TakenCover(Theme.Radius, Check).As(out CollectedRoot),
            Ui.Box("Ready").Stretched().Inactive().As(out ReadyRoot).Holding(Ui.ReadyFrame().Stretched(), take),
        ]);
        // Keeps a locked or collected card in its colours while its button is off; the lock and
        // the cover tell the state.
        card.Require<ButtonLook>().GreysWhenOff = false;
        return card.Named($"Gift{day}").As(out Button).With(this).Calls<SevenDaysGift>(it => it.Collect());
    }
}
