namespace Game;

/// <summary>One land on the map. Its picture tells more about it, its button starts the battle.</summary>
public sealed class LandUIElement : Script
{
    /// <summary>Shows the picture, and tells more.</summary>
    public Button LandButton = null!;

    public Image LandPicture = null!;
    public TranslatedText NameText = null!, DescriptionText = null!;
    public UnlockedCardsUIElement Cards = null!;
    public LandsUnlockHolder UnlockHolder = null!;
    public UiRect HelicopterPivot = null!;

    /// <summary>To the next land; on once the player has gone that way.</summary>
    public TwoStateImage Road = null!;

    /// <summary>Exactly one of them is shown.</summary>
    public Button ActiveButton = null!, DoneButton = null!, NotActiveButton = null!;

    /// <summary>The plate of <see cref="ActiveButton"/>; on in madness.</summary>
    public TwoStateImage MadnessLook = null!;

    public SceneObject DoneMark = null!, LockMark = null!, NextMark = null!;

    /// <summary>Shows when the player first sees the land open.</summary>
    public SceneObject OpenedMark = null!;

    public Beckon Beckon = null!;
    public Colour LockedTint = Colour.White;
    public string MadnessLockedMessageKey = "";

    LandsData land = null!;
    bool isLocked, isMadnessOn;

    public Button FightButton => DoneButton.Object.Active ? DoneButton : ActiveButton;

    public void Initialize(LandsData landsData, List<AssetRef<Sprite>> cards, bool locked, bool completed, bool madness)
    {
        land = landsData;
        isLocked = locked;
        isMadnessOn = madness;
        Object.Name = land.LocationId;
        land.LandVisual.LandImageReference.SetLoadedSprite(LandPicture, LifeToken);
        LandPicture.Colour = locked ? LockedTint : Colour.White;
        NameText.Term = land.LandVisual.NameOfLandText;
        DescriptionText.Term = land.LandVisual.DescriptionOfLandText;
        Cards.ShowCards(cards, LifeToken);

        NotActiveButton.Object.Active = LockMark.Active = locked;
        NotActiveButton.TakesTouches = madness;
        DoneButton.Object.Active = DoneMark.Active = !locked && completed;
        ActiveButton.Object.Active = !locked && !completed;
        MadnessLook.SetState(madness);
        UnlockHolder.Object.Active = false;
    }

    /// <param name="isNext">It is the land to fight for.</param>
    /// <param name="leadsOn">There is a land after it.</param>
    /// <param name="isTravelled">That land is open.</param>
    public void ShowWay(bool isNext, bool leadsOn, bool isTravelled)
    {
        NextMark.Active = Beckon.Enabled = isNext;
        Road.Object.Active = leadsOn;
        Road.SetState(isTravelled);
    }

    public void OnLandButtonPressed() => GUIManager.ShowPopupOnce<LandInformationPopup>(
        PopupType.LandInformationPopup, popup => popup.InitializeScreen(land, isLocked, isMadnessOn));

    public void OnFightButtonClicked()
    {
        if (!isLocked) Departure.Try(land, GarageManager.EquippedRobot, isMadnessOn, Departure.EnergyCost).Forget();
        else if (isMadnessOn) GUIManager.ShowRefusal(Texts.Translate(MadnessLockedMessageKey));
    }
}
