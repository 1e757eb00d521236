/*
 * Assembles a boss fight out of timed moves and a shared stock of devices. Build makes the body,
 * gives it the device handler, and then composes a calm and an angry round from small move lists.
 * The handler is the state these moves share: turrets and mines are spawned through it, and the
 * cost of what still stands decides whether a turret is set or a further ram follows. The handler
 * has to exist before the moves, as their conditions hold a reference to it. On the boss's death
 * the handler clears its devices away.
 */
using ActionKit;
using Game;
using static Content.EnemyPortraits;
using static Content.Feedbacks;
using static Content.IconArt;
using static Engine.Tone;
using static Game.AIDecisionRemainingConsumablesCost.Comparisons;

namespace Content;

/// <summary>
/// The boss of the storm desert: a rat on a tracked crane. It sets turrets down, drives round the robot laying mines, and rams,
/// twice once its budget is spent. At half health it hoists a magnet, and lays mines that pull.
/// </summary>
static class RatEngineer
{
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.RatEngineer, "rat-engineer", "desert-2", Build, Portrait)
    {
        IsBoss = true,
        Extras = AddSounds,
    };

    const float Radius = 1.9f, Height = 3.4f;
    const string Squeal = "rat-squeal";

    /// <summary>With devices that cost more than this on the field, it sets no turret and rams again.</summary>
    const int Budget = 8;

    /// <summary>The first ram of a round goes to where the robot will be in this many seconds.</summary>
    const float RamLead = 1.2f;

    /// <summary>
    /// At 0.6 seconds a mine, a row takes 2.4 seconds of driving.
    /// </summary>
    const int MinesInRow = 4;

    /// <summary>Seconds of driving from one mine to the next.</summary>
    const float MineSeconds = 0.6f;

    static readonly BossEnd End = new(RatEngineerModel.Rust, Heart: 0xFFD23A, BossBlasts.Fireworks,
        Keepsake: () => Rig.Part("Hat", RatEngineerModel.Hat).At(0, 0.1f).Turned(0, 40, 0).Scaled(2.2f), Size: 1.3f);

    public static SceneObject Build()
    {
        var boss = BossBody.Build(RatEngineerModel.Build(), End, Height, Radius, Squeal);
        // This must come before the rounds below, since the conditions inside them keep this very
        // handler.
        var devices = Devices(boss);
        var ram = boss.Dash("Ram");
        // Only the opening ram leads its target; the follow-up rams in both rounds use the plain
        // one.
        var cutOff = Moves.Leading(ram, RamLead);
        // If nothing is destroyed, a first round leaves two turrets (2 × 3) and four mines (4 ×
        // 1), a cost of 10. That is above the budget of 8, so the second ram follows.
        Move[] calm =
        [
            .. Turret(boss, devices), Drive(1.1f), .. Turret(boss, devices), Mines(boss, ConsumableType.Mine, MinesInRow),
            .. cutOff, .. If(Spent(devices), [Moves.Rest(0.3f), .. ram]), Moves.Rest(1.4f),
        ];
        // The second ram is unconditional here, and a spent budget adds a third. One round can put
        // down 2 + 3 + 4 + 2 = 11, again above 8.
        Move[] angry =
        [
            Mines(boss, ConsumableType.MagnetMine, 1), .. Turret(boss, devices), Mines(boss, ConsumableType.Mine, MinesInRow),
            Mines(boss, ConsumableType.MagnetMine, 1), .. cutOff, Moves.Rest(0.3f), .. ram,
            .. If(Spent(devices), [Moves.Rest(0.3f), .. ram]), Moves.Rest(1.2f),
        ];
        return boss.Fighting(calm, change: [boss.Plays(End.Change(Height, Squeal))], angry)
            .Wire(static self => self.Require<Health>().Died.Add(_ => self.Require<RatEngineerConsumableHandler>().KillConsumables()))
            .AsBoss(ConcreteEnemyType.RatEngineer);
    }

    static RatEngineerConsumableHandler Devices(SceneObject boss)
    {
        // The order of this list must match the numbers of ConsumableType, because callers pass
        // the enum value cast to int as the index. The spawn point is the model's "Chute", so that
        // name must stay in the model.
        var devices = boss.Add(new RatEngineerConsumableHandler
        {
            ConsumableSpawnPoint = boss.Find("Chute")!.Transform,
            ConsumableData =
            [
                Stock(RatDevices.Turret, most: 3, cost: 3),
                Stock(RatDevices.Mine, most: 8, cost: 1),
                Stock(RatDevices.MagnetMine, most: 2, cost: 2),
            ],
        });
        // One applier for each enum value, all aimed at the same handler; a value added to the
        // enum gets its applier here without further code.
        foreach (var type in Enum.GetValues<ConsumableType>())
            boss.Tuned(new ConsumableObjectApplier { Name = $"{type}", ConsumableType = type, Target = devices });
        return devices;

        ConsumableData Stock(Template device, int most, int cost) =>
            new() { Pooler = boss.Add(new SimplePool { Builder = device, Size = 2 }), MaxCount = most, Cost = cost };
    }

    /// <summary>
    /// The cost is tested first, then the room for one more turret; if either fails, the whole
    /// hoist is skipped and the round goes on with its next move.
    /// </summary>
    static Move[] Turret(SceneObject boss, RatEngineerConsumableHandler devices)
    {
        // The hoist clip has its load down at half time, so the turret is spawned at the start of
        // the second half, after 0.55 seconds.
        const float Half = RatEngineerModel.HoistSeconds / 2;
        var hasMoney = new AIDecisionRemainingConsumablesCost { ConsumableHandler = devices, Cost = Budget, Comparison = StrictlyLower };
        // The budget is asked before the purchase, so it can be overshot: at 7 a turret is still
        // allowed and brings the cost to 10. In If, negative steps jump forward. The inner If
        // yields four moves, so the outer skip at index 1 goes 5 further, to index 6, just past
        // them.
        return If(hasMoney, If(HasRoom(devices, ConsumableType.Turret),
        [
            Moves.For(Half, new StopAction(), Moves.Pose("Hoist"), boss.Plays(Sound("crane-winch"))),
            Moves.For(Half, Deploy(ConsumableType.Turret)),
        ]));
    }

    /// <summary>It lays them as it drives round the robot, across the ring in which that would run.</summary>
    static Move Mines(SceneObject boss, ConsumableType type, int count)
    {
        // Starting half an interval late centres the mines in the drive: a row of four falls at
        // about 0.3, 0.9, 1.5 and 2.1 seconds of its 2.4.
        var beat = new AIActionDoEveryNSeconds { StartDelay = MineSeconds / 2, Delay = MineSeconds };
        // Each call makes its own layer object and beat, so rows of different devices do not share
        // a timer. With no room for a mine, that beat passes empty and the drive keeps its full
        // length.
        boss.Holding(Objects.New("MineLayer").With(beat).Wire(layer => layer.Require<AIActionDoEveryNSeconds>().Action.Add(() =>
        {
            var devices = layer.InParents<RatEngineerConsumableHandler>()!;
            if (devices.CanSpawnConsumable((int)type)) devices.SpawnConsumable((int)type);
        })));
        return Drive(count * MineSeconds, beat);
    }

    /// <summary>
    /// The extra actions run alongside the driving for the same time. The move is marked as a lull,
    /// unlike the turret's hoist.
    /// </summary>
    static Move Drive(float seconds, params BrainAction[] meanwhile)
    {
        var drive = new KeepDistanceAction { MinDistance = 4.5f, MaxDistance = 6.5f, Circles = true };
        return Moves.For(seconds, [drive, .. meanwhile]) with { IsLull = true };
    }

    /// <summary>
    /// This spawns without asking for room, so the caller has to test HasRoom beforehand, as Turret
    /// does.
    /// </summary>
    static InvokeAction Deploy(ConsumableType type) =>
        new(brain => brain.Require<RatEngineerConsumableHandler>().SpawnConsumable((int)type));

    static AIDecisionCanSpawnConsumable HasRoom(RatEngineerConsumableHandler devices, ConsumableType type) =>
        new() { ConsumableHandler = devices, ConsumableIndex = (int)type };

    /// <summary>
    /// Both comparisons with the budget are strict. At exactly 8 neither holds: no turret is set
    /// and no extra ram is made.
    /// </summary>
    static AIDecisionRemainingConsumablesCost Spent(RatEngineerConsumableHandler devices) =>
        new() { ConsumableHandler = devices, Cost = Budget, Comparison = StrictlyGreater };

    /// <summary>These moves, or none. The pattern must go on after them.</summary>
    static Move[] If(BrainDecision condition, Move[] moves) =>
    [
        new(new AlwaysDecision()) { Repeats = (condition, Steps: -2) },
        new(new AlwaysDecision()) { Repeats = (new AlwaysDecision(), Steps: -moves.Length - 1) },
        .. moves,
    ];

    static void AddSounds(Catalogue catalogue)
    {
        // The second squeak starts at 0.17 seconds, just after the first has ended at 0.16, and
        // the low square wave growls beneath both.
        catalogue.AddVaried(Squeal, -16,
            Saw(1300, 0.16f, 0.6f).To(2100, 0.1f).LowPass(4200),
            Saw(1500, 0.6f, 0.6f).To(2400, 0.2f).Vibrato(22, 0.06f).LowPass(4200).After(0.17f),
            Square(52, 0.9f, 0.8f).To(96, 0.5f).Vibrato(18, 0.1f).LowPass(500));
        catalogue.AddVaried("crane-winch", -24, Saw(140, 0.5f).Swell(0.08f).To(260, 0.4f).Vibrato(30, 0.08f).LowPass(1400));
        catalogue.AddVaried("rat-clank", -24,
            Noise(0.03f).BandPass(2400), Sine(420, 0.16f).Fm(2.7f, 2, 0.1f), Sine(130, 0.1f).To(70, 0.1f));
    }

    /// <summary>
    /// Later parts cover earlier ones, so the ears come first and the hat and goggles go over the
    /// face.
    /// </summary>
    static IconArt Portrait(IconArt art) => art
        .Part(Circle(10.5f, 14, 7.5f) + Circle(37.5f, 14, 7.5f), Soot)
        .Patch(Circle(10.5f, 14, 4.4f) + Circle(37.5f, 14, 4.4f), Rose.Top)
        .Part(Block(20.5f, 37, 7, 8), Bone, 1).Part("M11 19h26q2 12-13 20Q9 31 11 19z", Theme.Steel, 2)
        .Part("M13 18q0-12 11-12t11 12h3v3.5H10V18z", Theme.Yellow, 1)
        .Part(Circle(18.5f, 26.5f, 4) + Circle(29.5f, 26.5f, 4), Theme.Orange)
        .Part(Circle(24, 36, 3.2f), Rose).Line("M17 35l-9 2M31 35l9 2", 1.3f, Theme.Ink);
}
