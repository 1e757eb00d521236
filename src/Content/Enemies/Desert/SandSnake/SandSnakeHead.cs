using System.Collections;
using ActionKit;
using Game;
using static Content.Feedbacks;

namespace Content;

/// <summary>One head of the sand snake. It has no brain: it does what the attacks of the whole tell it.</summary>
sealed class SandSnakeHead : Script
{
    /// <summary>The numbers of its attacks.</summary>
    public const int Burrow = 0, Spit = 1, Bite = 2;

    public const float Radius = 1.3f, Height = 4.5f;

    /// <summary>Seconds for which each attack is marked.</summary>
    public const float SpitWarning = 0.85f, BiteWarning = 1;

    /// <summary>Seconds for which the lane stays marked while the spit flies down it.</summary>
    const float SpitSeconds = 0.35f;

    /// <summary>Seconds of the robot's walk by which a leading head aims ahead: the warning and the usual flight.</summary>
    const float Lead = SpitWarning + 0.25f;

    public SceneObject Lane = null!, Circle = null!;
    public FeedbackPlayer Stirring = null!, Surfacing = null!, Hissing = null!, Flaring = null!;

    bool leads;

    /// <summary>It spits at the robot from one side while the other head bites from below.</summary>
    bool flanks;

    ControllableMultiBossEnemyElement Element => Require<ControllableMultiBossEnemyElement>();
    WeaponHandler Mouth => Require<WeaponHandler>();
    Vector3 Robot => LevelManager.Player?.Transform.Position ?? Transform.Position;

    /// <summary>While the other head bites, this one waits out of play.</summary>
    bool IsAway => Transform.Position.Y > SandSnakeBossElementsPlacer.HidePosition.Y / 2;

    public static SceneObject Build()
    {
        var head = BossBody.Element(SandSnakeModel.Build(), SandSnake.End.Colour, Height, Radius, SandSnake.Roar)
            .With(new WeaponHandler());
        head.Require<CharacterMotor>().Weight = 100;

        var lane = Warnings.Lane(SandSnakeArms.LaneWidth);
        lane.UpdateDashValues(SandSnakeArms.LaneLength, SpitWarning);
        var circle = Objects.New("Circle").Inactive().WithFillingCircle(SandSnakeArms.BiteRadius, BiteWarning);
        head.Require<Character>().Model!.Holding(lane.Object.At(0, 0, Radius), circle);

        var mouth = head.Require<WeaponHandler>();
        return head
            .Tuned(new WeaponHandleMultibossProjectileApplier { Name = "Spit", HandleWeapon = mouth })
            .Tuned(new WeaponHandleMultibossMeleeApplier { Name = "Fangs", Target = mouth })
            .With(new ControllableMultiBossEnemyElement
            {
                HealthColliders = [head.Require<CapsuleCollider>()], Attacks = [new(), new(), new()],
            })
            .With(new SandSnakeHead
            {
                Lane = lane.Object,
                Circle = circle,
                Stirring = head.Playing(Sound("snake-burrow"), Burst(BattleEffects.Puff, Warnings.Dust, scale: 1.2f)),
                Surfacing = head.Playing(Warnings.Quake(2)),
                Hissing = head.Playing(Sound("snake-rattle")),
                Flaring = head.Playing(SandSnake.End.Change(Height, SandSnake.Roar)),
            })
            .WithDeathSound(SandSnake.Roar, pitch: 1.4f);
    }

    /// <summary>Takes the next bite's place beside the robot, on the side where the arena has room.</summary>
    public void Flank(float distance)
    {
        flanks = true;
        var inwards = ((Terrain.Instance?.Area?.Centre ?? default) - Robot).Flat;
        var way = inwards == Vector3.Zero ? Vector3.Right : inwards.Normalized;
        Transform.Position = Terrain.NearestOpen((Robot + way * distance) with { Y = 0 }, Radius);
    }

    protected override void OnCreated()
    {
        var attacks = Element.Attacks;
        attacks[Burrow].StartEvent.Add(() => SetSolid(false));
        attacks[Burrow].PerformEvent.Add(Stir);
        attacks[Burrow].EndEvent.Add(Surface);
        attacks[Spit].StartEvent.Add(TakeSides);
        attacks[Spit].PerformEvent.Add(() => Run(SpitOnce()));
        attacks[Bite].StartEvent.Add(MarkBite);
        attacks[Bite].PerformEvent.Add(Snap);
        attacks[Bite].EndEvent.Add(EndBite);
        InChildren<Animator>(inactiveToo: true)!.On("Diving", RaiseDust);
        Require<Health>().Died.Add(_ => HideMarks());
    }

    protected override void OnActivated()
    {
        flanks = false;
        HideMarks();
        SetSolid(true);
    }

    void HideMarks() => Lane.Active = Circle.Active = false;

    /// <summary>Under the sand it neither pricks nor stands in the way, and no arrow points to it.</summary>
    void SetSolid(bool solid)
    {
        Require<CharacterMotor>().KeepsApart = solid;
        Moves.BiteOf(Object).Enabled = solid;
        Get<PointedObject>()?.Enabled = solid;
    }

    void Stir()
    {
        Face(Robot);
        RaiseDust();
    }

    void RaiseDust()
    {
        if (!IsAway) Stirring.Play();
    }

    void Surface()
    {
        bool isUp = Require<CharacterMotor>().KeepsApart;
        Element.SetInvulnerable(IsAway);
        Element.SetHealthBarVisible(!IsAway);
        SetSolid(!IsAway);
        if (!IsAway && !isUp) Surfacing.Play();
    }

    // One head spits at the robot and the other to where it is going, and they swap with each volley.
    void TakeSides()
    {
        var way = Transform.Position - Robot;
        leads = way.X + way.Z > 0;
        Mouth.ChangeWeapon(SandSnakeArms.Gland);
    }

    IEnumerator SpitOnce()
    {
        Face(leads ? RobotCourse.PlaceIn(Lead) : Robot);
        leads = !leads;
        Lane.Active = true;
        Element.SetAnimatorTrigger("Rear");
        Hissing.Play();
        yield return Wait.Seconds(SpitWarning);
        if (Element.Health.IsDead) yield break;

        Mouth.InputStart();
        yield return Wait.Seconds(SpitSeconds);
        Mouth.InputStop();
        Lane.Active = false;
    }

    IEnumerator SpitFromAside()
    {
        Mouth.ChangeWeapon(SandSnakeArms.Gland);
        Element.SetAnimatorTrigger("Rise");
        Surface();
        yield return Wait.Seconds(SandSnakeMoves.RiseSeconds);
        leads = true;
        yield return SpitOnce();
    }

    void MarkBite()
    {
        if (flanks)
        {
            Run(SpitFromAside());
            return;
        }
        Mouth.ChangeWeapon(SandSnakeArms.Fangs);
        Circle.Active = !IsAway;
    }

    void Snap()
    {
        if (flanks) return;
        Circle.Active = false;
        Element.SetAnimatorTrigger("Bite");
        if (!IsAway) Mouth.InputStart();
    }

    void EndBite()
    {
        if (!flanks) Mouth.InputStop();
        flanks = false;
    }

    void Face(Vector3 point) => Require<OrientationAbility>().Face(point - Transform.Position);
}
