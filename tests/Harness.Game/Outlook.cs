using ActionKit;
using Content;
using Game;

namespace Harness;

/// <summary>What a player takes in at a glance: bodies, things in flight, red ground and things to pick up.</summary>
sealed class Outlook
{
    /// <summary>Nothing farther off matters within the next second.</summary>
    const float Reach = 14;

    /// <summary>A body faster than this is rolling or dashing, and is dodged like a shot.</summary>
    const float RushSpeed = 5;
    /// <summary>Whatever is higher or deeper is not on the field.</summary>
    const float FieldHeight = 20;
    /// <summary>A pickup that is more than a crystal tempts as a crystal does from this share of its distance.</summary>
    const float TreasureLure = 0.35f;

    public List<(Vector3 Place, float Speed, bool IsBoss)> Bodies { get; } = [];
    public List<(Vector3 Place, Vector3 Velocity)> Shots { get; } = [];
    public List<RedGround> Marks { get; } = [];
    public List<(Vector3 Place, float Lure)> Pickups { get; } = [];

    /// <summary>Whom to keep within the gun's reach: the nearest boss, or else the enemy that is nearest to what is guarded.</summary>
    public Vector3? Quarry { get; private set; }

    /// <summary>The cargo, where there is one.</summary>
    public Vector3? Ward { get; private set; }

    public void Look(Character robot, Skill skill)
    {
        var from = robot.Transform.Position;
        Bodies.Clear();
        Shots.Clear();
        Marks.Clear();
        Pickups.Clear();
        Ward = Objects.First<CargoObject>()?.Transform.Position.Flat;
        LookAtCharacters(from, skill);
        if (CurrentRun.Record.MadnessMode) LookAtMadness(from, skill);
        foreach (var harm in Objects.All<TouchDamage>())
        {
            if (harm.Object.Layer != GameLayers.EnemyShot || harm.InParents<Projectile>() is not { } shot) continue;
            if (Sees(harm, from, skill) && skill.Notices()) Shots.Add((harm.Transform.Position.Flat, shot.Velocity.Flat));
        }
        // What is on its way is dodged itself.
        foreach (var mark in Objects.All<GroundMark>())
            if (mark.Visible && mark.Warns && mark.Get<MarkedWay>() is null && skill.Notices()) Marks.Add(new(mark));
        foreach (var item in Objects.All<PickableItem>())
            if (IsWanted(item, robot) && Sees(item, from, skill))
                Pickups.Add((item.Transform.Position.Flat, item is ExperiencePickable ? 1 : TreasureLure));
    }

    static bool IsWanted(PickableItem item, Character robot) =>
        item is not KamikazePickable && (item as IConditionalPickable)?.SatisfyPickupCondition(robot.Object) != false;

    static bool Sees(Component thing, Vector3 from, Skill skill) => (thing.Transform.Position - from).Flat.Length() < Reach
        && (!skill.IsHuman || Camera.Main!.WorldToViewport(thing.Transform.Position) is { X: >= 0 and <= 1, Y: >= 0 and <= 1 });

    /// <summary>What hurts by touch without being an enemy: bombs, and every part of a hazard that walks.</summary>
    void LookAtMadness(Vector3 from, Skill skill)
    {
        var walkers = MadnessBattle.Hazards.Where(hazard => hazard.Get<CharacterMotor>() is not null);
        var traps = Objects.All<KamikazePickable>().Concat<Component>(walkers.SelectMany(hazard => EnemyDuel.MeshesOf(hazard.Object)));
        foreach (var trap in traps.Where(trap => Sees(trap, from, skill))) Bodies.Add((trap.Transform.Position.Flat, 0, false));
    }

    void LookAtCharacters(Vector3 from, Skill skill)
    {
        Quarry = null;
        (bool IsCommon, float Distance) nearest = (true, float.MaxValue);
        foreach (var body in Objects.All<Character>())
        {
            if (body.Health is not { IsDead: false } || MathF.Abs(body.Transform.Position.Y) > FieldHeight) continue;
            var place = body.Transform.Position.Flat;
            if (body.Get<DropLoot>() is not null || body.Get<EnemyTypeMarker>()?.Type == ConcreteEnemyType.LootChest)
            {
                if (Sees(body, from, skill)) Pickups.Add((place, TreasureLure));
                continue;
            }
            if (body.Object.Layer != GameLayers.Enemy || body.Get<MultiBoss>() is not null) continue;

            bool isBoss = body.Get<BossType>() is not null || body.Get<MultiBossEnemyElement>() is not null;
            var rank = (!isBoss, (place - (Ward ?? from)).Flat.Length());
            if (rank.CompareTo(nearest) < 0) (nearest, Quarry) = (rank, place);

            // An arrow points at a boss.
            if (!isBoss && !Sees(body, from, skill)) continue;
            var velocity = body.Controller?.Velocity ?? default;
            bool isDodged = velocity.Length() > RushSpeed && skill.Notices();
            if (isDodged) Shots.Add((place, velocity));
            if (!isDodged || isBoss) Bodies.Add((place, MathF.Min(velocity.Length(), RushSpeed), isBoss));
        }
    }
}

/// <summary>A warning as it lay when it was seen.</summary>
public readonly struct RedGround
{
    readonly Matrix4x4 toMark;
    readonly MarkShape shape;
    readonly float leastAhead;

    public RedGround(GroundMark mark)
    {
        Matrix4x4.Invert(mark.Placement, out toMark);
        shape = mark.Shape;
        leastAhead = MathF.Cos(mark.Angle / 2 * Maths.ToRadians);
    }

    public bool Covers(Vector3 place)
    {
        var point = Vector3.Transform(place, toMark).Flat;
        if (shape == MarkShape.Strip) return MathF.Abs(point.X) < 1 && MathF.Abs(point.Z) < 1;
        return point.Length() < 1 && (shape == MarkShape.Circle || point.Normalized.Z > leastAhead);
    }
}
