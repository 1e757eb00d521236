/*
 * Assembles the object tree of the chest scene: a stand with its camera, and two branches that
 * share one chest database. Both branches are built inactive, and ChestSceneRoot.Open switches on
 * one of them once the scene is loaded. Models hang under stages, while the pages of buttons and
 * cards stay outside them.
 */
using ActionKit;
using static Content.Rig;

namespace Content;

/// <summary>A chest on a stand in the dark, far from the garage, in whose scene's company it is loaded.</summary>
static class ChestScene
{
    /// <summary>
    /// Each stage gets this same offset, so the stand, the camera and the chests of either branch
    /// still line up.
    /// </summary>
    const float FarAway = 400;

    static readonly Colour[] Skies = [Colour.Hex(0x1C2150), Colour.Hex(0x43205E), Colour.Hex(0x124448)];

    static readonly Mesh Stand = Mesh(m => m.Cylinder(0x6674B0, new(0, -0.15f, 0), new(5, 0.3f, 5), segments: 48, bevel: 0.08f));

    public static void Build()
    {
        var decks = Assets.Load<ChestCardPictures>(GameTables.ChestCards);
        var chests = ChestModels.Database(decks);
        // The sky begins as the first of Skies, which matches the panel's counter at 0, so the
        // first change of room shows the second sky.
        var room = new Atmosphere { Sky = Skies[0], ToSun = new(-0.5f, 1, -0.6f), Vignette = 0.6f, OutlineWidth = 3, IsCalm = true };
        var root = new ChestSceneRoot { Opening = Opening(decks, chests).Inactive(), ByHand = ByHand(chests, room).Inactive() };
        var view = Objects.New("View").At(0, 4.5f, -13).Turned(14, 0, 0)
            .With(new VirtualCamera { FieldOfView = 42, WideZoom = 1.3f, BlendTime = 0, Priority = 100 });
        Objects.New("ChestScene").Holding(OnStage(Part("Stand", Stand), view), root.Opening, root.ByHand).With(room).With(root);
    }

    /// <summary>Only models go there: a canvas would move with it.</summary>
    static SceneObject OnStage(params SceneObject[] models) => Objects.New("Stage").Holding(models).At(FarAway, 0);

    /// <summary>
    /// The script is created before the tree because the out arguments fill its fields while the
    /// objects are being made. The CardThrow must sit on the same object as the script, which looks
    /// it up there.
    /// </summary>
    static SceneObject Opening(ChestCardPictures decks, SOChestsDB chests)
    {
        var script = new UILootBoxSystemDemo { LootBox = new(), CardsDB = decks, Transition = Shutters.Settings };
        var flight = new CardThrow();
        var stage = OnStage(
            Objects.New("ChestRoot").As(out script.ChestRoot)
                .Holding(ChestFigures.Build(script.LootBox, chests), StageEffects.Motes().As(out script.SparkleLootBox)),
            RobotModels.Of(RobotNameType.Rocky).Turned(0, 200, 0).Inactive().As(out script.RobotoRoot),
            StageEffects.Motes().As(out script.FxParticleRoot));
        // This branch brings its own listener, as the script switches off the garage's for as long
        // as it is active.
        return Objects.New("Opening").Holding(stage, ChestScenePages.Opening(script, flight))
            .With(new AudioListener())
            .With(script.ShowCurrencyFeedback = new(new SoundFeedback("sounds/reward")))
            .With(flight).With(script);
    }

    /// <summary>
    /// The opening particles are a child of the chest, so they turn with it when the slider is
    /// moved.
    /// </summary>
    static SceneObject ByHand(SOChestsDB chests, Atmosphere room)
    {
        var panel = new UIChestSettingsPanel { Chest = new(), Room = room, Backgrounds = Skies };
        var stage = OnStage(
            ChestFigures.Build(panel.Chest, chests).Holding(StageEffects.LevelUp().As(out panel.Chest.ParticlesChestOpen)),
            StageEffects.Motes().As(out panel.Vfx));
        return Objects.New("ByHand").Holding(stage, ChestScenePages.ByHand(panel));
    }
}
