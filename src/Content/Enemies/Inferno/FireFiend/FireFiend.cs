/*
 * Builds the fire fiend, an enemy that attacks by blowing itself up. Its brain seeks the robot,
 * queues in "Chase", swells while a mark fills, deals the blow in "Burst" and kills itself in
 * "Spent". Swelling and Bursting make the actions for two of these states and share one blast
 * zone, which carries both the mark and the flash. How many may swell at once is decided by the
 * static count in Fuse, through LightFuseDecision.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.IconArt;
using static Content.Theme;
using static Engine.Tone;

namespace Content;

/// <summary>Runs up to the robot, swells and bursts. A freeze or a stun puts it out; one that bursts drops nothing.</summary>
static class FireFiend
{
    public static readonly EnemyKind Kind =
        new(ConcreteEnemyType.FireFiend, "fire-fiend", "inferno", Build, FireFiendModel.Palettes, Portrait)
        {
            IsFodder = true,
            Extras = AddEffects,
        };

    const float BlastRadius = 1.8f, FlashSeconds = 0.08f;

    /// <summary>It lights up a little out of reach and totters on: that catches whoever runs at it, and nobody who turns.</summary>
    const float LightsAt = 2.2f, TotteringPace = 0.35f;

    /// <summary>The place of the state "Chase" in its brain.</summary>
    const int ChaseState = 1;

    static readonly Mesh Flash = Rig.Mesh(m => m.Ball(Paint.Glowing(Hellfire.Yellow), Vector3.Zero, Vector3.One, segments: 8));

    public static SceneObject Build()
    {
        var colour = Colour.Hex(FireFiendModel.Palettes[0].Main);
        var fiend = EnemyBody.Build(FireFiendModel.Build(), colour, height: 1.6f, radius: 0.55f);
        var blast = fiend.Zone("Blast", BlastRadius, push: 10);
        // Being near is not enough: the decision also wants a free fuse and a fiend that can act.
        // One that stands within 2.2 may therefore go on queueing in "Chase".
        var near = new LightFuseDecision { Distance = LightsAt };
        // From "Swell" on the transitions look at time and no longer at distance, so running away
        // does not stop the burst. "Burst" lasts 0.08 seconds, which leaves the flash on show
        // before "Spent" kills the fiend.
        return fiend
            .WithBrain(
                EnemyBrains.Seeking(),
                new BrainState("Chase", new QueueForFuseAction()).Unless(new TargetAliveDecision(), "Seek").When(near, "Swell"),
                new BrainState("Swell", Swelling(fiend, blast)).When(new TimeInStateDecision(FireFiendModel.FuseSeconds), "Burst"),
                new BrainState("Burst", Bursting(fiend, blast)).When(new TimeInStateDecision(FlashSeconds), "Spent"),
                new BrainState("Spent", new InvokeAction(BurnOut)))
            .With(PutOutWhen(fiend, CharacterCondition.Frozen))
            .With(PutOutWhen(fiend, CharacterCondition.Stunned))
            .WithDeathSound("flame-out", pitch: 1.4f)
            .AsEnemy(ConcreteEnemyType.FireFiend, Drops.Fodder);
    }

    static BrainAction[] Swelling(SceneObject fiend, TouchDamage blast)
    {
        var glow = Objects.New("Glow").Inactive().At(0, 1.6f)
            .With(new Light { Colour = Colour.Hex(Hellfire.Orange), Intensity = 0.9f, Range = 3 })
            .With(new LightFlicker());
        fiend.Holding(glow);
        // FuseSeconds times the mark, the state "Swell" and the clip of that name alike, so the
        // mark is full when the blow falls. Change the constant, not one of its uses.
        var warning = new TelegraphAction
        {
            Mark = blast.Object.Add(Hellfire.Mark(BlastRadius, visible: false)),
            Seconds = FireFiendModel.FuseSeconds,
            Feedback = fiend.Playing(Sound("fiend-fizz")),
        };
        // It stops at 1.2, well within the blast's 1.8, so it can hit without pushing into the
        // robot.
        var totter = new MoveToTargetAction { Pace = TotteringPace, StopDistance = 1.2f };
        return [new Fuse(), new HoldPoseAction { Flag = "Lit" }, warning, totter, new ActivateAction { Target = glow }];
    }

    static BrainAction[] Bursting(SceneObject fiend, TouchDamage blast)
    {
        var flash = Rig.Part("Flash", Flash).Inactive().At(0, 1);
        // Ties the flash's scale to the radius of the blast's collider, so that it follows
        // BlastRadius. ScaleTarget is called here once, before the flash is first shown.
        blast.Object.Holding(flash)
            .Add(new ColliderRadiusToScale { Collider = blast.Require<SphereCollider>(), Target = flash.Transform, Ratio = 0.8f })
            .ScaleTarget();
        var bang = fiend.Playing(Sound("fiend-burst"), Hellfire.Blast(BlastRadius), new CameraShakeFeedback(0.1f));
        return [Warnings.Blow(blast, bang), new ActivateAction { Target = flash }];
    }

    /// <summary>
    /// Sends the brain back to "Chase" by index, which is right as long as Seeking puts a single
    /// state before it.
    /// </summary>
    static BrainResetOnConditionState PutOutWhen(SceneObject fiend, CharacterCondition condition) =>
        new() { Character = fiend.Require<Character>(), TriggerState = condition, StartStateIndex = ChaseState };

    static void BurnOut(Brain brain)
    {
        var health = brain.Require<Health>();
        // Set before Kill, so that whatever the death sets off already finds that the player did
        // not cause it.
        health.Killer = Killer.NonPlayer;
        health.Kill();
    }

    static void AddEffects(Catalogue catalogue)
    {
        // LobbedFire needs this burst and the sound "fire-splash" below, so the fat devil's pitch
        // relies on what is registered here.
        Hellfire.Register(catalogue);
        catalogue.AddIcon("portraits/fire-fiend-2@inferno-2", art => Portrait(art, FireFiendModel.Forged[1]));
        // The whine climbs from 440 to 1320 in 0.75 seconds, to peak shortly before the fuse of
        // 0.85 runs out.
        catalogue.AddCrowd("fiend-fizz", -28,
            Noise(0.05f, 0.8f).BandPass(2600), Noise(0.1f, 0.7f).Swell(0.7f).BandPass(1800, 5200, 3),
            Triangle(440, 0.06f, 0.3f).Swell(0.7f).To(1320, 0.75f).Vibrato(24, 0.05f));
        catalogue.AddCrowd("fiend-burst", -23,
            Noise(0.04f).BandPass(1900), Sine(210, 0.2f).To(62, 0.1f).Drive(3), Noise(0.3f, 0.8f).LowPass(2200, 240));
        catalogue.AddCrowd("fire-splash", -25,
            Sine(260, 0.12f).To(80, 0.1f), Noise(0.12f, 0.9f).LowPass(1200, 300), Noise(0.4f, 0.4f).Swell(0.06f).BandPass(4200));
    }

    static IconArt Portrait(IconArt art, EnemyPalette palette)
    {
        Swatch wood = EnemyPalette.SwatchOf(palette.Trim), flame = EnemyPalette.SwatchOf(palette.Glow);
        return art
            .Rod("M22 34l-8-3M26 34l8-3M23 39l-5 4M25 39l5 4", 2.6f, wood).Part(Block(21, 27, 6, 13), wood, 0.5f)
            .Part("M26 2q0 5 6 9 7 8 1 15H15q-6-7-1-14 1 3 3 3 0-8 9-13z", flame)
            .Part(Circle(24, 22.5f, 8.4f), EnemyPalette.SwatchOf(palette.Main))
            .Line("M19.6 20l2.2 1.2M28.4 20l-2.2 1.2", 2.6f, Ink).Line("M21.5 26.2h5", 2, Ink);
    }
}
