/*
 * Asks the player whether to resume a saved battle. Build makes the tree and binds its controls to
 * the popup's fields; Initialize, which relies on those bindings, then fills them from a
 * LevelSaveData. Robot and wave details are JSON strings inside that save, read through Read,
 * which turns malformed text into null. The question and both answers therefore still work when
 * such a detail is missing.
 */
using Newtonsoft.Json;

namespace Screens;

/// <summary>Asks whether to go on with the battle that was left, and shows how it stood.</summary>
public sealed class ContinueGamePopup : ConfirmPopup
{
    const int CardSlots = 5;
    const float PortraitSize = 200, LevelSize = 64, YesWidth = 560, NoWidth = 420, NoHeight = 88;

    internal PauseAppliedCardsView AppliedCardsView = null!;
    internal Label HealthText = null!;
    Label levelText = null!, robotDescriptionText = null!;
    Image robotImage = null!;
    TranslatedText goOnText = null!, leaveText = null!;

    /// <summary>The back key does nothing here: one stray press would lose the battle.</summary>
    public static new SceneObject Build()
    {
        var popup = new ContinueGamePopup();
        var yes = Ui.Button("continue.yes", Theme.Green).Named("yes").Wide(YesWidth).Calls<ConfirmPopup>(it => it.OnConfirm())
            .Having(out popup.goOnText);

        // What cannot be taken back lies apart, and does not call for a press.
        var no = Ui.Button("continue.no", Theme.Slate, textSize: Theme.BodyText).Named("no").Sized(NoWidth, NoHeight)
            .Calls<ConfirmPopup>(it => it.OnBackButtonClicked()).Having(out popup.leaveText);
        no.Require<Button>().IsOnlyByChoice = true;
        var content = Ui.Column(
            Ui.Label(size: Theme.TitleText).Tinted(Theme.Gold).Filling().As(out popup.Message),
            Ui.Paragraph(size: Theme.LabelText).Filling().As(out popup.Description),
            popup.Robot(),
            PauseAppliedCardsView.Build().As(out popup.AppliedCardsView),
            Ui.Column(gap: Theme.Margin, yes, no));
        return Ui.Popup(PopupType.ContinueGamePopup, "continue.title", content, popup, closable: false).Focusing(yes.Require<Button>());
    }

    /// <summary>A robot that lives never reads as 0.</summary>
    internal static int HealthPercent(float health, float maxHealth) =>
        maxHealth > 0 ? Math.Max(1, (int)MathF.Round(health / maxHealth * 100)) : 1;

    /// <summary>
    /// The base Initialize sets up the question and the two callbacks; the rest adjusts the buttons
    /// and describes the robot.
    /// </summary>
    public void Initialize(LevelSaveData run, Action? onYes, Action? onNo)
    {
        Initialize("Continue?", DescribeLocation(run), onYes, onNo);
        // Only an awaited revival changes this button; otherwise it keeps the term given in Build.
        if (run.Revivals is { IsAwaited: true }) goOnText.Term = "continue.revive";
        // Once the run has gathered any loot, the button says that leaving keeps to the loot's own
        // wording.
        leaveText.Term = InterruptedRun.GetLoot().Count > 0 ? PauseSplash.LeaveWithLootTerm : "continue.no";
        var robot = run.Robot;
        string name = ServiceLocator.GetManager<LocalizationItemManager>().VehicleRobotNameTitle(robot);
        robotDescriptionText.Text = Texts.Format("ui.popup.robotDataFormat", name, run.RobotLevel);
        if (robot != RobotNameType.None)
            ServiceLocator.GetManager<VehicleManager>().GetRobotSpriteReference(robot).SetLoadedSprite(robotImage, LifeToken);

        // Name and picture come from the run itself and are already set here. Without a readable
        // state, level, health and cards stay as they were built.
        if (Read<RobotStateRestorer.SaveData>(run.RobotSaveDataJson) is not { } state) return;
        levelText.Text = $"{state.Level}";
        // Only a robot that is down shows 0%. Otherwise at least 1% is shown: health 0.3 of 100
        // rounds to 0 and is raised to 1.
        HealthText.Text = $"{(run.Revivals is { IsRobotDown: true } ? 0 : HealthPercent(state.CurrentHealth, state.MaxHealth))}%";
        var cards = Assets.Load<CardAbilityConfig>(GameTables.Cards).Abilities;
        AppliedCardsView.SetupAbilities(state.Abilities ?? [], cards, CardSlots, LifeToken);
    }

    SceneObject Robot() => Ui.Row(gap: Theme.Margin,
        Ui.Tile(Theme.Cyan, PortraitSize, Ui.Icon(size: PortraitSize * 0.8f).As(out robotImage)),
        Ui.Column(gap: Theme.Gap / 2,
            Ui.Label().As(out robotDescriptionText),
            Ui.Row(gap: Theme.Margin,
                Ui.Amount("icons/heart").Having(out HealthText),
                Ui.Row(gap: Theme.Gap / 2,
                    Ui.Paragraph("continue.level"), Ui.Tile(Theme.Yellow, LevelSize, Ui.Label().As(out levelText))))));

    /// <summary>
    /// Waves are counted from 0 in the save and from 1 on screen: a CurrentWave of 4 reads as 5. An
    /// unknown land or wave gives an empty text.
    /// </summary>
    static string DescribeLocation(LevelSaveData run)
    {
        var land = ServiceLocator.GetManager<LandsManager>().GetChosenLand(run.LocationId);
        // Unreadable data and a save without a wave both end up as -1, which the check below
        // rejects.
        int wave = Read<CurrentWaveWrapper>(run.LevelDataJson)?.CurrentWave ?? -1;
        return land is null || wave < 0 ? "" : Texts.Format("ui.popup.last_run_progress", land.Name, wave + 1);
    }

    /// <summary>
    /// Only JsonException is turned into null; any other exception reaches the caller.
    /// </summary>
    static T? Read<T>(string? json) where T : class
    {
        try
        {
            return CompactJson.Read<T>(json);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <param name="CurrentWave">The saves of some modes have none.</param>
    sealed record CurrentWaveWrapper(int? CurrentWave);
}
