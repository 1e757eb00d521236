using Game;

namespace Harness;

/// <summary>Guards a base at the real input: fights and gathers crystals as any <see cref="Pilot"/> does, and brings them home.</summary>
public sealed class BasePilot(Hands hands)
{
    readonly Pilot pilot = new(hands);

    public Skill Skill { get => pilot.Skill; set => pilot.Skill = value; }

    /// <summary>When each building reached each level, in seconds.</summary>
    public List<(string Building, int Level, float Time)> Growth { get; } = [];

    static bool IsAtTop => BaseTest.Buildings.All(building => building.CurrentLevel >= Top);
    static int Top => BaseTest.Base.MaxLevel;

    /// <summary>Until every building has its last level, or it has happened.</summary>
    public void RaiseToTop(Func<bool> gaveUp)
    {
        while (!IsAtTop && !gaveUp())
        {
            var next = BaseTest.Buildings.Where(building => building.CurrentLevel < building.MaxLevel).MinBy(Missing)!;
            pilot.PlayUntil(() => gaveUp() || CrystalManager.Instance!.StoredPoints >= Missing(next));
            if (!gaveUp()) Pay(next, gaveUp);
        }
    }

    /// <summary>Walks to the building's plate and stands there until it has risen. A plate that it stands on must first be left.</summary>
    public void Pay(Game.Building building, Func<bool> gaveUp)
    {
        const float Away = 2.5f;
        var (level, plate) = (building.CurrentLevel, building.Require<SphereCollider>());
        var goal = building.Transform.Position + plate.Centre;
        if (IsNear(goal, Away)) Walk(goal - Vector3.Forward * (2 * Away), until: () => gaveUp() || !IsNear(goal, Away));
        // It may have lost a few on other plates on its way.
        Walk(goal, until: () => building.CurrentLevel > level || gaveUp() || CrystalManager.Instance!.StoredPoints < Missing(building));
        if (building.CurrentLevel > level) Growth.Add((building.Object.Name, building.CurrentLevel, Clock.Now));
    }

    void Walk(Vector3 goal, Func<bool> until)
    {
        const float Arrived = 0.45f;
        var way = OpenGround.FindWay(BaseTest.Robot.Transform.Position, place => Vector3.Distance(place, goal) < 1, OpenGround.IsClear);
        way.Add(goal);
        EngineTest.PlayUntil(() =>
        {
            if (until()) return true;
            hands.State.LeftStick = IsNear(goal, Arrived) ? default : OpenGround.Follow(way, BaseTest.Robot.Transform.Position);
            return false;
        }, mostSeconds: 60);
        hands.State.LeftStick = default;
    }

    static bool IsNear(Vector3 place, float distance) => Vector3.Distance(BaseTest.Robot.Transform.Position.Flat, place) < distance;

    static int Missing(Game.Building building) => building.PointsForUpgrade - building.Points;
}
