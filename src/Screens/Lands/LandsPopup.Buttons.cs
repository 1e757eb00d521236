namespace Screens;

// The buttons that stay while the map scrolls, and madness, which one of them switches.
public sealed partial class LandsPopup
{
    const float CornerButton = 132, WideCorner = 760, BarHeight = CornerButton + 2 * Theme.Gap;

    internal SceneObject MadnessTint = null!;

    SceneObject madnessInfoButton = null!;
    TwoStateActiveElement madnessSwitch = null!;
    bool isMadnessOn;

    /// <summary>Also for an opener who wants the map in madness from the start.</summary>
    public void OnMadnessSwitchPressed()
    {
        isMadnessOn = !isMadnessOn;
        if (cells.Count > 0) Initialize();
    }

    void OnMadnessInfoPressed() => GUIManager.ShowPopupOnce(PopupType.MadnessInfoPopup);

    void OnSquadButtonPressed() => GUIManager.ShowPopupOnce(PopupType.TrophyPopup);

    void ShowButtons()
    {
        bool hasMadness = Lands.IsMadnessOpen;
        madnessSwitch.Object.Active = hasMadness;
        madnessInfoButton.Active = hasMadness;
        madnessSwitch.SetActive(isMadnessOn);
        MadnessTint.Active = isMadnessOn;
    }

    SceneObject Buttons()
    {
        var home = Way("icons/flag", Theme.Blue, out helicopterScrollButton).Named("ToNextLand");
        return Ui.Row(
                Ui.IconButton("icons/back", Theme.Red, CornerButton).Named(Ui.Close),
                Ui.IconButton("icons/trophy", Theme.Purple, CornerButton)
                    .Calls<LandsPopup>(it => it.OnSquadButtonPressed())
                    .MarkedWhile(static () => ServiceLocator.GetManager<TrophyManager>().GetWaitingSteps().Count > 0),
                Ui.Spacer(),
                Ui.Box("Madness").Sized(Ui.SwitchWidth, CornerButton).Holding(
                    Ui.Switch().Calls<LandsPopup>(it => it.OnMadnessSwitchPressed()).As(out madnessSwitch).Holding(MadnessCaption())
                        .ByShape((it, wide) => it.Pinned(Alignment.Centre, y: wide ? 0 : 20))),
                Ui.IconButton("icons/info", Theme.Slate)
                    .Calls<LandsPopup>(it => it.OnMadnessInfoPressed()).As(out madnessInfoButton),
                home)
            .Named("Corner").ByShape(
                tall => tall.Across(Alignment.Bottom, CornerButton + Theme.Lift, y: Theme.Gap, margin: Theme.Gap),
                wide => wide.Anchored(Alignment.TopLeft, Theme.Gap, -Theme.Gap).Sized(WideCorner, CornerButton + Theme.Lift));
    }

    /// <summary>Shows while a chest waits and none of them is in view. The keys don't need it: they walk from chest to chest.</summary>
    SceneObject WayToChest()
    {
        var way = Way("icons/chest", Theme.Orange, out chestScrollButton);
        chestScrollButton.Button.Focusable = false;
        return way.Named("ToChest").MarkedWhile(static () => Lands.HasGifts).ByShape(
            tall => tall.Anchored(Alignment.BottomLeft, 3 * Theme.Gap + 2 * CornerButton, Theme.Gap + Theme.Lift / 2),
            wide => wide.Anchored(Alignment.TopLeft, WideCorner + 2 * Theme.Gap, -Theme.Gap));
    }

    SceneObject Way(AssetRef<Sprite> icon, Swatch swatch, out ScrollButtonToContent way)
    {
        var button = Ui.IconButton(icon, swatch, CornerButton).With(new UiGroup { Alpha = 0 });
        way = button.Add(new ScrollButtonToContent
        {
            Button = button.Require<Button>(), Group = button.Require<UiGroup>(), ScrollView = scrollView, ScrollSpeed = 1.2f,
        });
        return button;
    }

    /// <summary>On a plate, since the lands and their names scroll by beneath it.</summary>
    static SceneObject MadnessCaption() => Ui.Image(Plates.Tile(Theme.Deep, radius: 18))
        .Holding(Ui.Text("ui.lands.madness", Theme.BodyText).Stretched(Theme.Lift, Theme.Lift, 0, Theme.Lift))
        .ByShape(
            tall => tall.Sized(190, 52).Pinned(Alignment.Bottom, y: -14),
            wide => wide.Sized(210, 62).Pinned(Alignment.Bottom, y: -Theme.Gap));

    /// <summary>Keeps the map's buttons apart from those of the lands, which in a tall window scroll by above them.</summary>
    static SceneObject ButtonBar() =>
        Ui.Panel(Theme.Night).Named("ButtonBar").Across(Alignment.Bottom, BarHeight + Theme.Radius, y: -Theme.Radius)
            .With(new UiGroup())
            .ByShape((it, wide) =>
            {
                var group = it.Require<UiGroup>();
                group.Alpha = wide ? 0 : 1;
                group.TakesTouches = !wide;
            });
}
