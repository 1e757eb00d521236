namespace Game;

/// <summary>The front door of the interface: opens popups, shows notices, and takes the back key to whatever lies on top.</summary>
public sealed class GUIManager : SceneSingleton<GUIManager>
{
    public InfoMessageService? InfoMessageService;
    public AssetRef<AudioClip> RefusalSound;

    /// <summary>Escape or the gamepad's east button went down, and not to end the typing in a text field.</summary>
    public static bool BackWasPressed => (Input.WasPressed(Key.Escape) || Input.WasPressed(Key.PadEast)) && !TextField.IsTyping;

    /// <summary>For whoever awaits the popup. It comes and goes on real time, so also over a stopped battle.</summary>
    public static Task<GUIPopup?> ShowPopup(PopupType popupType) =>
        GUIPopupManager.Instance?.ShowPopup(popupType, isNeedUnscaledDeltaTime: true) ?? Task.FromResult<GUIPopup?>(null);

    /// <summary>From the request until it begins to leave.</summary>
    public static bool IsPopupOpen(PopupType type) => GUIPopupManager.InstanceIfExist?.HasOpenedPopup(type) == true;

    /// <summary>The usual way to open a popup. A second press while it is on its way does nothing; a missing popup is an error.</summary>
    public static void ShowPopupOnce(PopupType type) => ShowPopupOnce<GUIPopup>(type, static _ => { });

    /// <summary>The same for a popup that must be told what to show, which it is as it begins to enter.</summary>
    /// <param name="otherwise">Runs instead when the popup does not come: whatever it was to give must be given here.</param>
    public static void ShowPopupOnce<T>(PopupType type, Action<T> fill, Action? otherwise = null) where T : class
    {
        if (GUIPopupManager.InstanceIfExist is not null && !IsPopupOpen(type)) ShowAndFill().Forget();
        else otherwise?.Invoke();

        async Task ShowAndFill()
        {
            GUIPopup? shown = null;
            try
            {
                shown = await ShowPopup(type);
            }
            finally
            {
                if (shown?.ToFill<T>() is { } popup)
                {
                    fill(popup);
                }
                else
                {
                    Objects.Destroy(shown?.Object);
                    otherwise?.Invoke();
                }
            }
        }
    }

    /// <param name="colour">White unless told.</param>
    public static void ShowInfoMessage(string text, Colour colour = default) =>
        ShowInfoMessage(text, InfoMessageService.WaitDuration, colour);

    public static void ShowInfoMessage(string text, float waitDuration, Colour colour = default) =>
        Instance?.InfoMessageService?.ShowMessage(text, waitDuration, colour);

    /// <summary>
    /// A message that says why a press did nothing, and sounds like it. It stays for as long as its sentence takes to read.
    /// </summary>
    public static void ShowRefusal(string text)
    {
        const float SecondsPerLetter = 0.04f;
        ShowInfoMessage(text, InfoMessageService.WaitDuration + SecondsPerLetter * text.Length);
        Audio.Play(Instance?.RefusalSound ?? default);
    }

    protected override void OnFrame(float dt)
    {
        if (!BackWasPressed) return;
        if (GUIPopupManager.InstanceIfExist is { HasAnyPopup: true, AreHidden: false } popups)
        {
            if (popups.TopPopup is { } popup && IsMeant(popup)) popup.GoBack();
        }
        else if (GUIScreenManager.InstanceIfExist?.ActiveScreen is { IsOpen: true } screen && !IsCovered(screen) && IsMeant(screen))
            screen.AndroidBackButtonPressed();

        static bool IsMeant(Script page) => Intent.Hears(page.Get<FocusScope>());
    }

    /// <summary>
    /// The loading screen, a transition or an advertisement lies over it, or a guide that leaves only one thing to press.
    /// </summary>
    static bool IsCovered(GUIScreen screen)
    {
        var top = Touches.TopAt(Screen.Size / 2);
        return top?.InParents<Canvas>()?.Top.Order > screen.Get<Canvas>()?.Order
            || (top?.IsWithin(screen.Object) == true && top.InParents<FocusScope>() != screen.Get<FocusScope>());
    }
}
