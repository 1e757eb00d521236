/*
 * Builds the cheat page with its four tabs. A section with input creates its cheat object, lets
 * the As calls fill that object's fields with the controls, and then attaches it to the section,
 * where the buttons' typed handlers call it. Cheats that need no input are static methods, called
 * through the CheatScreenPopup that Build puts on the page.
 */
namespace Screens;

/// <summary>The cheat panel: a tab for each kind of cheat, and on it a section for each.</summary>
static class CheatDialog
{
    const float SectionWidth = 1020, RowHeight = 104;

    /// <summary>
    /// Arguments are evaluated from left to right, so Cards creates the robot selection before
    /// AllRobots takes it. Both sections then act on one picker.
    /// </summary>
    public static SceneObject Build() => Ui.Page(PopupType.CheatPopup, "cheats.title", Ui.Tabbed(
        Tab("cheats.tab.wallet", "icons/coins",
            Adder<CoinsCheatAdder>("coins", cheat => cheat.Add()),
            Adder<GemCheatAdder>("gems", cheat => cheat.Add()),
            Adder<TrophyCheatAdder>("trophies", cheat => cheat.Add())),
        Tab("cheats.tab.garage", "icons/garage", Cards(out var robots), AllRobots(robots), Fragments()),
        Tab("cheats.tab.map", "icons/map", Lands(), Events(), Madness(), Stats()),
        Tab("cheats.tab.chest", "icons/chest", MegaChest())), new CheatScreenPopup(), Theme.Red);

    /// <summary>
    /// The name keys everything: "coins" gives the title "cheats.coins", the field "coins.field"
    /// and the button "coins.add".
    /// </summary>
    static SceneObject Adder<T>(string name, Action<T> add) where T : NumberCheat, new()
    {
        var cheat = new T();
        return Section(name, Line(Number(name, cheat), Button(name, "add").Calls(add))).With(cheat);
    }

    static SceneObject Cards(out RobotSelection robots)
    {
        // All values of the enum but None, so a robot added to the enum turns up in the picker by
        // itself.
        robots = new() { Robots = [.. Enum.GetValues<RobotNameType>().Where(robot => robot != RobotNameType.None)] };
        var cheat = new RobotCardCheatAdder { RobotSelection = robots };
        return Section("cards",
            Ui.Picker("cards").As(out robots.Dropdown).With(robots),
            Line(Number("cards", cheat), Button("cards", "add").Calls<RobotCardCheatAdder>(it => it.Add()))).With(cheat);
    }

    static SceneObject AllRobots(RobotSelection robots)
    {
        var cheat = new UnlockRobotsCheat { RobotSelection = robots };
        var unlock = Button("robots", "unlock").Calls<UnlockRobotsCheat>(it => it.Unlock());
        return Section("robots", Line(Number("robots", cheat), unlock)).With(cheat);
    }

    static SceneObject Fragments()
    {
        var cheat = new FragmentsCheatAdder();
        // Number would bind the input to cheat.Field; the id belongs in FragmentIdField and has
        // its own placeholder.
        var id = Field("fragment", "cheats.id").As(out cheat.FragmentIdField);
        return Section("fragment",
            Ui.Picker("fragment").As(out cheat.EquipmentTypeDropdown),
            Line(id, Button("fragment", "add").Calls<FragmentsCheatAdder>(it => it.Add()))).With(cheat);
    }

    static SceneObject Lands() => Section("lands", Line(
        Button("lands", "openAll", LandsCheat.UnlockAllLands),
        Button("lands", "winNext", LandsCheat.CompleteLast),
        Button("lands", "reset", LandsCheat.ResetLandsData)));

    static SceneObject Events() => Section("events", Line(Button("events", "unlock", UnlockEventSelectionCheat.Unlock)));

    static SceneObject Madness() => Section("madness", Line(
        Button("madness", "on", MadnessCheat.MadnessOn), Button("madness", "off", MadnessCheat.MadnessOff)));

    static SceneObject Stats()
    {
        var cheat = new PlayerStatsCheat();
        // The new value is the opposite of the static NeedShow, not what the switch displays:
        // while NeedShow is false, a press passes true.
        var toggle = Ui.Switch().Named("stats.switch").As(out cheat.Toggle)
            .Calls<PlayerStatsCheat>(it => it.OnToggleValueChanged(!PlayerStatsCheat.NeedShow));
        return Section("stats", toggle).With(cheat);
    }

    /// <summary>
    /// Add and Set are called on the instance that was given the number field; the other four are
    /// static and ignore what was typed.
    /// </summary>
    static SceneObject MegaChest()
    {
        var cheat = new MegaChestAdViewsCheatAdder();
        return Section("views",
            Line(Number("views", cheat),
                Button("views", "add").Calls<MegaChestAdViewsCheatAdder>(it => it.Add()),
                Button("views", "set").Calls<MegaChestAdViewsCheatAdder>(it => it.Set())),
            Line(Button("views", "watch", MegaChestAdViewsCheatAdder.TestAdView),
                Button("views", "reset", MegaChestAdViewsCheatAdder.Reset)),
            Line(Button("views", "logCount", MegaChestAdViewsCheatAdder.ShowCurrentValue),
                Button("views", "logPopup", MegaChestAdViewsCheatAdder.CheckChestPopupState))).With(cheat);
    }

    static TabPage Tab(string term, AssetRef<Sprite> icon, params SceneObject[] sections) =>
        new(term, icon, Ui.Box().Holding(Ui.Column(sections).Anchored(Alignment.Top)));

    static SceneObject Section(string name, params SceneObject[] lines) =>
        Ui.Column(gap: Theme.Gap / 2, [Ui.Title($"cheats.{name}", Theme.LabelText).Filling(), .. lines])
            .Wide(SectionWidth).Padded(Theme.Gap).Backed(Plates.Panel(Theme.Slate));

    /// <summary>
    /// The controls start at width 0 and are flexible, so they share the width of the row; only the
    /// height is fixed.
    /// </summary>
    static SceneObject Line(params SceneObject[] controls) =>
        Ui.Row(controls.Select(control => control.Sized(0, RowHeight).Flexible())).Filling();

    static SceneObject Field(string section, string placeholder) => Ui.TextField(placeholder).Named($"{section}.field");

    static SceneObject Number(string section, NumberCheat cheat) => Field(section, "cheats.number").As(out cheat.Field);

    /// <summary>
    /// The label depends on the verb alone and is shared by the sections, while the name stays
    /// distinct: "lands" with "reset" reads "cheats.reset", is named "lands.reset" and is red,
    /// where other verbs are green.
    /// </summary>
    static SceneObject Button(string section, string verb) =>
        Ui.Button($"cheats.{verb}", verb == "reset" ? Theme.Red : Theme.Green, textSize: Theme.LabelText).Named($"{section}.{verb}");

    /// <summary>
    /// For static cheats: the handler is typed to the page's own popup script, so the section needs
    /// no cheat object.
    /// </summary>
    static SceneObject Button(string section, string verb, Action cheat) => Button(section, verb).Calls<CheatScreenPopup>(_ => cheat());
}
