/*
 * Lays out the cheat panel and supplies the building blocks its sections share. Build puts the
 * sections of the separate cheats under four tabs; those cheats call back into Section, Line,
 * Field and Command, so that their captions, colours and control names follow one scheme.
 */
namespace Screens;

/// <summary>The developers' panel: a tab for each kind of cheat. Only its gift code opens it, and the game ships without one.</summary>
public sealed class CheatScreenPopup : GUIPopup
{
    const float SectionWidth = 1020, RowHeight = 104;

    public static SceneObject Build()
    {
        // One selection goes to both robot cheats, so they work on the same choice.
        var robots = new RobotSelection();
        return Ui.Page(PopupType.CheatScreenPopup, "cheats.title", Ui.Tabbed(
            Tab("cheats.tab.wallet", "icons/coins", CoinsCheatAdder.Build(), GemCheatAdder.Build(), TrophyCheatAdder.Build()),
            Tab("cheats.tab.garage", "icons/garage",
                RobotCardCheatAdder.Build(robots), UnlockRobotsCheat.Build(robots), FragmentsCheatAdder.Build()),
            Tab("cheats.tab.map", "icons/map",
                LandsCheat.Build(), UnlockEventSelectionCheat.Build(), MadnessCheat.Build(), PlayerStatsCheat.Build()),
            Tab("cheats.tab.chest", "icons/chest", MegaChestAdViewsCheatAdder.Build())), new CheatScreenPopup(), Theme.Red);
    }

    /// <summary>What a cheat shows of itself, under the name that all its controls bear.</summary>
    internal static SceneObject Section(string name, params SceneObject[] lines) =>
        Ui.Column(gap: Theme.Gap / 2, [Ui.Title($"cheats.{name}", Theme.LabelText).Filling(), .. lines])
            .Wide(SectionWidth).Padded(Theme.Gap).Backed(Plates.Panel(Theme.Slate));

    /// <summary>
    /// Zero base width plus Flexible lets the controls share the row's width.
    /// </summary>
    internal static SceneObject Line(params SceneObject[] controls) =>
        Ui.Row(controls.Select(control => control.Sized(0, RowHeight).Flexible())).Filling();

    internal static SceneObject Field(string section, string placeholder) => Ui.TextField(placeholder).Named($"{section}.field");

    /// <summary>
    /// Lands with reset gives the caption cheats.reset, the control name lands.reset and the red
    /// colour.
    /// </summary>
    internal static SceneObject Command(string section, string verb) =>
        Ui.Button($"cheats.{verb}", verb == "reset" ? Theme.Red : Theme.Green, textSize: Theme.LabelText).Named($"{section}.{verb}");

    /// <summary>
    /// For static cheats, which have no component of their own to receive the press; the popup is
    /// only the target that Calls needs.
    /// </summary>
    internal static SceneObject Command(string section, string verb, Action cheat) =>
        Command(section, verb).Calls<CheatScreenPopup>(_ => cheat());

    static TabPage Tab(string term, AssetRef<Sprite> icon, params SceneObject[] sections) =>
        new(term, icon, Ui.Box().Holding(Ui.Column(sections).Anchored(Alignment.Top)));
}
