/*
 * Shows the pause of a battle with its location, waves, madness signs and cards beside the
 * controls. Build lays out the popup once and fills the splash's fields, which the other methods
 * rely on. Each activation then reads the run's state afresh, so the same popup can be opened
 * again later in the battle. Giving up goes through a question, and the outcome is told to leave
 * from there.
 */
namespace Screens;

/// <summary>The pause of a land's battle, which also shows how the run stands.</summary>
public sealed class PauseSplash : PauseMenu
{
    /// <summary>Absent in a newcomer's first battle.</summary>
    public SceneObject GiveUpButton = null!;

    internal const string LeaveWithLootTerm = "hud.leaveWithLoot";

    internal Label LocationTitleText = null!;
    TranslatedText giveUpText = null!;
    BattleOutcome outcome = null!;
    EnemySpawnContext spawns = null!;
    WaveTrackerView waves = null!;
    MadnessController madness = null!;
    MadnessSigns signs = null!;
    PauseAppliedCardsController cards = null!;

    public static SceneObject Build(BattleSetup setup)
    {
        var splash = new PauseSplash { outcome = setup.Outcome, spawns = setup.Spawns, madness = setup.Madness };
        var run = Ui.Column(Theme.Gap,
            Ui.Label(size: Theme.ButtonText).Tinted(Theme.Gold).Filling().As(out splash.LocationTitleText),
            WaveTrackerView.Build().As(out splash.waves),
            MadnessSigns.Build().As(out splash.signs),
            PauseAppliedCardsView.Build().Flexible().As(out PauseAppliedCardsView held));
        // The controller needs the finished view, so it follows the column that hands the view
        // out.
        splash.cards = new(held);

        var ways = Ways(out var resume, out splash.GiveUpButton, hasPace: true);
        splash.GiveUpButton.Having(out splash.giveUpText);
        // Stacked, the run's half gives up one Gap of height and moves up by one, so its top meets
        // the box's top and 1.5 Gap stays clear above the controls.
        var content = Ui.Box("Halves").ByShape((it, wide) => it.High(wide ? Half.Y : 2 * Half.Y + Theme.Gap)).Holding(
            run.Placed(new(new(0, Half.Y / 2 + Theme.Gap), Half - new Vector2(0, Theme.Gap)), new(new(-Half.X / 2 - Theme.Gap, 0), Half)),
            ways.Placed(new(new(0, -Half.Y / 2), Half), new(new(Half.X / 2 + Theme.Gap, 0), Half)));
        return Popup(content, splash, resume).Widening(2 * (Half.X + Theme.Gap + Theme.Margin)).With(splash.cards);
    }

    protected override void OnActivated()
    {
        // The base mutes the effects, which PauseMenu unmutes on deactivation.
        base.OnActivated();
        // Hidden only while the tutorial runs and no battle is counted: with a count of 1 it
        // shows, tutorial or not.
        GiveUpButton.Active = !PlayerProgress.IsTutorial || PlayerProgress.Totals.BattleCount > 0;
        giveUpText.Term = outcome.HasLoot ? LeaveWithLootTerm : GiveUpTerm;
        cards.ShowAppliedAbilities(LifeToken);
        waves.SetWaves(spawns.CurrentStageIndex, spawns.GetStages());
        signs.Show([.. madness.ActingModifiers], LifeToken);
        ShowLocation();
        // This text is set by hand rather than by a term, so it must be rewritten when the
        // language changes.
        Listen(LocalizationItemManager.OnLanguageChanged, ShowLocation);
    }

    /// <summary>
    /// Nothing is left or lost here yet: TriggerLeaveLocation is only handed to the popup, with a
    /// cost that depends on the loot held now.
    /// </summary>
    protected override void GiveUp()
    {
        string cost = Texts.Translate(outcome.HasLoot ? "hud.leave.withLoot" : "hud.leave.withNothing");
        GUIManager.ShowPopupOnce<IQuestion>(
            PopupType.ConfirmPopup, popup => popup.Initialize("hud.leave.ask", cost, outcome.TriggerLeaveLocation, null));
    }

    /// <summary>
    /// The first stage decides. Waves give the land's name, cargo the mission's number counted from
    /// 1 (index 0 reads as 1), and no stages, or waves on an unknown land, an empty title.
    /// </summary>
    void ShowLocation() => LocationTitleText.Text = spawns.GetStages() switch
    {
        [WaveElement, ..] when ServiceLocator.GetManager<LandsManager>().GetChosenLand(CurrentRun.Record.LocationId) is { } land =>
            land.Name,
        [CargoElement, ..] => Texts.Format("ui.stageWithNumber", ServiceLocator.GetManager<EscortModeManager>().SelectedMissionIndex + 1),
        _ => "",
    };
}
