/*
 * Shows a card for each configured event. Build loads the events and prepares an empty grid; each
 * activation then runs ShowEvents, which clears the grid and loads the cards one after another. A
 * change of language fills the present cards anew without building them again.
 */
namespace Screens;

/// <summary>The list of events, with a card for each.</summary>
public sealed class EventsPopup : GUIPopup
{
    IReadOnlyList<EventData> events = [];
    SceneObject eventsRoot = null!;

    public static void Register(Catalogue catalogue) => catalogue.AddTemplate("event-cards/escort", EscortEventElement.Build);

    public static SceneObject Build()
    {
        var popup = new EventsPopup { events = Assets.Load<EventsConfig>(GameTables.Events).Events };
        var cards = Ui.Grid(columns: 2, default, Theme.Gap).Named("Events").Pinned(Alignment.Centre).With(new StaggeredEntry())
            .As(out popup.eventsRoot).ByShape((it, wide) =>
            {
                it.Require<Grid>().CellSize = wide ? EventElement.WideSize : EventElement.TallSize;
                // A single event is enlarged to fill the page: in a wide window its 1600 by 840
                // become 2080 by 1092. Any other number is shrunk, there to 1120 by 588 each, so
                // that two fit side by side.
                it.Scaled((wide, popup.events.Count) switch { (true, 1) => 1.3f, (false, 1) => 1.25f, (true, _) => 0.7f, _ => 0.85f });
            });
        var page = Ui.Page(PopupType.EventsPopup, "lobby.events", Ui.Box().Holding(cards), popup, Theme.Red,
            [Currency.Energy, Currency.Coins, Currency.Gems]);
        var header = page.Find("Header")!;
        header.Find("Title")!.ByShape((it, wide) =>
        {
            // Between two buttons there.
            it.Scaled(wide ? 1 : 0.92f);
            if (!wide) it.Anchored(Alignment.Top, Theme.Lift, -Theme.Gap);
        });
        header.Holding(Ui.IconButton("icons/settings", Theme.Slate)
            .Calls<EventsPopup>(it => it.OnSettingsButtonPressed())
            .ByShape((it, wide) => it.Anchored(Alignment.TopLeft, wide ? 900 : Theme.Gap, -Theme.Gap).Scaled(wide ? 1 : 0.9f)));
        return page;
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        Listen(LocalizationItemManager.OnLanguageChanged, RefreshEvents);
        ShowEvents().Forget();
    }

    async Task ShowEvents()
    {
        // Without this, a second activation would add the cards again beside the old ones.
        foreach (var old in eventsRoot.AllInChildren<EventElement>(inactiveToo: true)) Objects.Destroy(old.Object);
        foreach (var data in events)
        {
            var card = await AssetLoaderService.GetSceneObjectAssetAsync(data.ElementReference);
            // The popup may have stopped while the card was loading; then nothing more may be
            // added to it.
            if (!IsRunning) return;
            var element = Objects.Create<EventElement>(card, eventsRoot);
            element.SetData(data);
            // The first button found gets the focus, and later cards leave it alone. A card
            // without a button leaves the choice to the next one.
            Require<FocusScope>().First ??= element.InChildren<Button>();

            // All cards in one frame would hold up the opening.
            await Tasks.NextFrame();
        }
    }

    void RefreshEvents()
    {
        // Pairs cards and events by position, which holds because ShowEvents adds the cards in the
        // order of the events. Zip ends with the shorter side, so while cards are still loading
        // just those present are refreshed.
        foreach (var (card, data) in eventsRoot.AllInChildren<EventElement>(inactiveToo: true).Zip(events)) card.SetData(data);
    }

    void OnSettingsButtonPressed() => GUIManager.ShowPopupOnce(PopupType.SettingsPopup);
}
