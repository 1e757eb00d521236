/*
 * Opens screens and popups at the moment a guide points at something. Guide prepares a profile in
 * which just one feature is still unexplained, FirstSteps one in which the opening tutorial is
 * still running, and both mark the sample as ignoring Escape. Press then follows the guide, and
 * each further Press takes it one step on.
 */
using Game;

namespace Harness;

/// <summary>The steps of the guides through features that have just opened.</summary>
public sealed class TutorialSamples : SampleArea
{
    /// <summary>Enough for every feature to be open.</summary>
    const int Trophies = 330;

    public override Sample[] Samples =>
    [
        Guide(Sample.Screen("guide-to-talents", ScreenType.Lobby, GameState.Lobby), FeatureTutorialType.Talents),
        Guide(Sample.Popup("guide-talents-spin", PopupType.TalentsPopup), FeatureTutorialType.Talents),
        Guide(Sample.Popup("guide-talents-choice", PopupType.TalentsPopup), FeatureTutorialType.Talents).Then(Press).Settling(2.5f),
        Guide(Sample.Screen("guide-to-gear", ScreenType.Lobby, GameState.Lobby), FeatureTutorialType.Equipment),
        Guide(Gear("guide-gear-item"), FeatureTutorialType.Equipment),
        Guide(Sample.Popup("guide-gear-equip", PopupType.ItemPopup), FeatureTutorialType.Equipment)
            .Over(GameState.Equipment).OpenedBy(Press),
        Guide(Gear("guide-merge"), FeatureTutorialType.Merge),
        Guide(Gear("guide-merge-item"), FeatureTutorialType.Merge).Then(Press),
        Guide(Gear("guide-merge-last"), FeatureTutorialType.Merge).Then(Press).Then(Press).Then(Press).Then(Press),
        FirstSteps(Sample.Popup("guide-to-garage", PopupType.RobotSelectPopup).Over(GameState.SelectVehicle)
            .Given(_ => Controller<RobotsModelController>().KeepLevel(2))),
        FirstSteps(Sample.Popup<LandInformationPopup>("guide-land", PopupType.LandInformationPopup,
            popup => popup.InitializeScreen(Manager<LandsManager>().All[1], locked: false, madness: false))),
    ];

    /// <summary>As the newcomer meets it on the way to the second land.</summary>
    internal static Sample FirstSteps(Sample sample) => sample.IgnoringEscape().Given(_ =>
    {
        // Added after the sample's own preparations, so it has the last word on the tutorial
        // state.
        var tutorial = Controller<TutorialModelController>();
        (tutorial.IsTutorialEnable, tutorial.GetTutorialData().Passed) = (true, false);
    });

    static Sample Gear(string name) => Sample.Screen(name, ScreenType.EquipmentSelectScreen, GameState.Equipment);

    /// <summary>
    /// Runs after SampleStage.Open has marked some guides as seen, so all three flags are set anew.
    /// For Merge, talents and equipment become true and merge false, which leaves that guide alone
    /// to start.
    /// </summary>
    static Sample Guide(Sample sample, FeatureTutorialType feature) => sample.IgnoringEscape().Given(stage =>
    {
        stage.Give(trophies: Trophies);
        var data = Controller<TutorialModelController>().GetTutorialData();
        data.TalentsGuided = feature != FeatureTutorialType.Talents;
        data.EquipmentGuided = feature != FeatureTutorialType.Equipment;
        data.MergeGuided = feature != FeatureTutorialType.Merge;
        // The items are given for every feature, so the equipment screen has something to point at
        // in both the gear and the merge samples.
        Manager<EquipmentManager>().AddItemTo("long-rifle+", 3);
        Manager<EquipmentManager>().AddItemTo("siege-mortar");
    });

    /// <summary>What the guide points at.</summary>
    static async Task Press(SampleStage stage)
    {
        // Searches all objects and not stage.Shown, which is not yet set when this serves as the
        // opener of a popup.
        TranslatingButton? spot = null;
        // A guide may take some frames to place its spot or uncover it, so this waits for one that
        // can be reached; the assignment inside the condition keeps the one found.
        await Tasks.Until(() => (spot = Objects.All<TranslatingButton>().Find(it => it.IsReachable)) is not null);
        spot!.Clicked.Raise();
    }
}
