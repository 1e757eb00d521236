/*
 * Checks what a deep copy takes along, shares or leaves behind, first for plain records through
 * Copier and then for scene objects through templates and Objects.Copy. The nested types each
 * bring one difficulty: references to themselves, a shared type, collections of a derived kind,
 * delegates and counters with private setters. The tests change or raise the source before
 * copying, so that state which leaks into the copy shows in the numbers.
 */
namespace Engine.Tests;

public class CopyTests : EngineTest
{
    sealed class Turret : Script
    {
        public readonly Signal Fired = new();
        public List<Transform> Muzzles = [];
        public SceneObject? Target;

        /// <summary>
        /// Subscribes while being constructed, so the handler is bound to this very turret; a copy
        /// must count its own flashes.
        /// </summary>
        public Turret() => Fired.AddFixed(() => Flashes++);

        public int Flashes { get; private set; }
        public int Shots { get; private set; }

        public void Count() => Shots++;
    }

    /// <summary>
    /// Marked as shared, so copies refer to the same instance instead of getting their own.
    /// </summary>
    [Shared]
    sealed class Tuning;

    class Effect
    {
        public Effect? Next;
        public Tuning Tuning = new();
    }

    sealed class Burn : Effect
    {
        public Rack Rack = [];
        public Stack<int> Heat = [];
        /// <summary>
        /// The comparer has to be copied as well, which the lookup of "FIRST" proves.
        /// </summary>
        public Dictionary<string, Effect> ByName = new(StringComparer.OrdinalIgnoreCase);
        public List<Action> Endings = [];

        public int Damage { get; set; }
        /// <summary>
        /// Its setter is private, which makes it running state: a copy starts at 0, whereas Damage
        /// is carried over.
        /// </summary>
        public int Ticks { get; private set; }

        public void Tick() => Ticks++;
    }

    sealed class Rack : List<Effect>;

    [Fact]
    public void A_record_is_copied_deep_with_its_kinds_and_without_its_running_state()
    {
        var burn = new Burn { Damage = 4, Rack = [new Burn()], Heat = new([1, 2]), Endings = [() => { }] };
        // A cycle, which would never end if the copier did not remember what it has already
        // copied.
        burn.Next = burn;
        // Reachable by two ways, and must still be a single object in the copy.
        burn.ByName["first"] = burn.Rack[0];
        burn.Tick();

        var copy = Assert.IsType<Burn>(Copier.Copy<Effect>(burn));

        Assert.Equal((4, 0, 2), (copy.Damage, copy.Ticks, copy.Heat.Peek()));
        Assert.Same(copy, copy.Next);
        Assert.Same(burn.Tuning, copy.Tuning);
        Assert.NotSame(burn.Rack[0], Assert.IsType<Burn>(Assert.Single(copy.Rack)));
        Assert.Same(copy.Rack[0], copy.ByName["FIRST"]);
        Assert.Empty(copy.Endings);
    }

    [Fact]
    public void A_copy_keeps_the_flags_of_its_source_and_leaves_out_what_is_dying()
    {
        var source = Objects.New("Source").OnLayer(13).With(new Turret { Enabled = false }).Inactive();
        // No step runs before the template is taken, so the child is left out for being marked as
        // dying.
        Objects.Destroy(Objects.New("Dying", source));

        var copy = Objects.Create(Template.Of(source));

        Assert.Equal((false, false, 13), (copy.Active, copy.Require<Turret>().Enabled, copy.Layer));
        Assert.Empty(copy.Children);
    }

    [Fact]
    public void A_copy_points_into_itself_and_has_its_own_handlers()
    {
        var target = Objects.New("Target");
        // The muzzle is inside the turret and the target outside, so a copy must point to its own
        // muzzle but to the same target.
        var original = Objects.Create<Turret>(new Template(() => Objects.New("Turret")
            .Holding(Objects.New("Muzzle").At(0, 1, 2).As(out Transform muzzle))
            .With(new Turret { Muzzles = [muzzle], Target = target })
            .Wire(root => root.Require<Turret>().Fired.AddFixed(root.Require<Turret>().Count))));
        original.Fired.Raise();
        original.Fired.Raise();

        // Copied after two shots: a handler still bound to the original would give 3 and 0 instead
        // of 2 and 1.
        var copy = Objects.Copy(original.Object).Require<Turret>();
        copy.Fired.Raise();

        Assert.Equal((2, 1), (original.Shots, copy.Shots));
        Assert.Equal((2, 1), (original.Flashes, copy.Flashes));
        Assert.Same(copy.Object.Children[0].Transform, Assert.Single(copy.Muzzles));
        Assert.Equal(new Vector3(0, 1, 2), copy.Muzzles[0].Position);
        Assert.Same(target, copy.Target);
    }
}
