namespace Screens;

/// <summary>The list of events, with a card for each. Most cards only promise something.</summary>
public sealed class EventsPopup : GUIPopup
{
    public EventsConfig EventsConfig = new();
    public SceneObject EventsRoot = null!;

    public void OnSettingsButtonPressed() => Navigation.Open(PopupType.SettingsPopup);

    protected override void OnActivated()
    {
        base.OnActivated();
        Listen<Action>(RefreshEvents,
            handler => LocalizationItemManager.OnLanguageChanged += handler, handler => LocalizationItemManager.OnLanguageChanged -= handler);
        ShowEvents().Forget();
    }

    void RefreshEvents()
    {
        foreach (var (card, data) in EventsRoot.AllInChildren<EventElement>(inactiveToo: true).Zip(EventsConfig.Events)) card.SetData(data);
    }

    async Task ShowEvents()
    {
        foreach (var old in EventsRoot.AllInChildren<EventElement>(inactiveToo: true)) Objects.Destroy(old.Object);
        foreach (var data in EventsConfig.Events)
        {
            var card = await AssetLoaderService.GetSceneObjectAssetAsync(data.ElementReference);
            if (!IsRunning) return;
            Objects.Create<EventElement>(card, EventsRoot).SetData(data);

            // All cards in one frame would hold up the opening.
            await Tasks.NextFrame();
        }
    }
}

/// <summary>A card of the list. While its event is locked, it says why.</summary>
public class EventElement : Script
{
    public SceneObject LockRoot = null!;
    public Label LockText = null!;

    public virtual void SetData(EventData data)
    {
        LockRoot.Active = !data.UnlockCondition.IsAvailable;
        if (LockRoot.Active) LockText.Text = data.UnlockCondition.LockDescription;
    }
}
