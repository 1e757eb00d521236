/*
 * Assembles one furnace with its weapons, slam zone, effects and walking brain, and runs it
 * through a life. FurnaceCrew calls Arrive, Resize, Release, LoseDoor and TakeOff, while the boss
 * element's start, perform and end events lead to Announce, Perform and End. The set underWay and
 * the flag isHeld are shared by both paths: the brain walks while nothing is under way and the
 * body is not held. Arrive must come before Resize, as it chooses the proportions that Resize
 * applies.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;

namespace Content;

/// <summary>The numbers of the fire golem's attacks.</summary>
enum FurnaceAttack { Rings, Coals, Bolts, Slam }

/// <summary>
/// One body of the fire golem. It walks by itself, and joins in those of the golem's attacks for which it has the weapon.
/// </summary>
sealed class Furnace : Script, ILifeListener
{
    public const float Radius = 1.6f, Height = 4.2f;
    public const string Roar = "furnace-roar";

    /// <summary>
    /// Shared by the damage zone, the mark on the ground and the landing effects, so what the
    /// player sees matches what hurts.
    /// </summary>
    const float SlamRadius = 3.2f;

    /// <summary>
    /// The attacks that need a weapon; the slam needs none. Their names are also node names in the
    /// model, and Arrive takes the first match in this order.
    /// </summary>
    public static readonly FurnaceAttack[] Shooting = [FurnaceAttack.Rings, FurnaceAttack.Coals, FurnaceAttack.Bolts];

    /// <summary>The hand that its tier arms, and the one that throws coals for a furnace that came alone.</summary>
    public WeaponHandler Hand = null!, SpareHand = null!;

    public TouchDamage Slam = null!;
    public GroundMark SlamMark = null!;
    public FeedbackPlayer Stoking = null!, Unhinging = null!, Bursting = null!, Launching = null!, Landing = null!;

    static readonly int RocketFlag = StableHash.Of("Rocket");

    /// <summary>
    /// Attacks that were announced with a weapon and have not ended. Perform fires for these alone,
    /// and the brain stands still until the set is empty.
    /// </summary>
    readonly HashSet<FurnaceAttack> underWay = [];
    bool cameAlone, isHeld;
    /// <summary>
    /// Proportions of the body, zero until Arrive sets them; a Resize before that would shrink the
    /// model to nothing.
    /// </summary>
    Vector3 build;

    /// <summary>
    /// Looked up on first use, because Build adds the element after this script.
    /// </summary>
    ControllableMultiBossEnemyElement Element => field ??= Require<ControllableMultiBossEnemyElement>();

    public static SceneObject Build()
    {
        var body = BossBody.Element(FireGolemModel.Build(), FireGolem.End.Colour, Height, Radius, Roar);
        var slam = body.Zone("Slam", SlamRadius, push: 22);
        var furnace = new Furnace
        {
            Hand = body.Add(new WeaponHandler()),
            SpareHand = body.Add(new WeaponHandler { InitialTemplate = FurnaceWeapons.CoalThrower }),
            Slam = slam,
            SlamMark = slam.Object.Add(Hellfire.Mark(SlamRadius, visible: false)),
            Stoking = body.Playing(Sound("furnace-stoke")),
            // Fire over the chimney and a ring on the ground leave the sight of the flying door free.
            Unhinging = body.Playing(
                Sound(Roar, pitch: 1.2f), Sound("stone-crumble"), new CameraShakeFeedback(0.7f),
                Burst(BattleEffects.Shockwave, Colour.Hex(FireGolem.End.Heart), 0.7f, height: 0.3f),
                Burst(BattleEffects.Pop, FireGolem.End.Colour, scale: 1.2f, height: 1), Hellfire.Blast(1.2f, height: Height + 2)),
            Bursting = body.Playing([.. FireGolem.End.Breakup(Height, Roar), Hellfire.Blast(2.4f, height: 2)]),
            Launching = body.Playing(Sound("furnace-stoke", pitch: 1.5f), Sound("rush", pitch: 0.6f), Hellfire.Blast(2)),
            Landing = body.Playing([.. Warnings.Quake(SlamRadius), Hellfire.Blast(SlamRadius)]),
        };
        // One decision serves three states: the brain waits until the furnace is free, looks for
        // the robot, circles it, and falls back to standing and facing it as soon as an attack or
        // a hold begins.
        var free = new FreeToWalkDecision();
        var sight = EnemyBrains.SeesRobot();
        var circle = new KeepDistanceAction { MinDistance = 5, MaxDistance = 7.5f, Circles = true };
        // The element gets one Attacks entry for each value of FurnaceAttack, since OnCreated
        // finds them by the enum's number.
        return body.With(furnace)
            .With(new ControllableMultiBossEnemyElement
            {
                HealthColliders = [body.Require<CapsuleCollider>()],
                Attacks = [.. Enum.GetValues<FurnaceAttack>().Select(_ => new Attacks())],
            })
            .With(new BossElementComponents { Renderer = body.Find("Hull")!.Require<MeshView>(), HandleWeapon = furnace.Hand })
            .Tuned(new WeaponHandleMultibossProjectileApplier { Name = "Fire", HandleWeapon = furnace.Hand })
            .Tuned(new WeaponHandleProjectileApplier { Name = "Coals", HandleWeapon = furnace.SpareHand })
            .Tuned(new DamageOnTouchApplier { Name = "Slam", Target = slam })
            .Holding(Objects.New("Whistle").With(new FeedbackPlayer(Sound("furnace-whistle"), Hellfire.Blast(1.4f, height: 5.5f))))
            .WithBrain(
                new BrainState("Wait").When(free, "Look"),
                new BrainState("Look").When(sight, "Walk"),
                new BrainState("Walk", circle, new KeepApartAction(), new FaceTargetAction()).Unless(free, "Stand"),
                new BrainState("Stand", new FaceTargetAction()).When(free, "Look"));
    }

    public bool Has(FurnaceAttack attack) => WeaponFor(attack) is not null;

    /// <summary>Begins a life, after the tier has armed it.</summary>
    public void Arrive(bool isAlone)
    {
        // Has depends on this through WeaponFor, so it must be set before the weapons are looked
        // up below.
        cameAlone = isAlone;
        // Its enamel is new.
        Object.Find("Hull")!.StandingOut(BossBody.Rim);
        // An attack left over from an earlier life would keep the brain from walking.
        underWay.Clear();
        Hold();
        Require<Character>().SetAnimatorFlag(BossBody.AngryFlag, false);
        Require<Character>().SetAnimatorFlag(RocketFlag, false);
        Object.Find("Crown")!.Active = !isAlone;
        Object.Find("Jet")!.Active = false;
        foreach (var attack in Shooting) Object.Find($"{attack}")!.Active = Has(attack);

        // One of three has just its own weapon, so the search below finds that attack; without any
        // match it yields Rings, the enum's zero value. For a lone furnace the result does not
        // matter: the burden is hidden and the build is reset.
        var burden = Object.Find("Burden")!;
        burden.Active = !isAlone;
        (build, burden.Require<MeshView>().Mesh) = FireGolemModel.Trio[Array.Find(Shooting, Has)];
        if (isAlone) build = Vector3.One;
    }

    /// <summary>Resizes the model alone.</summary>
    public void Resize(float size) => Object.Find("Size")!.Transform.LocalScale = size * build;

    public void Release() => SetHeld(false);

    public void LoseDoor()
    {
        Hold();
        Require<Character>().SetAnimatorFlag(BossBody.AngryFlag, true);
        Unhinging.Play();
    }

    /// <summary>
    /// The jet burns until Announce puts it out at the start of the slam.
    /// </summary>
    public void TakeOff()
    {
        Hold();
        Object.Find("Jet")!.Active = true;
        Launching.Play();
    }

    /// <summary>Its fire goes out with it, also what lies on the ground or is in the air.</summary>
    public void OnDeath()
    {
        const float AtOnce = 0.01f;
        // Withdraws warnings and switches the slam off, whether or not the attack had begun;
        // removing an absent entry from the set does nothing.
        foreach (var attack in Enum.GetValues<FurnaceAttack>()) End(attack);
        foreach (var weapon in Shooting.Select(WeaponFor).OfType<ProjectileWeapon>())
            foreach (var shot in weapon.GetProjectiles().Where(shot => shot.Object.Active))
                shot.Require<PooledObject>().Lifetime = AtOnce;

        // The last one stays, and its boss's death is shown on it.
        if (Element.Health.RemovalDelay == 0) Bursting.Play();
        else if (!cameAlone)
        {
            // Starts DieInTheSky in the model's graph, with the jet under it.
            Object.Find("Jet")!.Active = true;
            Require<Character>().SetAnimatorFlag(RocketFlag, true);
        }
    }

    public void OnRevive() { }

    protected override void OnCreated()
    {
        Object.InChildren<Animator>(inactiveToo: true)!.On("Whistle", Object.Find("Whistle")!.Require<FeedbackPlayer>().Play);
        foreach (var attack in Enum.GetValues<FurnaceAttack>())
        {
            // The loop variable is new in each round, so the handlers keep their own attack.
            var moments = Element.Attacks[(int)attack];
            moments.StartEvent.Add(() => Announce(attack));
            moments.PerformEvent.Add(() => Perform(attack));
            moments.EndEvent.Add(() => End(attack));
        }
    }

    protected override void OnFrame(float dt)
    {
        // Fills the mark evenly from 0 to 1 in the 1.3 seconds of the fall, so it is half full
        // after 0.65 and full as the body comes down.
        if (SlamMark.Visible) SlamMark.Material.Fill = Maths.Clamp01(SlamMark.Material.Fill + dt / FireGolemModel.FallSeconds);
    }

    void Hold() => SetHeld(true);

    /// <summary>While it arrives, roars or flies it neither walks nor hurts by touch, and shows its face.</summary>
    void SetHeld(bool held)
    {
        isHeld = held;
        var orientation = Require<OrientationAbility>();
        (orientation.ForcedRotation, orientation.ForcedDirection) = (held, -Vector3.Forward);
        Moves.BiteOf(Object).Enabled = !held;
    }

    ProjectileWeapon? WeaponFor(FurnaceAttack attack)
    {
        // Its own weapon goes first, so a lone furnace armed with coals uses Hand and not
        // SpareHand. The spare one counts for coals alone, and null means that this furnace sits
        // the attack out.
        if (Hand.CurrentWeapon is ProjectileWeapon own && own.Require<FurnaceWeapon>().Attack == attack) return own;
        return cameAlone && attack == FurnaceAttack.Coals ? (ProjectileWeapon?)SpareHand.CurrentWeapon : null;
    }

    void Announce(FurnaceAttack attack)
    {
        if (attack == FurnaceAttack.Slam)
        {
            Object.Find("Jet")!.Active = false;
            SlamMark.Material.Fill = 0;
            SlamMark.Visible = true;
        }

        // Without a weapon or a living target nothing enters underWay, so the later Perform fires
        // nothing. A slam has done its part above.
        if (WeaponFor(attack) is not { } weapon || LevelManager.Player is not { } robot) return;
        underWay.Add(attack);
        (weapon as VolleyWeapon)?.Announce(robot.Transform.Position);
        Element.SetAnimatorTrigger("Stoke");
        Stoking.Play();
    }

    void Perform(FurnaceAttack attack)
    {
        // Fires once for each perform event, so the attack's rhythm sets the number of shots.
        if (underWay.Contains(attack)) WeaponFor(attack)?.FireOnce();
        if (attack != FurnaceAttack.Slam) return;
        // The zone hurts from here until End switches it off.
        Slam.Enabled = true;
        Element.SetAnimatorTrigger("Land");
        Landing.Play();
    }

    void End(FurnaceAttack attack)
    {
        underWay.Remove(attack);
        (WeaponFor(attack) as VolleyWeapon)?.Withdraw();
        if (attack == FurnaceAttack.Slam) SlamMark.Visible = Slam.Enabled = false;
    }

    sealed class FreeToWalkDecision : BrainDecision
    {
        /// <summary>
        /// Both must hold: released by the crew, and no announced attack still running.
        /// </summary>
        public override bool Decide() => Require<Furnace>() is { isHeld: false, underWay.Count: 0 };
    }
}
