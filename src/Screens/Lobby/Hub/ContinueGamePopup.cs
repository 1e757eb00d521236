/*
 * Fills the popup that asks whether to resume a saved battle. Its public fields must be bound
 * before Initialize is called, as ContinueDialog does. Initialize takes the robot's name and
 * picture from the run, and level, health and cards from JSON within it.
 */
using Newtonsoft.Json;

namespace Screens;

/// <summary>Asks whether to go on with the battle that was left, and shows how it stood.</summary>
public sealed class ContinueGamePopup : ConfirmPopup
{
    const int CardSlots = 5;

    public Label LevelText = null!, HealthText = null!, RobotDescriptionText = null!;
    public Image RobotImage = null!;
    public PauseAppliedCardsView AppliedCardsView = null!;
    public CardAbilityConfig CardsConfig = new();

    /// <summary>A robot that lives never reads as 0.</summary>
    public static int HealthPercent(float health, float maxHealth) =>
        maxHealth > 0 ? Math.Max(1, (int)MathF.Round(health / maxHealth * 100)) : 1;

    public void Initialize(LevelSaveData run, Action? onYes, Action? onNo)
    {
        Initialize("Continue?", DescribeLocation(run), onYes, onNo);
        // The cast does not check the range: an index that matches no robot passes through without
        // an exception.
        var robot = (RobotNameType)run.RobotTypeIndex;
        string name = ServiceLocator.GetManager<LocalizationItemManager>().VehicleRobotNameTitle(robot);
        RobotDescriptionText.Text = Texts.Format("ui.popup.robotDataFormat", name, run.RobotLevel);
        if (robot != RobotNameType.None)
            ServiceLocator.GetManager<VehicleManager>().GetRobotSpriteReference(robot).SetLoadedSprite(RobotImage, LifeToken);

        // With no readable state, level, health and cards keep what they showed before.
        if (Read<RobotStateRestorer.SaveData>(run.RobotSaveDataJson) is not { } state) return;
        LevelText.Text = $"{state.Level}";
        HealthText.Text = $"{HealthPercent(state.CurrentHealth, state.MaxHealth)} %";
        AppliedCardsView.SetupAbilities(state.Abilities ?? [], CardsConfig.Abilities, CardSlots, LifeToken);
    }

    static string DescribeLocation(LevelSaveData run)
    {
        int land = ServiceLocator.GetManager<LandsManager>().GetLocationIndex(run.LocationId);
        int wave = Read<CurrentWaveWrapper>(run.LevelDataJson)?.CurrentWave ?? -1;
        // Both numbers are counted from 0 and shown from 1: land 0 and wave 2 read as 1 and 3. If
        // either is unknown, the text is empty.
        return land < 0 || wave < 0 ? "" : Texts.Format("ui.popup.last_run_progress", land + 1, wave + 1);
    }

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

    /// <summary>The saves of some modes have no wave.</summary>
    public sealed class CurrentWaveWrapper
    {
        /// <summary>
        /// This default survives when the JSON has no such field, so a missing wave is not taken
        /// for the first one, which is 0.
        /// </summary>
        public int CurrentWave = -1;
    }
}
