namespace Screens;

// The small buttons: a column on each side of the robot in a tall window, one row in a wide one. Another is a line in EventButtons or
// OfferButtons, whose buttons then grow smaller to make room; as its press, "_ => GUIManager.ShowPopupOnce(PopupType.X)" will do. And the
// presses that only lead somewhere.
public sealed partial class LobbyScreen
{
    /// <summary>Below the profile, which in a tall window stands below the counters.</summary>
    const float TallTop = LobbyBars.TopHeight + 210, WideTop = 220;

    /// <summary>How many buttons of full size fit on a side.</summary>
    const int EventsRoom = 7, OffersRoom = 6;

    const float SideButtonSize = 108, CaptionWidth = 184;

    /// <summary>Room for a second line, so that a long one is not written smaller than its neighbours.</summary>
    const float CaptionHeight = 76;

    /// <summary>By how much farther the buttons stand from the edge of a tall window, which the captions would touch.</summary>
    const float CaptionRoom = 1.3f;

    /// <summary>Between two buttons; their captions reach into it.</summary>
    static readonly Vector2 Spacing = new(86, 36);

    /// <summary>Of the two groups. Both are calm, so that the robot and the way into battle stay the brightest.</summary>
    static readonly Swatch ToDo = new(0x7F92D8, 0x5566B0), Gifts = new(0xA886DC, 0x7250AE);

    internal SceneObject SevenDaysButton = null!;

    internal void OnLandsButtonPressed() => GUIManager.ShowPopupOnce(PopupType.LandsPopup);
    internal void OnLotteryButtonPressed() => GUIManager.ShowPopupOnce(PopupType.LotteryPopup);
    internal void OnCollectionButtonPressed() => GUIManager.ShowPopupOnce(PopupType.CollectionPopup);
    internal void RobotButtonClicked() => Navigation.State = GameState.SelectVehicle;
    void OnRewardsButtonPressed() => GUIManager.ShowPopupOnce(PopupType.RewardMonthPopup);
    void OnQuestButtonPressed() => GUIManager.ShowPopupOnce(PopupType.QuestPopup);
    void OnSquadButtonPressed() => GUIManager.ShowPopupOnce(PopupType.SquadPopup);
    void OnSevenDaysButtonPressed() => GUIManager.ShowPopupOnce(PopupType.SevenDaysMainPopup);
    void OnIslandPassButtonPressed() => GUIManager.ShowPopupOnce(PopupType.IslandPassPopup);
    void OnAutoModeButtonPressed() => GUIManager.ShowPopupOnce(PopupType.AutoModePopup);
    void OnPiggyBankButtonPressed() => GUIManager.ShowPopupOnce(PopupType.PiggyBankOfferPopup);
    void OnAdsCheinClicked() => GUIManager.ShowPopupOnce(PopupType.AdsCheinForChestPopup);

    /// <summary>What there is to do.</summary>
    SceneObject EventButtons() => SideButtons(Alignment.TopLeft, Theme.Margin, EventsRoom,
        SideButton("missions", "flag", ToDo, it => it.OnQuestButtonPressed(), out Badges.MissionPopupIndicator)
            .LockedUntil(FeatureTutorialType.Missions, new(0, 48), scale: 0.66f),
        SideButton("sevenDays", "rookie-points", ToDo, it => it.OnSevenDaysButtonPressed(), out Badges.SevenDaysAlarm)
            .As(out SevenDaysButton),
        SideButton("pass", "trophy", ToDo, it => it.OnIslandPassButtonPressed(), out Badges.IslandPassIndicator),
        SideButton("patrol", "clock", ToDo, it => it.OnAutoModeButtonPressed(), out Badges.AutoModeAlarm),
        SideButton("collection", "skull", ToDo, it => it.OnCollectionButtonPressed(), out Badges.CollectionIndicator),
        SideButton("lottery", "target", ToDo, it => it.OnLotteryButtonPressed(), out _),
        UnlockableEventButton.Of(SideButton("events", "rocket", ToDo, out Badges.EventsAlarm)));

    static SceneObject SideButtons(Alignment corner, float x, int room, params SceneObject[] buttons)
    {
        int count = buttons.Length;
        var grid = new Grid { CellSize = new(SideButtonSize, SideButtonSize + Theme.Lift), Spacing = Spacing, Alignment = corner };
        var group = Ui.Box("SideButtons").Wide(count * (SideButtonSize + Spacing.X)).With(grid).Holding(buttons);
        return group.Scaled(MathF.Min(1, (float)room / count)).ByShape((it, wide) =>
        {
            it.Require<Grid>().Columns = wide ? count : 1;
            it.Anchored(corner, wide ? x : CaptionRoom * x, wide ? -WideTop : -TallTop);
        });
    }

    static SceneObject SideButton(string name, string icon, Swatch swatch, Action<LobbyScreen> press, out NewItemsIndicator badge) =>
        SideButton(name, icon, swatch, out badge).Calls(press);

    /// <param name="swatch">Its group's colour, which it wears while something waits there.</param>
    static SceneObject SideButton(string name, string icon, Swatch swatch, out NewItemsIndicator badge)
    {
        var button = Ui.IconButton($"icons/{icon}", Theme.Night, SideButtonSize, $"lobby.{name}").Having(out Image face, "Face");
        var caption = button.InChildren<Label>()!;
        caption.Object.Sized(CaptionWidth, CaptionHeight).Aligned(Alignment.Top).Pinned(Alignment.Bottom, y: 10 - CaptionHeight / 2)
            .Tinted(Theme.Pale);
        var lit = Plates.Face(swatch, Ui.IconButtonRadius(SideButtonSize));
        return button.Holding(Ui.QuietIndicator().As(out badge)
            .With(new Lighting { Face = face, Lit = lit, Calm = face.Sprite, Caption = caption }));
    }

    /// <summary>For a button without a mark, which is only there while something waits.</summary>
    static SceneObject AlwaysLit(SceneObject button)
    {
        var light = button.InChildren<Lighting>(inactiveToo: true)!;
        return button.With(new Lighting { Face = light.Face, Lit = light.Lit, Calm = light.Calm, Caption = light.Caption });
    }

    /// <summary>Colours a button for as long as its badge shows; the others keep in the background.</summary>
    sealed class Lighting : Script
    {
        public Image Face = null!;
        public Label Caption = null!;
        public Sprite? Lit, Calm;

        protected override void OnActivated() => (Face.Sprite, Caption.Colour) = (Lit, Colour.White);
        protected override void OnDeactivated() => (Face.Sprite, Caption.Colour) = (Calm, Theme.Pale);
    }
}
