/*
 * Builds the champion: a body with armour and a shovel, and a brain that rises, seeks and then
 * repeats a round of moves. In that round it closes in, whirls its skulls, draws back, swings and
 * rests. WhirlSkullsAction adds the armour when the whirl begins and takes it off when it ends, so
 * the champion is open to harm from the draw-back until the next whirl. The shovel and the mark on
 * the ground share one ArcBlow.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Engine.Tone;

namespace Content;

/// <summary>Advances behind three whirling skulls, which armour it. When they drop it swings once and sits down, bare.</summary>
static class ChampionSkeleton
{
    public static readonly EnemyKind Kind =
        new(ConcreteEnemyType.ChampionSkeleton, "champion-skeleton", "graveyard", Build, SkeletonModel.ChampionPalettes, Portrait)
        {
            Extras = AddSounds,
        };

    /// <summary>Seconds in which its skulls fly out, still harmless, and for which it draws its shovel back.</summary>
    public const float SpinUp = 0.7f, WindUp = 0.9f;

    /// <summary>
    /// The skulls are harmless for the first 0.7 s of the whirl, which leaves about 3.8 s in which
    /// they hurt.
    /// </summary>
    const float WhirlSeconds = 4.5f, WhirlSpeed = 130, SpentSeconds = 3.2f;
    const float SkullRadius = 1;

    /// <summary>
    /// Makes both the weapon and the mark that fills before it, so what is shown is what is hit:
    /// 150 degrees, 4.6 far.
    /// </summary>
    static readonly ArcBlow Sweep = new(Reach: 4.6f, Angle: 150);

    /// <summary>Its numbers come from the table's ability "Shovel".</summary>
    static readonly Template Shovel = new(() =>
    {
        var shovel = Objects.New("GoldenShovel").OnLayer(GameLayers.EnemyShot);
        var swish = shovel.Playing(Sound("shovel-swish", volume: 2, pitch: 0.6f), new CameraShakeFeedback(0.2f));
        return shovel.With(Sweep.Weapon(swish));
    });

    public static SceneObject Build()
    {
        var champion = EnemyBody.Build(SkeletonModel.Champion(), Colour.Hex(Undead.Bone), height: 2.9f, radius: 0.9f, smoke: Undead.Mist)
            .Armed(Shovel).With(new Armor());
        // There is a handler to find only after Armed. The weapon is hung from the model, so that
        // it turns with the figure.
        var hand = champion.Require<WeaponHandler>();
        hand.Attachment = champion.Require<Character>().Model!.Transform;
        // "Fight0" is the first state of the cycle named "Fight" below; the two names must be kept
        // in step.
        var seek = EnemyBrains.Seeking(then: "Fight0");
        // One action used in two moves, the draw-back and the swing, so the mark belongs to both.
        var marked = Sweep.FillingOn(champion, WindUp);
        // The swing does not aim again, so it falls where the mark lay, and its move lasts until
        // the shots are done. The pause and the "Spent" pose then give 0.5 + 3.2 = 3.7 s to strike
        // back, on top of the 0.9 s of the draw-back.
        Move[] round =
        [
            Moves.Approach(9),
            Whirl(champion),
            Moves.For(WindUp, new TelegraphAction(), marked, Moves.Pose("Charge"), champion.Plays(Sound("telegraph"))),
            new(new ShotsDoneDecision(), new ShootAction { Aims = false }, marked),
            Moves.For(0.5f),
            Moves.For(SpentSeconds, new HoldPoseAction { Flag = "Spent" }),
        ];
        // Every move of the round falls back to seeking when the target is no longer alive. The
        // shovel's numbers are put into the handler found above.
        return champion
            .Alert([
                champion.Rising(then: seek.Name, size: 2), seek,
                .. Moves.Cycle("Fight", lull => lull.Unless(new TargetAliveDecision(), seek.Name), round),
            ])
            .Tuned(new WeaponHandleMeleeApplier { Name = "Shovel", Target = hand })
            .DyingAsChampion(SkeletonModel.Crown, Souls()).WithDeathSound("bone-rattle", pitch: 0.55f)
            .AsEnemy(ConcreteEnemyType.ChampionSkeleton, Drops.Champion);
    }

    /// <summary>Its guards are free: a light climbs from where each of them was.</summary>
    static Feedback[] Souls() =>
    [
        .. Enumerable.Range(0, SkeletonModel.GuardNames.Length).SelectMany(guard => Enumerable.Range(0, 6).Select(step => BossBlasts.At(
            step == 0 ? BattleEffects.Uplift : BattleEffects.Impact, Undead.Jewel, 0.5f + 0.15f * step,
            SkeletonModel.Spoke(guard) * 2.2f + Vector3.Up * (1.1f * step)))),
        BossBlasts.At(BattleEffects.Pop, Undead.Bone, 1.6f, Vector3.Up),
    ];

    static Move Whirl(SceneObject champion)
    {
        // This query runs only when the Skulls list below is filled. It must be run just once, for
        // each pass adds another Trail to each skull.
        var skulls = SkeletonModel.GuardNames.Select(name => champion.Find(name)!
            .With(new Trail { Colour = Shots.Flame, Width = 0.7f, Life = 0.3f, Glows = false }));
        var guards = champion.Find("Guards")!;
        // Harm and mark of a skull have the same radius. The marks start unseen and GuardsRoot
        // disabled, because the action switches them on when its state begins.
        var whirl = new WhirlSkullsAction
        {
            Skulls =
            [
                .. skulls.Select(skull =>
                    Warnings.Harm(skull.With(MarkedWay.Circle(SkullRadius, visible: false)), SkullRadius, push: 10)),
            ],
            Trails = guards.Add(new TrailToggle()),
            Guards = guards.Add(new GuardsRoot
            {
                Enabled = false, Duration = WhirlSeconds, Speed = WhirlSpeed,
                StopFeedback = champion.Playing(Sound("bone-rattle", volume: 1.5f, pitch: 0.75f)),
            }),
        };
        // The state lasts 0.1 s longer than the 4.5 s of GuardsRoot, so the skulls can finish
        // their whirl before the action's exit disables it.
        return Moves.For(WhirlSeconds + 0.1f,
            whirl, new MoveToTargetAction { StopDistance = 2.8f }, new HoldPoseAction { Flag = "Whirling" },
            champion.Plays(Sound("skull-whirl")));
    }

    static void AddSounds(Catalogue catalogue) => catalogue.AddVaried("skull-whirl", -23,
        Noise(0.6f).Swell(0.35f).BandPass(300, 1500, q: 4), Triangle(147, 0.7f, 0.5f).Swell(0.3f).To(294, 0.7f).Vibrato(9, 0.05f));

    static IconArt Portrait(IconArt art, EnemyPalette palette) => art
        .Part("M17 30h14l7 14H10z", EnemyPalette.SwatchOf(palette.Trim), 1.5f).Skull(24, 23, 10, burning: true).Crown(16)
        .Skull(8, 34, 5, burning: false).Skull(40, 34, 5, burning: false);
}
