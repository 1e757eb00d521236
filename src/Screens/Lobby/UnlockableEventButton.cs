using static Game.ServiceLocator;

namespace Screens;

/// <summary>The button of the events. Until enough lands are open it looks locked, and says which land opens it.</summary>
public class UnlockableEventButton : Script
{
    /// <summary>Completing this land, counted from 0, unlocks it.</summary>
    const int RequiredCompletedLandIndex = 6;

    internal Button EventButton = null!;

    TwoStateImage? look;

    /// <summary>Makes one of a side button. Locked, it shows a lock for its picture.</summary>
    internal static SceneObject Of(SceneObject button)
    {
        button.Having(out Image icon, "Icon");
        var look = new TwoStateSpriteImage { Image = icon, ActiveSprite = icon.Sprite, InactiveSprite = Assets.Load<Sprite>("icons/lock") };
        return button.With(look).With(new UnlockableEventButton { EventButton = button.Require<Button>(), look = look });
    }

    /// <summary>Also once the cheat has opened them, whose cards then still wait for their own lands.</summary>
    protected static bool IsOpen => IsUnlocked(LandsManager.Model.LandsCount) || GetManager<ProgressManager>().IsEventSelectionUnlocked;

    public static bool IsUnlocked(int landsCount) => landsCount > RequiredCompletedLandIndex + 1;

    public virtual void OnEventButtonClicked()
    {
        if (IsOpen) GUIManager.ShowPopupOnce(PopupType.EventsPopup);
        else if (GetManager<LandsManager>().GetLandsData().ElementAtOrDefault(RequiredCompletedLandIndex) is { } land)
            GUIManager.ShowRefusal(land.Goal);
    }

    protected override void OnActivated()
    {
        var lands = LandsManager.Model;
        var progress = GetManager<ProgressManager>();
        Listen(lands.OnNewLandOpened, CheckCompletedLands);
        // It is announced before it is written.
        Listen(progress.OnEventSelectionUnlocked, () => this.CallAfter(0, unscaled: true, CheckCompletedLands));
        Listen(EventButton.Clicked, OnEventButtonClicked);
        CheckCompletedLands();
    }

    void CheckCompletedLands()
    {
        look?.SetState(IsOpen);
        EventButton.Object.Sounding(IsOpen ? Ui.ClickSound : "sounds/denied");
    }
}
