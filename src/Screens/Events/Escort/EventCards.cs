/*
 * Builds the page of the events and registers a template for each card. Register adds the playable
 * escort card and the closed ones under addresses of the same pattern. Both kinds go through Card,
 * which stacks picture, words, the given content and the lock, and takes an event without content
 * for one that cannot be played. Placements come in pairs, the first for a tall window and the
 * second for a wide one.
 */
namespace Screens;

/// <summary>The page of the events, and a card for each of them: upright in a wide window, lying in a tall one.</summary>
static class EventCards
{
    const float PictureSize = 380;

    static readonly Vector2 WideCard = new(600, 1190), TallCard = new(1032, 384);

    /// <summary>The events that cannot be played. The name is that of the card's address and of its terms.</summary>
    static readonly (string Name, string Icon, Swatch Colours)[] closed =
    [
        ("adventure", "compass", new(0x3FB8C8, 0x1E5A8C)),
        ("dungeon", "gate", new(0x7C74C8, 0x3C3478)),
        ("secret", "mystery", new(0xA860D8, 0x55288C)),
    ];

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddTemplate("event-cards/escort", Escort);
        // The variables are new in each pass of the loop, so each template keeps the name, icon
        // and colours of its own event, and each call of it builds a new card.
        foreach (var (name, icon, colours) in closed)
            catalogue.AddTemplate($"event-cards/{name}", () => Card(new EventElement(), name, icon, colours));
    }

    public static SceneObject Page()
    {
        var script = new EventsPopup { EventsConfig = Assets.Load<EventsConfig>(GameTables.Events) };
        // The four columns of a wide window hold the escort and the three closed events in one
        // row. A tall window stacks the same cards in a single column.
        var cards = Ui.Grid(1, TallCard, Theme.Gap).Named("Events").Aligned(Alignment.Centre).With(new StaggeredEntry())
            .As(out script.EventsRoot)
            .Placed(new(default, TallCard, Columns: 1), new(default, WideCard, Columns: 4));
        var page = Ui.Page(PopupType.EventPopup, "lobby.events", Ui.Box().Holding(cards), script, Theme.Red,
            [Currency.Energy, Currency.Coins, Currency.Gems]);
        // Relies on Ui.Page giving the page a child named Header.
        page.Find("Header")!.Holding(Ui.IconButton("icons/settings", Theme.Slate).Sounding(default)
            .Calls<EventsPopup>(popup => popup.OnSettingsButtonPressed())
            .ByShape((it, wide) => it.Anchored(Alignment.TopLeft, wide ? 900 : Theme.Gap, -Theme.Gap).Scaled(wide ? 1 : 0.9f)));
        return page;
    }

    static SceneObject Escort()
    {
        const float BarHeight = 72;
        var script = new EscortEventElement();
        var bar = Ui.Bar(Theme.Blue, value: 0, BarHeight).As(out script.AttemptsSlider).Holding(
            Ui.Text("escort.full", Theme.BodyText).Stretched(Theme.Gap, Theme.Gap, 0, Theme.Border).As(out script.AttemptsText),
            Ui.Label(size: Theme.BodyText + 4).Stretched(0, 0, 0, Theme.Border).As(out script.AttemptsCount));
        // This array serves twice: the script keeps it to reach the parts, and Card adds the same
        // parts to the card.
        script.WhileOpen =
        [
            Ui.Label().Tinted(Theme.Gold).As(out script.StageText)
                .Placed(new(new(190, 64), new(620, 56)), new(new(0, -186), new(540, 56))),
            bar.Placed(new(new(190, -8), new(560, BarHeight)), new(new(0, -266), new(500, BarHeight))),
            Ui.Button("escort.missions", Theme.Yellow).As(out script.SelectButton).Sounding(default)
                .Calls<EscortEventElement>(card => card.OnSelectButtonClicked())
                .Holding(Ui.Indicator().As(out script.NewItemsIndicator)).With(new Beckon())
                .Placed(new(new(190, -112), new(560, 112)), new(new(0, -440), new(500, 150))),
        ];
        // Card has to run first, since it is Locked, called from there, that fills
        // script.LockRoot, to which the next step adds a paragraph.
        var card = Card(script, "escort", "cargo", EscortDialog.Canyon, script.WhileOpen);

        // In a tall window the card tells what it is about only while it cannot be played.
        script.LockRoot.Holding(Ui.Paragraph("event.escort.about", 42).Tinted(Theme.Pale.WithAlpha(0.6f))
            .ByShape((it, wide) => Describe(it, wide, isShown: !wide)));
        return card;
    }

    static SceneObject Card(EventElement script, string name, string icon, Swatch colours, params SceneObject[] content)
    {
        // The closed events pass no content, which arrives as an empty array, so they count as not
        // playable and keep their description in a tall window too.
        bool isPlayable = content.Length > 0;
        // The order is that of the layers: picture and words, then the content, then the lock,
        // whose shade has to cover them all.
        return Ui.Panel(colours).Named(name).Holding(
                Ui.Image(Lights.Glow).Tinted(Colour.White.WithAlpha(0.45f))
                    .Placed(new(new(-316, 0), new(380)), new(new(0, 300), new(580))),
                PosterPage.Emblem($"icons/{icon}", PictureSize)
                    .Placed(new(new(-316, 8), new(270)), new(new(0, 300), new(PictureSize))),
                Ui.Title($"event.{name}", 64).Placed(new(new(190, 132), new(620, 84)), new(new(0, 50), new(540, 84))),
                Ui.Paragraph($"event.{name}.about", 42).Tinted(Colour.White).ByShape((it, wide) => Describe(it, wide, isShown: wide || !isPlayable)))
            .Holding(content)
            .Holding(Locked(script))
            .With(script);
    }

    /// <summary>
    /// Fills LockRoot and LockText of the script, so a script has neither until its card is built.
    /// </summary>
    static SceneObject Locked(EventElement script)
    {
        const float Lock = 120, Reason = 96;
        return Ui.Image(Plates.Rounded(Theme.Radius)).Tinted(Theme.Ink.WithAlpha(0.5f)).Stretched(0, 0, 0, Theme.Lift)
            .As(out script.LockRoot)
            .Holding(
                Ui.Icon("icons/lock", Lock).Placed(new(new(-200, -90), new(Lock)), new(new(0, -350), new(Lock))),
                Ui.Image(Plates.Well()).Placed(new(new(190, -110), new(600, Reason)), new(new(0, -460), new(540, Reason)))
                    .Holding(Ui.Label(size: Theme.BodyText + 4).Stretched(Theme.Gap).As(out script.LockText)));
    }

    // A tall window has no room for it on a card that can be played.
    static void Describe(SceneObject words, bool wide, bool isShown)
    {
        // Place, size and visibility are set together for the given shape. The escort card has two
        // such paragraphs with opposite conditions: in a wide window its own is active and that in
        // the lock is not, in a tall one it is the other way round, so the words never appear
        // twice.
        words.Pinned(Alignment.Centre, wide ? 0 : 190, wide ? -66 : 40).Sized(wide ? 540 : 600, wide ? 150 : 110);
        words.Active = isShown;
    }
}
