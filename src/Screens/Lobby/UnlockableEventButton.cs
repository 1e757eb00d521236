using static Game.ServiceLocator;

namespace Screens;

/// <summary>The button of the events. Until enough lands are open it looks locked, and says which land opens it.</summary>
public class UnlockableEventButton : Script
{
    /// <summary>Completing this land, counted from 0, unlocks it.</summary>
    const int RequiredCompletedLandIndex = 6;

    internal Button EventButton = null!;

    TwoStateImage? look;

    /// <summary>For whoever has not earned them yet. Their cards still wait for their own lands.</summary>
    public static bool IsEventSelectionUnlocked
    {
        get => CustomPlayerPrefs.GetBool(GamePrefs.EVENT_UNLOCKED);
        set
        {
            CustomPlayerPrefs.SetBool(GamePrefs.EVENT_UNLOCKED, value);
            OnEventSelectionUnlocked.Raise();
        }
    }

    protected static bool IsOpen => IsUnlocked(LandsManager.Model.LandsCount) || IsEventSelectionUnlocked;

    static Signal OnEventSelectionUnlocked { get; } = new();

    /// <summary>Makes one of a side button. Locked, it shows a lock for its picture.</summary>
    internal static SceneObject Of(SceneObject button)
    {
        button.Having(out Image icon, "Icon");
        var look = new TwoStateSpriteImage { Image = icon, ActiveSprite = icon.Sprite, InactiveSprite = Assets.Load<Sprite>("icons/lock") };
        return button.With(look).With(new UnlockableEventButton { EventButton = button.Require<Button>(), look = look });
    }

    public static bool IsUnlocked(int landsCount) => landsCount > RequiredCompletedLandIndex + 1;

    public virtual void OnEventButtonClicked()
    {
        if (IsOpen) GUIManager.ShowPopupOnce(PopupType.EventsPopup);
        else if (GetManager<LandsManager>().All.ElementAtOrDefault(RequiredCompletedLandIndex) is { } land)
            GUIManager.ShowRefusal(land.Goal);
    }

    protected override void OnActivated()
    {
        var lands = LandsManager.Model;
        Listen(lands.OnNewLandOpened, CheckCompletedLands);
        Listen(OnEventSelectionUnlocked, CheckCompletedLands);
        Listen(EventButton.Clicked, OnEventButtonClicked);
        CheckCompletedLands();
    }

    void CheckCompletedLands()
    {
        look?.SetState(IsOpen);
        EventButton.Object.Sounding(IsOpen ? Ui.ClickSound : "sounds/denied");
    }
}
