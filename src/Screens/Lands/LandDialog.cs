/*
 * Assembles the dialogue for one land as an object tree around a single LandInformationPopup. The
 * popup is created first because each As(out popup.X) writes a built part into one of its fields,
 * so the tree and the script that drives it share the same objects. Enemies and description fill
 * one half, rewards and the battle button the other, and Ui.Popup joins both halves to the script.
 */
namespace Screens;

/// <summary>A land from close by: its enemies, its rewards and the button that starts its battle.</summary>
static class LandDialog
{
    const float RewardSize = 140, PictureSize = 108;

    public static SceneObject Build()
    {
        var popup = new LandInformationPopup
        {
            PictureTemplate = new(() => Ui.Picture(Theme.Night, PictureSize)),
            RandomEnemySprite = "icons/skull",
            MadnessConfig = Assets.Load<MadnessConfig>(GameTables.Madness),
        };
        // Built ahead of the columns because the gains column holds it, and the popup's focus and
        // spotlight both need its Button.
        var play = Ui.Button("ui.lands.fight", Theme.Yellow, Ui.Amount("icons/energy", $"{Departure.EnergyCost}", Theme.ButtonText)
                .As(out popup.EnergyCost), textSize: 64)
            .Named("Fight").Sized(560, 160).Sounding(default).Calls<LandInformationPopup>(land => land.OnPlayButtonClicked());
        var foes = Ui.Column(
            Ui.Row(Ui.Icon(size: 210).As(out popup.LandPicture),
                Ui.Paragraph(size: Theme.BodyText + 4).Wide(520).Aligned(Alignment.Left).As(out popup.DescriptionText)),
            WaveTracker.Build().As(out popup.WaveTracker),
            Ui.Text("ui.lands.enemies").Tinted(Theme.Gold),
            Pictures().As(out popup.EnemiesContainer),
            Ui.Row(gap: 12).Padded(new Padding(12, 12, 64, 12)).Backed(Plates.Tile(Theme.Red)).As(out popup.MadnessContainer)
                .Holding(Ui.Text("ui.lands.madness", Theme.BodyText).Pinned(Alignment.Top, y: -36)));
        var gains = Ui.Column(
            Ui.Rewards(RewardSize).As(out popup.RunRewards),
            Ui.Rewards(RewardSize).As(out popup.CompleteRewards),
            Ui.Box().High(0),
            play.With(new Beckon()).As(out popup.ActiveButton),
            Ui.Row(Ui.Icon("icons/lock"), Ui.Paragraph("ui.lands.locked").Flexible()).Padded(Theme.Gap).Backed(Plates.Well())
                .As(out popup.InactiveButton));
        return Ui.Popup(PopupType.LandInformationPopup, "ui.lands.title", Ui.Halves(foes, gains), popup).Widening(1800)
            .Having(out popup.NameText, "Title").Focusing(play.Require<Button>())
            .ClosedBy<LandInformationPopup>(land => land.OnBackButtonClicked())
            .GuidedBy(Ui.Spotlight(play.Require<Button>()).As(out popup.TutorialBlocker));
    }

    /// <summary>
    /// Seven pictures of 108 with six gaps of 12 between them make a full row 7 * 108 + 6 * 12 =
    /// 828 wide.
    /// </summary>
    static SceneObject Pictures() => Ui.Grid(columns: 7, new(PictureSize), gap: 12).With(new StaggeredEntry());
}
