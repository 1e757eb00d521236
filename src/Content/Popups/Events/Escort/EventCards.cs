/*
 * Builds the events page and the escort event's poster card. The two meet only through other code:
 * Register files the card's builder in the catalogue, while Page leaves its grid empty and hands
 * it to EventsPopup as EventsRoot, beside the loaded config. A card is put together by Escort,
 * Card and Locked, which all fill fields of the same element script.
 */
using Game;

namespace Content;

/// <summary>The page of the events, and a poster for each of them.</summary>
static class EventCards
{
    const float PictureSize = 380;

    static readonly Vector2 CardSize = new(600, 1190);

    /// <summary>
    /// Must run before anything asks for the template, and by exactly this name. The method itself
    /// is handed over, so no card is built here.
    /// </summary>
    public static void Register(Catalogue catalogue) => catalogue.AddTemplate("event-cards/escort", Escort);

    public static SceneObject Page()
    {
        var script = new EventsPopup { EventsConfig = Assets.Load<EventsConfig>(GameTables.Events) };
        // The grid is scaled as a whole: in a tall window a card of 600 by 1190 appears as 750 by
        // 1487.5.
        var cards = Ui.Grid(columns: 4, CardSize, Theme.Gap).Named("Events").Pinned(Alignment.Centre).With(new StaggeredEntry())
            .As(out script.EventsRoot).ByShape((it, wide) => it.Scaled(wide ? 1 : 1.25f));
        var page = Ui.Page(PopupType.EventPopup, "lobby.events", Ui.Box().Holding(cards), script, Theme.Red,
            [Currency.Energy, Currency.Coins, Currency.Gems]);
        // Relies on Ui.Page having made a child named "Header"; the exclamation mark only silences
        // the compiler and checks nothing.
        page.Find("Header")!.Holding(Ui.IconButton("icons/settings", Theme.Slate).Sounding(default)
            .Calls<EventsPopup>(popup => popup.OnSettingsButtonPressed())
            .ByShape((it, wide) => it.Anchored(Alignment.TopLeft, wide ? 900 : Theme.Gap, -Theme.Gap).Scaled(wide ? 1 : 0.9f)));
        return page;
    }

    static SceneObject Escort()
    {
        const float BarHeight = 72;
        var script = new EscortEventElement();
        // The array serves twice: the script keeps it as WhileOpen, and Card receives the same
        // objects as its content. Anything added here therefore belongs to both.
        script.WhileOpen =
        [
            Ui.Label().Tinted(Theme.Gold).Sized(540, 56).Pinned(Alignment.Centre, y: -186).As(out script.StageText),
            Ui.Bar(Theme.Blue, value: 0, BarHeight).Wide(500).Pinned(Alignment.Centre, y: -266).As(out script.AttemptsSlider).Holding(
                Ui.Text("escort.full", Theme.BodyText).Stretched(Theme.Gap, Theme.Gap, 0, Theme.Border).As(out script.AttemptsText),
                Ui.Label(size: Theme.BodyText + 4).Stretched(0, 0, 0, Theme.Border).As(out script.AttemptsCount)),
            Ui.Button("escort.missions", Theme.Yellow).Sized(500, 150).Pinned(Alignment.Centre, y: -440)
                .As(out script.SelectButton).Sounding(default)
                .Calls<EscortEventElement>(card => card.OnSelectButtonClicked())
                .Holding(Ui.Indicator().As(out script.NewItemsIndicator)).With(new Beckon()),
        ];
        // The name "escort" becomes the object's name and the terms "event.escort" and
        // "event.escort.about", while "cargo" picks the picture "icons/cargo".
        return Card(script, "escort", "cargo", EscortDialog.Canyon, script.WhileOpen);
    }

    /// <param name="name">That of its terms.</param>
    static SceneObject Card(EventElement script, string name, string icon, Swatch colours, params SceneObject[] content) =>
        Ui.Panel(colours).Named(name).Holding(
                Ui.Image(Lights.Glow).Tinted(Colour.White.WithAlpha(0.45f)).Sized(580).Pinned(Alignment.Centre, y: 300),
                PosterPage.Emblem($"icons/{icon}", PictureSize).Pinned(Alignment.Centre, y: 300),
                Ui.Title($"event.{name}", 64).Sized(540, 84).Pinned(Alignment.Centre, y: 50),
                Ui.Paragraph($"event.{name}.about", 42).Tinted(Colour.White).Sized(540, 150).Pinned(Alignment.Centre, y: -66))
            .Holding(content)
            .Holding(Locked(script))
            .With(script);

    /// <summary>
    /// Held after the card's content. Its text plate, centred at -460, lies within the missions
    /// button, which spans -365 to -515, so the two would overlap if LockRoot and WhileOpen were
    /// shown together.
    /// </summary>
    static SceneObject Locked(EventElement script) => Ui.Image(Plates.Rounded(Theme.Radius)).Tinted(Theme.Ink.WithAlpha(0.5f))
        .Stretched(0, 0, 0, Theme.Lift).As(out script.LockRoot)
        .Holding(
            Ui.Icon("icons/lock", 120).Pinned(Alignment.Centre, y: -350),
            Ui.Image(Plates.Well()).Sized(540, 96).Pinned(Alignment.Centre, y: -460)
                .Holding(Ui.Label(size: Theme.BodyText + 4).Stretched(Theme.Gap).As(out script.LockText)));
}
