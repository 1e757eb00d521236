/*
 * Assembles the city's boss from a body, two lists of moves and a change between them. Hook, Flop
 * and LeakingSack.Lob each add their parts to the boss once and return moves, which the calm and
 * the angry list then repeat in different orders. The change calls Swell, which alters size and
 * belly colour together; the start of each life calls it again to undo both. The poses named here
 * must match the triggers of CadaverMoves.Graph, and the parts looked up by name must exist in
 * CadaverModel.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.IconArt;
using static Content.Theme;
using static Engine.Tone;

namespace Content;

/// <summary>
/// The boss of the city. It lobs leaking sacks into the robot's way, hooks it through them and flops on its belly.
/// At half health its seams burst: it is half as big again, and hooks and flops while the sacks are still in the air.
/// </summary>
static class Cadaver
{
    public static readonly EnemyKind Kind =
        new(ConcreteEnemyType.Cadaver, "cadaver", "city", Build, Portrait) { IsBoss = true, Extras = AddSounds };

    const string Roar = "cadaver-roar";
    /// <summary>
    /// BurstScale is tied to the Roar clip, whose first key shrinks the body by 0.33: 1.5 × 0.67 is
    /// about 1, so the roar begins at the old size. Change one and the other must follow.
    /// </summary>
    const float Radius = 1.55f, Height = 3.6f, BurstScale = 1.5f;
    const float HookSize = 2, HookReach = 16, HookWarning = 0.95f;
    const float FlopRadius = 3.8f, FlopSeconds = 1.25f;

    /// <summary>Units that a flop leaves between it and the walls, so that it never shuts the robot into a corner.</summary>
    const float WayOut = 1.6f;

    static readonly BossEnd End = new(CadaverModel.Flesh, Heart: 0x8CD83A, BossBlasts.Splat,
        Keepsake: () => Rig.Part("Head", CadaverModel.Head).At(0, 0.7f).Turned(-30, 165, 12).Scaled(1.5f),
        Size: 1.7f, Pieces: BattleEffects.Splash);

    static readonly Template Arm = Hooks.Thrower(HookSize), FlopSpot = Warnings.Spot(FlopRadius);
    /// <summary>
    /// Flushed lifts red above 1 and lowers green and blue, so the belly reddens without a mesh of
    /// its own.
    /// </summary>
    static readonly Material Pale = new(), Flushed = new() { Tint = new(1.12f, 0.8f, 0.82f) };

    public static SceneObject Build()
    {
        var boss = BossBody.Build(CadaverModel.Build(), End, Height, Radius, Roar).Armed(Arm);
        // Each of these is called once, because each adds components to the boss. The lists below
        // spread the same moves again and again; a second call would add a second set of pools and
        // actions.
        Move[] hook = Hook(boss), flop = Flop(boss), sack = [LeakingSack.Lob(boss)];
        Move[] calm =
        [
            Moves.Stalk(0.8f), .. sack, .. sack, Moves.Rest(0.7f), .. hook, Moves.Rest(0.4f),
            Moves.Stalk(0.8f), .. flop, Moves.Rest(1.4f),
        ];
        // One round holds four sacks, two hooks and two flops, against two, one and one when calm,
        // and no stalking. Sacks stand directly before hook or flop, with no rest between.
        Move[] angry =
            [.. sack, .. sack, .. hook, .. flop, Moves.Rest(0.9f), .. sack, .. flop, .. sack, .. hook, Moves.Rest(1.2f)];
        // The lambda takes the boss from the brain that runs it and captures none, so it acts on
        // the object that is fighting.
        BrainAction[] change = [new InvokeAction(brain => Swell(brain.Object, true)),
            boss.Plays(End.Change(Height, Roar))];
        // Swelling comes first: it adds the scaler and the material changer that Swell requires.
        // As the boss is pooled, LifeStarted sets size and colour back, or one that died angry
        // would return swollen.
        return Swelling(boss).Fighting(calm, change, angry)
            .AsBoss(ConcreteEnemyType.Cadaver)
            .Wire(static self => self.Require<PooledObject>().LifeStarted.Add(() => Swell(self, false)));
    }

    static Move[] Hook(SceneObject boss)
    {
        // The same lane action sits in the warning and in the shot, so the lane is marked through
        // both. Its warning lasts as long as the first move, 0.95 seconds.
        var lane = new ActivateAction { Target = boss.AddHook("Hook", HookSize, HookReach, HookWarning) };
        var warning = new TelegraphAction { Feedback = boss.Playing(Sound("hook-swing", pitch: 0.75f)) };
        return
        [
            Moves.For(HookWarning, new LeadTargetAction { Seconds = HookWarning + 0.2f }, warning, lane, Moves.Pose("Swing")),
            new(new ShotsDoneDecision(), new ShootAction { Aims = false }, lane),
            Moves.For(0.8f),
        ];
    }

    static Move[] Flop(SceneObject boss)
    {
        var zone = boss.Zone("Flop", FlopRadius);
        // The flight and the spot on the floor both last FlopSeconds, so the warning runs out as
        // the boss lands. The blow is a move of its own after the leap.
        var leap = boss.Add(new LeapToTargetAction { Duration = FlopSeconds, Height = 5, MaxDistance = 16 });
        boss.Tuned(new DamageOnTouchApplier { Name = "Flop", Target = zone })
            .Holding(Objects.New("FlopSpots").With(new SimplePool { Builder = FlopSpot, Size = 1 }))
            .Wire(static self => self.Require<LeapToTargetAction>().LeapStarted
                .Add(point => Warnings.ShowSpot(self.Find("FlopSpots")!.Require<SimplePool>(), point, FlopSeconds)));
        // It aims 0.8 × 1.25 = 1 second ahead, a little less than the flight. The clearance counts
        // the swollen radius even while calm: 1.55 × 1.5 + 1.6 = 3.925 units.
        var lead = new LeadTargetAction { Seconds = 0.8f * FlopSeconds, Clearance = Radius * BurstScale + WayOut };
        var impact = boss.Playing([.. Warnings.Quake(FlopRadius), Sound("sack-splat", pitch: 0.6f)]);
        return
        [
            Moves.For(0.4f, new FaceTargetAction(), Moves.Pose("Crouch"),
                boss.Plays(Sound(Zombie.Groan, volume: 3, pitch: 0.5f))),
            Moves.Do(lead, leap, Moves.Pose("Leap"), boss.Plays(Sound("rush", pitch: 0.6f))),
            Moves.Do(Warnings.Blow(zone, impact), Moves.Pose("Land")),
        ];
    }

    // Only the part "Bulk" grows: the marks and areas below the model keep their sizes.
    static SceneObject Swelling(SceneObject boss) => boss
        .With(new MultiMaterialChanger { Renderers = [new("Belly", boss.Find("Belly")!.Require<MeshView>())] })
        .With(new CharacterModelScaler
        {
            ModelScalers =
            [
                new TransformScaleModelScaler(boss.Find("Bulk")!.Transform),
                new CharacterControllerScaler(boss.Require<CapsuleCollider>()),
                new CharacterSphereColliderScaler(Moves.BiteOf(boss).Require<SphereCollider>()),
            ],
        });

    static void Swell(SceneObject boss, bool burst)
    {
        // The scaler works on the model, the body's capsule and the biting sphere together, so
        // what is seen and what touches stay in step.
        boss.Require<CharacterModelScaler>().ApplyScale(burst ? BurstScale : 1);
        boss.Require<MultiMaterialChanger>().ChangeMaterials([new("Belly", burst ? Flushed : Pale)]);
    }

    static void AddSounds(Catalogue catalogue)
    {
        // The second saw starts about half as high again as the first, 139 against 92, and both
        // sink while they waver at different rates.
        catalogue.AddVaried(Roar, -17,
            Saw(92, 0.7f).Swell(0.1f, 0.4f).To(54, 1.1f).Vibrato(14, 0.14f).Drive(3).BandPass(640, 260, 2),
            Saw(139, 0.6f, 0.6f).Swell(0.2f, 0.3f).To(88, 1).Vibrato(9, 0.1f).BandPass(1100, 500, 3),
            Noise(0.6f, 0.6f).Swell(0.1f, 0.3f).BandPass(900, 300));
        // Two users share this sound: the sack when it lands, and the flop, which plays it at a
        // pitch of 0.6.
        catalogue.AddVaried("sack-splat", -22.5f,
            Noise(0.22f, 1.2f).BandPass(1300, 280, 2), Sine(190, 0.16f).To(60, 0.1f),
            Sine(320, 0.07f, 0.4f).To(700, 0.06f).After(0.16f));
    }

    static IconArt Portrait(IconArt art) => art
        .Rod("M42 28V10q-1-6-5-5-3 1-2 5", 2.8f, Steel).Part(Circle(41, 30, 4.6f), EnemyPalette.SwatchOf(ZombieHeads.Skin))
        .ZombieHead(9, 17, 11, CadaverModel.Bruise).Part(Circle(22, 29, 16), EnemyPalette.SwatchOf(CadaverModel.Flesh))
        .Patch("M10 29q12 5 24 0-2 11-12 11t-12-11z", Ink)
        .Patch("M13 30l2.5 5 2.5-4zM19.5 31.4l2.5 5 2.5-5zM26 31l2.5 4 2.5-5z", Colour.White)
        .Line("M10 23l8 3M12 26.5l2-5M15.5 28l2-5M29 21l6 4M29.5 24.5l3-4", 1.1f, Ink)
        .ZombieHead(23, 12, 16);
}
