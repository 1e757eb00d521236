/*
 * Builds the loot chest as an enemy marked harmless, and holds the burst effects that both chests
 * share. The brain walks it towards the robot, startles it and then lets it flee, while the pooled
 * lifetime is set apart from those states and belongs to none of them. DropChest takes its death
 * effects from Spill, so the burst sound that AddSounds registers serves that chest too. Sounds
 * are tied to their players by name alone.
 */
using ActionKit;
using Game;
using static Content.EnemyPortraits;
using static Content.Feedbacks;
using static Content.IconArt;
using static Engine.Tone;
using static Content.Theme;
using static Game.PickableItemType;

namespace Content;

/// <summary>Trots into view, takes fright at the robot and runs. It is rich, and gone for good after twelve seconds.</summary>
static class LootChest
{
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.LootChest, "loot-chest", "arctic", Build, Portrait)
    {
        IsHarmless = true,
        Rim = Colour.Hex(0x8CF07C),
        Extras = AddSounds,
    };

    const float StaySeconds = 12, VanishSeconds = 0.35f;

    /// <summary>It comes this near before it sees the robot, so that it is seen itself.</summary>
    const float NoticesAt = 6.5f;

    /// <summary>It stops this far off and taunts, still within the picture.</summary>
    const float FeelsSafeAt = 11;

    static readonly Colour Coins = Colour.Hex(Crowns.Gold);

    public static SceneObject Build()
    {
        var chest = EnemyBody.Build(ChestFigure.OnFeet().Scaled(1.15f), Colour.Hex(ChestFigure.Wine), height: 1.7f, radius: 0.7f);
        // These join the death effects that the body brought with it; they do not replace them.
        chest.Require<HealthFeedbacks>().Death!.Effects.AddRange(Spill());
        // The states name each other by string, so a renamed state must be renamed in its
        // predecessor too. Flee has no transition: once startled, the chest never strolls again.
        // Frightened at 6.5 units and safe at 11, it has about 4.5 units to gain.
        chest.WithBrain(
                EnemyBrains.Seeking(then: "Stroll"),
                new BrainState("Stroll", new MoveToTargetAction()).When(new DistanceDecision { AtMost = NoticesAt }, "Startle"),
                new BrainState("Startle", new StopAction(), Moves.Pose("Startle"), chest.Plays(Sound("chest-yelp")))
                    .When(new TimeInStateDecision(0.5f), "Flee"),
                new BrainState("Flee", new FleeAction { SafeDistance = FeelsSafeAt }))
            .With(new IgnoreEntityCounter())
            .AsEnemy(ConcreteEnemyType.LootChest, new(BigXP, 100), new(Heal, 100), new(SpeedFireRateBuff, 50), new(LevelUp, 30));
        chest.Require<PooledObject>().Lifetime = StaySeconds;
        // Only the model is squashed at the end, to a fifth of its width and a hundredth of its
        // height.
        var model = chest.Require<Character>().Model!.Transform;
        // The farewell reuses the yelp of the fright at a lower pitch, so it needs no sound of its
        // own.
        var farewell = chest.Playing(Sound("chest-yelp", pitch: 0.7f), Burst(BattleEffects.Puff, Warnings.Dust, scale: 1.8f));
        return chest.With(new LifeTimeModifiersApplier
        {
            Duration = VanishSeconds,
            LifeTimeModifiers = [new ScaleLifeTimeModifier { ScaleTarget = model, EndScale = new(0.2f, 0.01f, 0.2f) }],
            SingleUseModifiers = [new FeedbackLifeTimeModifier { Feedbacks = farewell }],
        });
    }

    /// <summary>A chest of either kind bursts.</summary>
    public static Feedback[] Spill() =>
    [
        Sound("chest-burst"), Burst(BattleEffects.Pop, Coins, scale: 1.3f, height: 1), Burst(BattleEffects.Uplift, Coins),
    ];

    static void AddSounds(Catalogue catalogue)
    {
        catalogue.AddVaried("chest-yelp", -24,
            Noise(0.03f, 0.8f).BandPass(1500), Sine(520, 0.16f).To(1250, 0.12f), Sine(900, 0.14f, 0.6f).To(1500, 0.1f).After(0.13f));
        // Over the noise and the falling thump, three ever higher tones start 0.07 seconds apart,
        // at 0.07, 0.14 and 0.21.
        catalogue.AddVaried("chest-burst", -21,
            Noise(0.09f, 1.2f).BandPass(1100, 400), Sine(170, 0.14f, 0.8f).To(80, 0.1f),
            Sine(1319, 0.2f, 0.4f).After(0.07f), Sine(1760, 0.2f, 0.4f).After(0.14f), Sine(2637, 0.35f, 0.35f).After(0.21f));
    }

    static IconArt Portrait(IconArt art) => art
        .Rod("M18 34v7M30 34v7", 2.6f, Soot).Part(Block(9, 39, 11, 5.5f) + Block(28, 39, 11, 5.5f), Orange, 2.5f)
        .Part(Block(10, 14, 28, 10), Soot).Part("M8 23h32l-2 13H10z", Wine, 1.5f).Part("M7 15q0-11 17-11t17 11z", Wine, 1)
        .Patch("M13 15V7.2l4-2V15zM35 15V7.2l-4-2V15z", Amber).Part(Block(7, 22.5f, 34, 3.5f), Yellow, 1)
        .Part(Block(21, 24, 6, 8), Yellow, 1.2f).Line("M19 18.8h1.5M27.5 18.8h1.5", 3.6f, Bone.Top);
}
