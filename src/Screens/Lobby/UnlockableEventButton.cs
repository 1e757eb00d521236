namespace Screens;

/// <summary>The button of the events. Until enough lands are open it looks locked, and says which land opens it.</summary>
public class UnlockableEventButton : Script
{
    /// <summary>Completing this land, counted from 0, unlocks it.</summary>
    const int RequiredCompletedLandIndex = 6;

    internal Button EventButton = null!;

    TwoStateImage? look;
    LandsModelController lands = null!;

    /// <summary>Makes one of a side button. Locked, it looks like the features that wait for the player's level.</summary>
    internal static SceneObject Build(SceneObject button, float size)
    {
        button.Having(out Image face, "Face").Having(out Image icon, "Icon");
        var look = new MultipleTwoStateImage
        {
            TwoStateImages =
            [
                Look(face, Plates.Face(Theme.Slate, Ui.IconButtonRadius(size))),
                Look(icon, Assets.Load<Sprite>("icons/lock")),
            ],
        };
        return button.With(look).With(new UnlockableEventButton { EventButton = button.Require<Button>(), look = look });

        TwoStateSpriteImage Look(Image image, Sprite locked) =>
            button.Add(new TwoStateSpriteImage { Image = image, ActiveSprite = image.Sprite, InactiveSprite = locked });
    }

    public static bool IsUnlocked(int landsCount) => landsCount > RequiredCompletedLandIndex + 1;

    public virtual void OnEventButtonClicked()
    {
        if (IsUnlocked(lands.LandsCount)) GUIManager.ShowPopupOnce(PopupType.EventPopup);
        else if (ServiceLocator.GetManager<LandsManager>().GetLandsData().ElementAtOrDefault(RequiredCompletedLandIndex) is { } land)
            GUIManager.ShowRefusal(land.Goal);
    }

    protected override void OnActivated()
    {
        lands = LandsManager.Model;
        Listen<Action>(CheckCompletedLands, h => lands.OnNewLandOpened += h, h => lands.OnNewLandOpened -= h);
        Listen(EventButton.Clicked, OnEventButtonClicked);
        CheckCompletedLands();
    }

    void CheckCompletedLands()
    {
        bool isUnlocked = IsUnlocked(lands.LandsCount);
        look?.SetState(isUnlocked);
        EventButton.Object.Sounding(isUnlocked ? Ui.ClickSound : "sounds/denied");
    }
}
