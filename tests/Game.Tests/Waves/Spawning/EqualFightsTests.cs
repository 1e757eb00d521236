/*
 * Plays whole timelines of shipped locations and compares who was sent. PlayThrough drives the
 * context frame by frame, kills whoever appears and returns the counts as text; InitializeEnemy,
 * called back for each enemy sent, does the counting. The run at 60 frames a second is the measure
 * for slower, faster, uneven and interrupted runs.
 */
using ActionKit;

namespace Game.Tests;

public class EqualFightsTests : TimelineTest
{
    const int Interruptions = 10;

    /// <summary>Seconds: the longest frame that the engine knows.</summary>
    const float Hitch = 1f / 3;

    /// <summary>How many came, by their wave or leg and their kind.</summary>
    readonly SortedDictionary<string, int> sent = [];

    public static TheoryData<string> Locations => [.. LandLevels.ByLocation.Keys, .. Enumerable.Range(1, 6).Select(i => $"escort-{i}")];

    [Theory, MemberData(nameof(Locations))]
    public void A_timeline_sends_the_same_enemies_at_any_frame_rate_and_however_often_it_is_interrupted(string id)
    {
        var location = Assets.Load<LocationsConfig>(Content.GameTables.Locations).GetLocation(id)!;
        // Seeded by the id's length, so a failing location fails the same way when run again.
        var dice = new Random(id.Length);
        string usual = PlayThrough(location, () => 1f / 60);
        // Guards against runs that are equal because they all ended early.
        Assert.Contains("wave 2", usual);
        Assert.Equal(usual, PlayThrough(location, () => 1f / 30));
        Assert.Equal(usual, PlayThrough(location, () => 1f / 144));
        Assert.Equal(usual, PlayThrough(location, Uneven));
        Assert.Equal(usual, PlayThrough(location, Uneven, dice));

        // About one frame in a hundred is a hitch; the others last 5 to 35 milliseconds.
        float Uneven() => dice.Next(100) == 0 ? Hitch : float.Lerp(0.005f, 0.035f, dice.NextSingle());
    }

    public override void InitializeEnemy(SceneObject enemy, ConcreteEnemyType type, TierType tier)
    {
        string key = $"wave {Context.CurrentStageIndex}: {tier} {type}";
        // The dictionary is sorted, so the order in which kinds first arrive does not affect the
        // comparison.
        sent[key] = sent.GetValueOrDefault(key) + 1;
    }

    /// <summary>Fells all who come at once.</summary>
    /// <param name="interrupts">None for a battle in one go. Otherwise it is closed around moments at which groups begin or end.</param>
    string PlayThrough(Location location, Func<float> frame, Random? interrupts = null)
    {
        sent.Clear();
        Heard.Clear();
        Close();
        Begin(ElementsOf(location), saved: null);
        // Has to follow Begin, which gives the context its elements. The moments are drawn with
        // repetition, so a battle can be closed twice in a row.
        var moments = Context.AllSpawnElements.SelectMany(element => new[] { element.StartTime, element.EndTime }).ToArray();
        var closings = new Queue<float>((interrupts?.GetItems(moments, Interruptions) ?? []).Order());
        while (!Heard.Contains("won"))
        {
            float seconds = frame();
            Context.CustomUpdate(seconds);
            foreach (var enemy in Alive.ToList()) enemy.Kill();
            // Closes once the next frame would reach the moment: with 29.98 seconds elapsed and a
            // frame of 0.03, a moment at 30 is due.
            if (!closings.TryPeek(out float closing) || Context.ElapsedTime + seconds < closing) continue;
            closings.Dequeue();
            // The battle goes on from what Close returns, with elements converted anew. The counts
            // in sent run on across the break.
            Begin(ElementsOf(location), Close());
        }
        return string.Join('\n', sent.Select(entry => $"{entry.Key} {entry.Value}"));
    }

    List<ISpawnElement> ElementsOf(Location location)
    {
        if (location.GameModeType != GameModeType.Escort) return SpawnConverter.GetSpawnElementsWithWaves(location.Timeline!);
        var elements = SpawnConverter.GetSpawnElementsWithCargo(location.Timeline!);
        var cargo = Objects.New("Cargo", Context.Object).Add(new CargoObject());
        // The elements of an escort depend on whether the player is near the cargo, so they are
        // tied to one that is made for this battle.
        foreach (var point in elements.OfType<CargoElement>()) point.HasPlayerAround = cargo.HasPlayerAround;
        return elements;
    }
}
