/*
 * GearBenchmark plays the same walk with few and with many items and compares the slowest frame of
 * each page. GearWalk fills the inventory in its constructor, then Play goes from page to page by
 * pointer, wheel and button. Begin opens an entry for a page, and each Frame from there on is
 * charged to it until the next Begin. Clicking, scrolling and waiting all end in Frame, so no step
 * of the walk escapes the measurement.
 */
using Game;

namespace Benchmarks;

/// <summary>
/// The slowest frame, stepped and painted, of each page that shows gear: for a player with a handful of items, and for one with
/// thousands. CORVALT_ITEMS sets how many.
/// </summary>
sealed class GearBenchmark : IBenchmark
{
    const int Handful = 40;
    const double MostMilliseconds = 50;

    public string Name => "gear";

    public void Run(Budgets budgets)
    {
        int many = Tool.Numbers("CORVALT_ITEMS", 5000)[0];

        // The first walk compiles what the others run.
        Walk(Handful);
        var (usual, crowded) = (Walk(Handful), Walk(many));
        foreach (var (page, slowest) in crowded)
            Console.WriteLine($"  {page,-24}{slowest,5:0} ms, beside {usual[page],3:0} ms with {Handful} items");
        budgets.AtMost($"the slowest frame with {many} items", crowded.Values.Max(), MostMilliseconds, "ms");
    }

    static Dictionary<string, double> Walk(int items)
    {
        // A game of its own for each walk, so items and pages already opened do not carry over to
        // the next.
        using var walk = new GearWalk(items);
        walk.Play();
        return walk.Slowest;
    }
}

/// <summary>Visits every page that shows gear, at its real buttons, and keeps the milliseconds of each one's slowest frame.</summary>
sealed class GearWalk : GameTest
{
    const float Glance = 1.2f, Patience = 30;
    const int Turns = 40, ItemsLookedAt = 3;

    /// <summary>
    /// The entry that Frame writes to. The empty name has none, so Begin must run before the first
    /// Frame, or the lookup there throws.
    /// </summary>
    string page = "";

    public GearWalk(int items)
    {
        // High enough for merging to be open, whatever level the configuration asks for.
        RiseTo(FeatureTutorialType.Merge.GetRequiredLevel());
        Controller<CurrenciesModelController>().AddGems(100_000);
        var kinds = Gear.Config.AllEquipments;
        for (int i = 0; i < items; i++)
        {
            // Three of each, so that there is something to merge.
            var item = kinds[i / MergeView.RequiredAmount * 7 % kinds.Count];
            Gear.AddCheatFragment(item.Id, item.Type);
        }
        // Goes through Step and not Frame, so settling in after the gifts is charged to no page.
        Step(60);
    }

    public Dictionary<string, double> Slowest { get; } = [];

    static EquipmentManager Gear => Manager<EquipmentManager>();
    static EquipmentScreen Screen => Objects.First<EquipmentScreen>()!;

    public void Play()
    {
        Visit("gear", GameState.Equipment);
        Begin("scrolling");
        for (int i = 0; i < Turns; i++) Turn(notches: -8);
        for (int i = 0; i < Turns; i++) Turn(notches: 8);
        Begin("filters");
        // Ends on the first filter again, so that the pages after it do not begin with a narrowed
        // list.
        foreach (var filter in Screen.EquipmentFilterButtons.Append(Screen.EquipmentFilterButtons[0])) Click(filter.Button);
        Begin("an item");
        for (int i = 0; i < ItemsLookedAt; i++)
        {
            Click(Screen.EquipmentGrid.Elements[4 * i].BackgroundButton);
            // The button's name depends on whether the item is worn. The click before it has
            // already waited for the panel, so one look is enough to tell.
            Click(Find("item.equip") is null ? "item.unequip" : "item.equip");
        }
        Begin("merge");
        Exchange("merge", "gear.merge.do");
        Begin("forge");
        Exchange("ui.equipment.reforge.title", "gear.forge.do");
        Visit("robot", GameState.SelectVehicle);
        Visit("lobby", GameState.Lobby);
        Begin("saving");
        // Only asks for a save; the frames of Look are there to catch its cost.
        PlayerProfile.SaveSoon();
        Look();
        Begin("chests");
        ChestLootPopup.Open(ChestType.Gold, 10, ChestPayment.Gems);
        Click("Start");
        Click("Done");
    }

    static Button? Find(string name) => Objects.All<Button>().Find(button => button.Object.Name == name && button.IsReachable);

    /// <summary>
    /// Add throws on a name used before, so two pages cannot run together under one entry.
    /// </summary>
    void Begin(string name) => Slowest.Add(page = name, 0);

    void Visit(string name, GameState state)
    {
        // Before the change of state, so that the frames which open the page are charged to it and
        // not to the one before.
        Begin(name);
        Application.CurrentGameState = state;
        Look();
    }

    void Exchange(string panel, string button)
    {
        Click(panel);
        Turn(notches: -8);
        Turn(notches: 8);
        Click(Screen.EquipmentFilterButtons[1].Button);
        Click(Screen.EquipmentFilterButtons[0].Button);
        // Copied to a list first, because the clicks may change the grid while it is being walked
        // through.
        foreach (var cell in Screen.EquipmentGrid.Elements.Take(MergeView.RequiredAmount).ToList()) Click(cell.BackgroundButton);
        Click(button);
        Click("Continue");
        Click("ClosePanel");
    }

    void Turn(float notches)
    {
        Hands.State.Pointer = Screen.GridScroll.UiRect.ScreenCentre;
        Hands.State.Wheel = notches;
        for (int i = 0; i < 12; i++) Frame();
    }

    /// <summary>Waits for the button first.</summary>
    void Click(string name)
    {
        // By real time, so a button that never comes ends the walk with an error after 30 seconds
        // instead of hanging it.
        float end = Clock.RealNow + Patience;
        while (Find(name) is null)
        {
            if (Clock.RealNow > end) throw new TimeoutException($"No button \"{name}\" comes within reach.");
            Frame();
        }
        Click(Find(name)!);
    }

    void Click(Button button)
    {
        Hands.State.Pointer = button.TouchPoint;
        // Pointing, pressing and releasing each get a frame of their own up to the release, so the
        // game sees a button go down and then up, as from a hand.
        Frame();
        Hands.Hold(Key.MouseLeft);
        Frame();
        Hands.Release(Key.MouseLeft);
        Look();
    }

    void Look()
    {
        // Runs 1.2 seconds of frames after each action, so that a slow one that follows late still
        // counts for this page.
        for (float left = Glance; left > 0; left -= FrameTime) Frame();
    }

    void Frame()
    {
        // The thread's own clock, so time in which other programs hold the processor is not
        // counted.
        double start = ThreadClock.Milliseconds;
        Step();
        UiPainter.Refresh();
        Slowest[page] = Math.Max(Slowest[page], ThreadClock.Milliseconds - start);
    }
}
