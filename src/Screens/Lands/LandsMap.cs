/*
 * Assembles the campaign map as an object tree around one LandsPopup, which is created first so
 * that the parts can be written into its fields as they are built. The order of steps matters: the
 * scroll view is stored before the route and the buttons, which both take it from the map, and the
 * route exists before the sky that is built from it. ByShape callbacks place the parts for a tall
 * or a wide window, and the one on the popup itself calls Turn.
 */
namespace Screens;

/// <summary>The campaign as islands in the sky, which fill the window.</summary>
static class LandsMap
{
    /// <summary>
    /// BarHeight is a corner button with a gap on either side of it. The scroll view gives up the
    /// same height in a tall window, so change both through this constant.
    /// </summary>
    const float CornerButton = 132, WideCorner = 760, BarHeight = CornerButton + 2 * Theme.Gap;

    public static SceneObject Build()
    {
        var map = new LandsPopup
        {
            LandClickActionName = "land_click",
            Config = Assets.Load<CardAbilityConfig>(GameTables.Cards),
            OddLandTemplate = new(() => LandCell.Build(side: -1)),
            EvenLandTemplate = new(() => LandCell.Build(side: 1)),
        };
        var lands = Ui.Box("Lands").Holding(Helicopter().As(out map.Helicopter));
        var scroll = Ui.Scroll(lands).Named("Map").As(out map.ScrollView)
            .ByShape(tall => tall.Stretched(0, 0, 0, BarHeight), wide => wide.Stretched());
        map.Route = scroll.Add(new MapRoute { ScrollView = map.ScrollView });
        // Listed from back to front: the tint colours the sky but not the lands, and the spotlight
        // comes last, over the buttons it has to cover.
        var page = Ui.Box("Page").Stretched().Holding(
            MapSky.Build(map.Route),
            Ui.Image(Sprite.White).Tinted(Theme.Red.Shade.WithAlpha(0.6f)).Stretched().As(out map.MadnessTint).Inactive(),
            scroll, LobbyBars.Status(), ButtonBar(), Buttons(map), Ui.Spotlight().As(out map.TutorialBlocker));
        var popup = Ui.Overlay(PopupType.LandsPopup, page, map).With(new PopupZoom())
            .ByShape((it, wide) => it.Require<LandsPopup>().Turn(sideways: wide));

        // Arriving from below its size, it would show what lies behind its edges.
        page.Require<Arrival>().FromScale = 1.05f;
        return popup;
    }

    static SceneObject Helicopter()
    {
        // Only the blade carries RotateObj, so the pale disc that holds it stays still while it
        // turns.
        var blade = Ui.Image(Plates.Face(Theme.Paper, 10, glossy: false)).Sized(220, 22).With(new RotateObj { RotationSpeed = 1100 });
        var rotor = Ui.Image(Plates.Rounded(10)).Tinted(Colour.White.WithAlpha(0.6f)).Sized(230, 16).Pinned(Alignment.Centre, 19, 52)
            .Holding(blade);
        // Body is the picture inside the box, not the box itself. The rotor is a child of that
        // picture and so follows its movements.
        return Ui.Box("Helicopter").Pinned(Alignment.Top)
            .Holding(Ui.Image(MapArt.Helicopter).Sized(200).Holding(rotor).As(out Transform body))
            .With(new MapHelicopter { Body = body, FlightSound = "sounds/whoosh" });
    }

    /// <summary>Keeps the map's buttons apart from those of the lands, which in a tall window scroll by above them.</summary>
    static SceneObject ButtonBar() =>
        Ui.Panel(Theme.Night).Named("ButtonBar").Across(Alignment.Bottom, BarHeight + Theme.Radius, y: -Theme.Radius)
            .With(new UiGroup())
            .ByShape((it, wide) =>
            {
                // Transparency alone would leave an unseen bar that still catches touches meant
                // for the map, so both values change together.
                var group = it.Require<UiGroup>();
                group.Alpha = wide ? 0 : 1;
                group.TakesTouches = !wide;
            });

    /// <summary>On a plate, since the lands and their names scroll by beneath it.</summary>
    static SceneObject MadnessCaption() => Ui.Image(Plates.Tile(Theme.Deep, radius: 18)).Sized(210, 62)
        .Holding(Ui.Text("ui.lands.madness", Theme.BodyText).Stretched(Theme.Lift))
        .ByShape(tall => tall.Pinned(Alignment.Left, x: -130), wide => wide.Pinned(Alignment.Bottom, y: -Theme.Gap));

    static SceneObject Buttons(LandsPopup map)
    {
        // Starts invisible; its group goes to the ScrollButtonToContent below along with the
        // button.
        var home = Ui.IconButton("icons/flag", Theme.Blue, CornerButton).Named("ToNextLand").With(new UiGroup { Alpha = 0 });
        // Reads map.ScrollView at this moment, so Build must have stored the scroll view before it
        // calls this method.
        map.HelicopterScrollButton = home.Add(new ScrollButtonToContent
        {
            Button = home.Require<Button>(), Group = home.Require<UiGroup>(), ScrollView = map.ScrollView, ScrollSpeed = 1.2f,
        });
        return Ui.Row(
                Ui.IconButton("icons/back", Theme.Red, CornerButton).Named(Ui.Close).Sounding(default),
                Ui.IconButton("icons/trophy", Theme.Purple, CornerButton).Sounding(default)
                    .Calls<LandsPopup>(popup => popup.OnSquadButtonPressed()),
                Ui.Spacer(),
                Ui.Switch().Calls<LandsPopup>(popup => popup.OnMadnessSwitchPressed()).As(out map.MadnessSwitch)
                    .Holding(MadnessCaption()),
                Ui.IconButton("icons/info", Theme.Slate).Sounding(default)
                    .Calls<LandsPopup>(popup => popup.OnMadnessInfoPressed()).As(out map.MadnessInfoButton),
                home)
            .Named("Corner").ByShape(
                tall => tall.Across(Alignment.Bottom, CornerButton + Theme.Lift, y: Theme.Gap, margin: Theme.Gap),
                wide => wide.Anchored(Alignment.TopLeft, Theme.Gap, -Theme.Gap).Sized(WideCorner, CornerButton + Theme.Lift));
    }
}
