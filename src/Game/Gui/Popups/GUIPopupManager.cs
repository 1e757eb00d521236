namespace Game;

/// <summary>Opens popups by their type, one of a type at a time.</summary>
public sealed class GUIPopupManager : SceneSingleton<GUIPopupManager>
{
    public PopupsContainer PopupsContainer = new();

    /// <summary>The parent of all popups, the newest on top.</summary>
    public SceneObject? PopupRoot;

    /// <summary>From the request, when there is no popup yet, until it begins to hide or is destroyed.</summary>
    readonly Dictionary<PopupType, GUIPopup?> opened = [];

    /// <summary>One is on its way, stands or is still leaving: the back key is not for what lies beneath.</summary>
    public bool HasAnyPopup => opened.Count > 0 || TopPopup is not null;

    /// <summary>One with a type is on its way or stands.</summary>
    public bool HasOpenedPopups => opened.Count > 0;

    /// <summary>Those that are open wait unseen, and take neither touches nor the back key.</summary>
    public bool AreHidden
    {
        get;
        set
        {
            field = value;
            var group = Root.GetOrAdd<UiGroup>();
            group.Interactable = group.TakesTouches = !value;
            group.Alpha = value ? 0 : 1;
        }
    }

    public GUIPopup? TopPopup
    {
        get
        {
            var children = Root.Children;
            for (int i = children.Count - 1; i >= 0; i--)
                if (children[i].Get<GUIPopup>() is { IsRunning: true, IsDying: false } popup) return popup;
            return null;
        }
    }

    SceneObject Root => PopupRoot ?? Object;

    public bool HasOpenedPopup(PopupType typePopup) => opened.ContainsKey(typePopup);

    /// <summary>Yields the popup as it begins to enter; none if one of the type is open, or there is no such popup.</summary>
    public async Task<GUIPopup?> ShowPopup(PopupType typePopup, float delay = GUIPopup.DefaultDelay, bool isNeedUnscaledDeltaTime = false)
    {
        if (!opened.TryAdd(typePopup, null))
        {
            Log.Error($"Popup {typePopup} has already been opened or incorrectly closed");
            return null;
        }

        bool isAskedFor = Intent.IsAnswering;
        try
        {
            if (ServiceLocator.TryGetManager(out AnalyticsManager? analytics)) analytics.TrackPopupOpen(typePopup.ToString());
            if (await ReturnPopupWithId(typePopup, LifeToken) is not { } popup) return null;

            if (!isAskedFor) popup.Get<FocusScope>()?.Interrupt();
            popup.Show(delay, isNeedUnscaledDeltaTime);
            opened[typePopup] = popup;
            popup.OnBeforeDelayedHide.Add(_ => Unmark(typePopup, popup));
            popup.LifeToken.Register(() => Unmark(typePopup, popup));
            return popup;
        }
        finally
        {
            Unmark(typePopup, null);
        }
    }

    /// <summary>A fresh popup that is neither shown nor marked as open.</summary>
    public async Task<GUIPopup?> ReturnPopupWithId(PopupType typePopup, CancellationToken token)
    {
        if (!PopupsContainer.TryGetReference(typePopup, out var reference))
        {
            Log.Error($"Popup {typePopup} not found");
            return null;
        }
        return await Create(reference, token);
    }

    internal async Task<GUIPopup?> Create(AssetRef<Template> address, CancellationToken token)
    {
        var template = await AssetLoaderService.GetSceneObjectAssetAsync(address);
        return token.IsCancellationRequested ? null : Objects.Create(template, Root).Get<GUIPopup>();
    }

    // While one leaves, the next of its type may hold the mark already.
    void Unmark(PopupType type, GUIPopup? popup)
    {
        if (opened.GetValueOrDefault(type) == popup) opened.Remove(type);
    }
}
