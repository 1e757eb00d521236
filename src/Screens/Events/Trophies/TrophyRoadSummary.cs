/*
 * Shows the player's standing beside or above the list of the trophy road. Build makes the panel
 * together with its component and stores the three changing labels in it; Refresh then fills them
 * from the trophy manager. Nothing here listens for changes, so the popup calls Refresh when it
 * builds its list and after a reward is received.
 */
namespace Screens;

/// <summary>Beside the trophy road: the player's trophies and level, and what there is to do.</summary>
public sealed class TrophyRoadSummary : Component
{
    /// <summary>
    /// The popup insets the road by these, by Height in a tall window and by Width in a wide one,
    /// so a change here moves the list as well.
    /// </summary>
    public const float Width = 820, Height = 344;

    Label trophiesText = null!, levelText = null!, newsText = null!;

    public static SceneObject Build()
    {
        var view = new TrophyRoadSummary();
        // Placed takes the tall layout first, then the wide. At 0.42 the rays of 800 come to 336,
        // which still fits the strip's 344; at full size they fit the width of 820.
        var cup = Ui.Box("Cup").Holding(
                Ui.Image(Lights.Rays).Tinted(Theme.Gold.WithAlpha(0.7f)).Sized(800),
                Ui.Image(Lights.Glow).Tinted(Theme.Gold).Sized(640),
                Ui.Icon("icons/trophy", 480).With(new Beckon { FirstBeat = 0.04f, SecondBeat = 0.02f }))
            .Placed(new(new(-350, 0), new(480), Scale: 0.42f), new(new(0, 220), new(480), Scale: 1));
        return Ui.Panel(TrophyRoadPopup.Velvet).Named("Summary").With(view)
            .Holding(
                cup,
                Ui.Label(size: 96).Tinted(Theme.Gold).As(out view.trophiesText)
                    .Placed(new(new(150, 98), new(740, 110), Scale: 0.84f), new(new(0, -130), new(740, 170))),
                Ui.Box("Level").Placed(new(new(150, 0), new(640, 70), Scale: 0.88f), new(new(0, -260), new(740, 80), Scale: 1))
                    .Holding(Ui.Row(gap: 64, Ui.Text("trophyRoad.level", 54), Ui.PilotLevel(80, out view.levelText))),
                Ui.Image(Plates.Well()).Placed(new(new(150, -106), new(660, 72)), new(new(0, -390), new(740, 110)))
                    .Holding(Ui.Label(size: 42).Tinted(Theme.Sky).Stretched(Theme.Gap, Theme.Gap, 0, 0).As(out view.newsText)),
                Ui.Paragraph("trophyRoad.about", 40).Tinted(Colour.White).Across(Alignment.Bottom, 110, Theme.Gap, Theme.Margin)
                    .With(new UiGroup()).ByShape((it, wide) => it.Require<UiGroup>().Alpha = wide ? 1 : 0))
            .ByShape(tall => tall.Across(Alignment.Top, Height), wide =>
            {
                // Anchors from (0, 0) to (0, 1) hold the panel to the left edge over the full
                // height, and the offsets then give it a width of 820.
                wide.UiRect.SetAnchors(Vector2.Zero, Vector2.UnitY);
                wide.UiRect.SetOffsets(Vector2.Zero, new(Width, 0));
            });
    }

    public void Refresh()
    {
        var trophies = ServiceLocator.GetManager<TrophyManager>();
        int held = TrophyManager.Road.TrophyCount, waiting = trophies.GetWaitingSteps().Count;
        var standing = trophies.GetStanding();
        trophiesText.Text = Texts.Format("trophyRoad.held", held);
        levelText.Text = $"{standing.Level}";
        // Waiting rewards come first, even when the road is finished. Otherwise the line tells
        // what is missing: with 130 trophies held and a Max of 200, it says 70.
        newsText.Text = waiting > 0 ? Texts.Format("trophyRoad.waiting", waiting)
            : standing.State == TrophyRoadState.Finished ? Texts.Translate("trophyRoad.finished")
            : Texts.Format("trophyRoad.missing", standing.Max - held);
    }
}
