/*
 * Compares the building's points with those of the last frame and, when they have risen, sends a
 * pooled crystal from the robot to the inlet with a sound. Flight carries the crystal along an arc
 * and deactivates it on arrival. The pool is created with its building and holds eight.
 */
using ActionKit;
using Game;

namespace Content;

/// <summary>Each payment to the building beside it is seen to fly there from the robot, and heard.</summary>
sealed class CrystalFlow : Script
{
    const float FlightSeconds = 0.38f, HandHeight = 1.2f, Arch = 1.6f;

    static readonly Template Crystal = new(() => CrystalModel.Bare().Scaled(0.7f).With(new PooledObject()).With(new Flight()));

    /// <summary>From the building's feet to where they go in.</summary>
    public required Vector3 Inlet;

    Building building = null!;
    SimplePool crystals = null!;
    int shown;

    protected override void OnCreated()
    {
        building = Require<Building>();
        crystals = Objects.New("Payments", Object).Add(new SimplePool { Builder = Crystal, Size = 8 });
    }

    protected override void OnFrame(float dt)
    {
        // One crystal flies per frame at most, however many points came in.
        int paid = building.Points;
        if (paid > shown && LevelManager.Player is { } robot && crystals.Take() is { } crystal)
        {
            // Both ends must be set before activation, since OnActivated places the crystal at
            // From at once.
            var flight = crystal.Require<Flight>();
            flight.From = robot.Transform.Position + Vector3.Up * HandHeight;
            flight.To = Transform.Position + Inlet;
            crystal.Active = true;
            Audio.Play("sounds/payment", new() { Position = flight.From });
        }
        // Updated even when no crystal flew, so a missed payment is not made up for later, and a
        // fall in points simply becomes the new mark to compare with.
        shown = paid;
    }

    sealed class Flight : Script
    {
        public Vector3 From, To;

        float share;

        protected override void OnActivated() => Place(0);

        protected override void OnFrame(float dt)
        {
            Place(share + dt / FlightSeconds);
            if (share >= 1) Object.Active = false;
        }

        /// <summary>
        /// The factor 4 * at * (1 - at) is 0 at both ends and 1 halfway, so the arc rises exactly
        /// Arch above the straight line.
        /// </summary>
        void Place(float at)
        {
            share = at;
            Transform.Position = Vector3.Lerp(From, To, at) + Vector3.Up * (Arch * 4 * at * (1 - at));
        }
    }
}
