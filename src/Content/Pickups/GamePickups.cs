/*
 * Defines the pickups as a table from type to a function that builds one. Register puts a template
 * for each into the catalogue, and Config refers to the same templates by the addresses that
 * Address makes. When a template is built, its entry in All makes the body, mostly through Item
 * and PickupBody, and Finished then adds what depends on the type. A new pickup therefore needs an
 * entry in All, and one in Precious if it should shine through the crowd.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.PickupModels;
using static Game.PickableItemType;

namespace Content;

/// <summary>Everything that can be picked up, and what it is worth.</summary>
public static class GamePickups
{
    /// <summary>
    /// Used both for the gold a coin gives, in All, and for its row in Knowing, so that the two
    /// agree.
    /// </summary>
    const int SmallCoin = 1, MiddleCoin = 5, BigCoin = 25;

    /// <summary>The experience in a small crystal: so much that a talent's few per cent are not rounded away.</summary>
    const int SmallCrystal = 100;

    /// <summary>Called, an item first starts back a little.</summary>
    static readonly Curve RunUp = Curve.Smooth((0, 0), (0.12f, 0.45f), (0.16f, 0.5f));

    /// <summary>Few at a time, and worth a way through the crowd: they show through it.</summary>
    static readonly PickableItemType[] Precious =
        [Heal, BigHeal, XpMagnet, PickableItemType.Bomb, PickableItemType.LevelUp, SpeedFireRateBuff];

    /// <summary>
    /// The values are functions because a built object carries its own components and feedback and
    /// cannot serve two templates. A type entered twice would raise no error: the later entry
    /// replaces the earlier.
    /// </summary>
    internal static readonly Dictionary<PickableItemType, Func<SceneObject>> All = new()
    {
        [XP] = () => PickupBody.Crystal(new ExperiencePickable { XPAmount = SmallCrystal }),
        [BigXP] = () => Item(BigCrystal(), new ExperiencePickable { XPAmount = 5 * SmallCrystal }, CrystalModel.Cyan, "pickup-big"),
        [Heal] = () => Healing(perCent: 20, size: 1),
        [BigHeal] = () => Healing(perCent: 50, size: 1.35f),
        [XpMagnet] = () => Item(Magnet(), new MagnetPickable(), CrystalModel.Cyan, "magnet", Wave(CrystalModel.Cyan, 2)),
        [PickableItemType.Bomb] = () => Item(
            PickupModels.Bomb(), new BombPickable { TargetMask = GameLayers.Enemies, DamageMultiplier = 120 }, 0xFFFFFF, "explosion",
            Wave(0xFFE25A, 4), Burst(BattleEffects.Bang, Shots.Yellow, scale: 2.5f), new CameraShakeFeedback(1)),
        [PickableItemType.LevelUp] = () => WholeLevel(new LevelUpPickable()),
        [SpeedFireRateBuff] = () => Item(Lightning(), Frenzy(seconds: 8), Mint, "power-up", Wave(Mint, 1)),
        [PickableItemType.Gold] = () => Coins(MiddleCoin, size: 1),
        [SmallGold] = () => Coins(SmallCoin, size: 0.75f),
        [BigGold] = () => Coins(BigCoin, size: 1.35f),
        [Gem] = () => Item(Diamond(), new GemPickable { GemAmount = 1 }, Jewel, "gem"),
        [BombKamikaze] = () => KamikazeBomb.Expiring(Item(Kamikaze(), new KamikazePickable(), Danger, "telegraph")),
    };

    /// <summary>
    /// Must stay below All: its initialiser reads the keys of All, which would still be null if
    /// this came first.
    /// </summary>
    public static PickableConfig Config { get; } = Knowing(All.Keys.Select(Address));

    /// <summary>
    /// The references follow the addresses given, but the table of coins and gems does not: it
    /// names its four types whatever the caller passes. A row holds a worth, what it counts as and
    /// the type that is dropped for it, such as 5, Gold, Gold for the middle coin.
    /// </summary>
    internal static PickableConfig Knowing(IEnumerable<string> addresses) => new()
    {
        TargetLayerMask = GameLayers.Prey,
        PickableReferences = [.. addresses.Select(address => new AssetRef<Template>(address))],
        RandomSpawn = true,
        CanSpawnOnDeath = true,
        PickableTypes =
        [
            new(SmallCoin, PickableItemType.Gold, SmallGold), new(MiddleCoin, PickableItemType.Gold, PickableItemType.Gold),
            new(BigCoin, PickableItemType.Gold, BigGold), new(1, Gem, Gem),
        ],
    };

    /// <summary>
    /// Made from the name of the enum member, as in "pickups/BigXP", so renaming a member changes
    /// its address. Registration and Config both go through here and cannot disagree.
    /// </summary>
    public static string Address(PickableItemType type) => $"pickups/{type}";

    public static void Register(Catalogue catalogue)
    {
        // Nothing is built yet. The loop variables are new in each round, so a lambda keeps its
        // own type and builder.
        foreach (var (type, build) in All) catalogue.AddTemplate(Address(type), () => Finished(build(), type));
    }

    /// <summary>
    /// Expects an item from PickupBody.Build, since the mover requires the FollowTarget that is
    /// added there. The kamikaze bomb leaves by the last line, hostile and without a mover.
    /// </summary>
    internal static SceneObject Finished(SceneObject item, PickableItemType type)
    {
        // These calls change the item itself; their result is dropped and the item is used again
        // below. The name replaces the one that the body took from its figure.
        item.Named(type.ToString()).With(new PickableItemTypeMarker { Type = type }).With(new PickableStateRestorer());
        if (Precious.Contains(type)) item.With(new Beacon()).With(new ElbowRoom { Ahead = PickupBody.Reach });
        if (type != BombKamikaze)
            return item.With(new PickableObjectMover
            {
                FollowComponent = item.Require<FollowTarget>(), AnimateWhenStart = true, Curve = RunUp,
            });

        // Without a mover: a trap that came flying could not be avoided.
        return item.AsHostile();
    }

    internal static SceneObject Item(SceneObject figure, PickableItem item, uint colour, string sound, params Feedback[] more) =>
        PickupBody.Build(figure, item, Colour.Hex(colour), sound, more);

    /// <summary>
    /// The amount is in per cent, 20 and not 0.2, and is taken from full health. The size alters
    /// only the medkit, not the trigger round it.
    /// </summary>
    static SceneObject Healing(float perCent, float size) =>
        Item(Medkit(size), new HealthPickable { PercentFromFullHealth = true, ReceivedHealth = perCent }, Mint, "heal",
            Burst(BattleEffects.Uplift, Colour.Hex(Mint)));

    /// <summary>
    /// The selector must be given the very item that lies in the body, not a second one, so both
    /// get the same instance.
    /// </summary>
    static SceneObject WholeLevel(LevelUpPickable item) =>
        Item(PickupModels.LevelUp(), item, Mint, "pickup-big").With(new SetForcedCardsSelectorOnLevelUp { LevelUpPickable = item });

    static SceneObject Coins(int amount, float size) =>
        Item(Coin(size), new GoldPickable { GoldAmount = amount }, PickupModels.Gold, "coin");

    /// <summary>
    /// Both buffs get the same duration, so they run out together.
    /// </summary>
    static BuffApplierPickable Frenzy(float seconds) => new()
    {
        Buffs =
        [
            new CharacterMovementBuff { MovementMultiplier = 0.3f, Duration = seconds },
            new CharacterProjectileWeaponBuff { FireRateMultiplier = 0.5f, Duration = seconds },
        ],
    };

    static BurstFeedback Wave(uint colour, float scale) => Burst(BattleEffects.Shockwave, Colour.Hex(colour), scale, height: 0.3f);
}
