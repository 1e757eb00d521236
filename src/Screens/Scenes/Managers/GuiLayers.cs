namespace Screens;

/// <summary>The managers of the interface, each scene's own.</summary>
public static class GuiLayers
{
    /// <summary>The order of canvases above the screens and the battle's own interface, which stay below 100.</summary>
    public const int PopupOrder = 100, MessageOrder = 200, CoverOrder = 300;

    /// <summary>Popups and info messages: for every scene.</summary>
    public static SceneObject Popups() => Objects.New("Gui").Holding(
            Ui.Canvas("Popups", PopupOrder, navigable: false).As(out var root),
            Ui.Canvas("Messages", MessageOrder, navigable: false).Widescreen().With(Messages()).As(out InfoMessageService messages))
        .With(new GUIPopupManager { PopupsContainer = GamePopups.Container, PopupRoot = root })
        .With(new GUIManager { InfoMessageService = messages, RefusalSound = "sounds/denied" })
        .With(new FocusRing());

    /// <summary>Full screens: for the lobby's scene alone.</summary>
    public static SceneObject Screens() => Objects.New("Screens").With(new GUIScreenManager { ScreensContainer = GameScreens.Container });

    static InfoMessageService Messages() => new()
    {
        // No wider than its text and below the garage's small buttons: one of them may have been pressed to read it.
        InfoMessageTemplate = new(() => Ui.Column(Ui.Column(Ui.Label()).Padded(Theme.Gap).Backed(Plates.Panel(Theme.Deep)))
            .Named("Message").Wide(Theme.PhoneWidth - 2 * Theme.Margin).With(new UiGroup { TakesTouches = false })),
        DefaultTextOffset = new(0, 200),
        MoveTextOffset = new(0, 320),
        DisappearPosition = new(0, 460),
    };
}
