/*
 * Turns button presses into moves of the chest and then unlocks only the buttons that fit its new
 * state. The panel starts as if "appear" had been pressed, and each later press replaces or
 * adjusts the set of unlocked buttons. The slider turns the chest in each late frame. Closing
 * starts a delayed exit to the lobby, where the shop opens.
 */
namespace Game;

/// <summary>The buttons that work a <see cref="ChestDemo"/> by hand. Closing the chest leads back to the garage and its shop.</summary>
public sealed class UIChestSettingsPanel : Script
{
    /// <summary>How far the menu moves when it is hidden or shown.</summary>
    const float MenuTravel = 110;

    const float ExitDelay = 1;

    public ChestDemo Chest = null!;
    public Button Opens = null!, Closes = null!, QuickOpens = null!, Appears = null!, Disappears = null!, Drops = null!, Empties = null!;
    public SceneObject ButtonPlay = null!, ButtonClose = null!, VfxToggle = null!;
    public SceneObject? Vfx;

    /// <summary>In degrees.</summary>
    public Slider RotationSlider = null!;

    /// <summary>The room, whose sky takes the <see cref="Backgrounds"/> in turn.</summary>
    public Atmosphere Room = null!;

    public Colour[] Backgrounds = [];

    bool isMenuShown, isChestOpen, isLeaving;
    int background;

    public void OnClickAppears()
    {
        Chest.ChestAppear();
        AllowOnly(Opens, QuickOpens, Disappears, Empties);
    }

    /// <summary>
    /// Changes only three buttons and keeps the others as they were, so the chest can still vanish
    /// or be emptied while it is open.
    /// </summary>
    public void OnClickOpens()
    {
        Chest.ChestOpen();
        ShowCloseButton(true);
        Opens.Interactable = QuickOpens.Interactable = false;
        Closes.Interactable = true;
    }

    public void OnClickCloses()
    {
        Chest.ChestClose();
        // The flag lets only the first press schedule the exit, so the shop is not asked for
        // twice. The delay runs in game time and leaves room for the lid to close.
        if (!isLeaving) this.CallAfter(ExitDelay, unscaled: false, Exit);
        isLeaving = true;
    }

    public void OnClickQuickOpens() => Chest.ChestQuickOpens();

    public void OnClickDisappears()
    {
        Chest.ChestDisappear();
        AllowOnly(Appears, Drops);
    }

    public void OnClickDrops()
    {
        Chest.ChestDrop();
        AllowOnly(Opens, QuickOpens, Disappears, Empties);
    }

    public void OnClickEmpties()
    {
        Chest.ChestEmpty();
        AllowOnly(Disappears);
    }

    public void ShowHideMenu()
    {
        isMenuShown = !isMenuShown;
        // The move is relative, so shown and hidden must alternate: the first press raises the
        // menu by 110, the next lowers it by the same.
        Transform.LocalPosition = new(0, Transform.LocalPosition.Y + (isMenuShown ? MenuTravel : -MenuTravel), 0);
    }

    public void ToggleGlows() => Chest.ChestGlows();
    public void ToggleVFX() => Vfx?.Active = !Vfx.Active;

    public void OnClickChangeBG()
    {
        // The counter rises before it is used: with three skies the presses give 1, 2, 0, 1. The
        // check on the length keeps an empty list from dividing by zero.
        if (Backgrounds.Length > 0) Room.Sky = Backgrounds[++background % Backgrounds.Length];
    }

    protected override void OnStarted()
    {
        OnClickAppears();
        VfxToggle.Active = Vfx is not null;
        ShowCloseButton(false);
    }

    protected override void OnLateFrame(float dt)
    {
        // Set anew each frame, so any other turn given to this object does not last. The model's
        // own facing is kept on a child.
        Chest.Transform.LocalEuler = new(0, RotationSlider.Value, 0);
        if (!Input.WasPressed(Key.MouseLeft)) return;
        ShowCloseButton(isChestOpen);
        isChestOpen = true;
    }

    static void Exit()
    {
        Navigation.State = GameState.Lobby;
        GUIManager.ShowPopupOnce(PopupType.ShopPopup);
    }

    void ShowCloseButton(bool shown)
    {
        ButtonPlay.Active = !shown;
        ButtonClose.Active = shown;
    }

    /// <summary>
    /// Goes through all seven move buttons and locks those not named. A new move needs a place in
    /// this array, or it keeps its last state.
    /// </summary>
    void AllowOnly(params Button[] allowed)
    {
        foreach (var button in new[] { Opens, Closes, QuickOpens, Appears, Disappears, Drops, Empties })
            button.Interactable = allowed.Contains(button);
    }
}
