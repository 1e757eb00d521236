/*
 * Checks the order and sturdiness of the pass in which UpdateService calls its registrants. The
 * tests register small Registrant objects whose actions write to the shared calls string, then
 * step the clock and compare the string, so it records both who was called and when.
 */
namespace Game.Tests;

public sealed class UpdateServiceTests : ProfileTest
{
    readonly UpdateService updates;
    string calls = "";

    public UpdateServiceTests() => updates = AddManager(new UpdateService());

    [Fact]
    public void The_newest_is_called_first_and_a_pass_bears_comings_goings_and_faults()
    {
        Registrant a = Named("a"), b = Named("b"), d = Named("d");
        // Newest first, frame 1 calls c, the faulty one and a. By then b is gone, and d, which
        // came during the pass, waits for frame 2, where it leads as the newest: "dca".
        updates.Register(a);
        int idOfB = updates.Register(b);
        updates.Register(new Registrant(() => throw new InvalidOperationException("faulty")));
        updates.Register(new Registrant(() =>
        {
            calls += "c";
            if (Clock.Frame > 1) return;
            updates.Unregister(b, idOfB);
            Assert.Equal(idOfB, updates.Register(d));
            // The number now belongs to d, so this outdated request must not remove it.
            updates.Unregister(b, idOfB);
        }));

        Step(2);

        Assert.Equal("ca" + "dca", calls);
        ExpectError("faulty");
    }

    [Fact]
    public void A_scheduled_deactivation_waits_for_the_end_of_the_pass()
    {
        var target = Objects.New("Target");
        updates.Register(new Registrant(() => calls += target.Active));
        // Registered later, this runs before the line above it. The target still reads True in
        // that frame and False in the next.
        updates.Register(new Registrant(() => UpdateService.ScheduleDeactivation(target)));

        Step(2);

        Assert.Equal("TrueFalse", calls);
        Assert.Equal(Clock.Now, UpdateService.CurrentTime);
    }

    [Fact]
    public void A_script_that_keeps_its_base_from_registering_is_reported()
    {
        Objects.New("Late").With(new Forgetful());
        Step(2);
        ExpectError("Forgetful.OnActivated has to call base.OnActivated");
    }

    [Fact]
    public void A_frame_makes_no_garbage()
    {
        var target = Objects.New("Target");
        AddManager(new Scheduler()).ScheduleMethod(this, () => UpdateService.ScheduleDeactivation(target));
        // Fifty frames go by first, so that one-time allocations are not counted in the measured
        // fifty.
        Step(50);

        Assert.Equal(0, Garbage.Of(() => Step(50)));
    }

    Registrant Named(string name) => new(() => calls += name);

    sealed class Registrant(Action update) : IUpdatable
    {
        public void CustomUpdate(float deltaTime) => update();
    }

    sealed class Forgetful : UpdatedScript
    {
        public override void CustomUpdate(float deltaTime) { }
        protected override void OnActivated() { }
    }
}
