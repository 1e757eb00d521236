/*
 * Describes the training ground and builds it as a template. Register hands Build to the catalogue
 * under Address, together with the icons and sounds that the place needs. Build sets the rooms in
 * the world and the lessons on a canvas, and gives both to an OnBoardElementsContainer, from which
 * OnBoardingEntryPoint later takes the elements. Size, fence, terrain and threshold all come from
 * Look.Half, so they change together.
 */
using static Content.ForestProps;
using static Content.GroundMarks;

namespace Screens;

/// <summary>A fenced yard at the forest's edge, so small that a wide window shows all of it.</summary>
static class TrainingPlace
{
    /// <summary>
    /// OnBoardingEndController raises WonEvent after the last lesson; whatever is to answer must
    /// listen for this same name.
    /// </summary>
    public const string Address = "locations/training", WonEvent = "TrainingWon";

    /// <summary>The lessons, as the table has them.</summary>
    public const string Walk = "Walk", Approach = "Approach", Shoot = "Shoot", Skill = "Skill", Company = "Company", Leave = "Leave";

    /// <summary>The lessons' canvas lies above the controls.</summary>
    const int LessonsOrder = BattleHud.DisplayOrder + 1;

    /// <summary>
    /// On the ground, with Y standing for the world's Z. At -6.8 it is 2.2 inside the near edge,
    /// which lies at -9, whereas the Way begins outside at -11.
    /// </summary>
    static readonly Vector2 Entrance = new(0, -6.8f);

    /// <summary>In from the forest.</summary>
    static readonly Vector2[] Way = [new(0.6f, -11), new(-0.3f, -8), new(0, -5), new(0, 0)];

    /// <summary>
    /// The ground is laid in pairs: a path 3.6 wide and then one of 2.4 over it, which leaves a rim
    /// of 0.6 on either side. The clearings, 7.6 and 7, do the same, so the wider one has to come
    /// first.
    /// </summary>
    static readonly LandLook Look = new()
    {
        Half = new(13, 9),
        Plan = new FieldPlan()
            .Put(ForestObstacles.Tent, (-11.3f, -7.3f, 5))
            .Put(ForestObstacles.Woodpile, (11.5f, -7.8f, -5))
            .Put(CityObstacles.TrafficCone, (-2.6f, -4), (2.6f, -4), (0, -1.4f))
            .Put(ForestObstacles.Crate, (-11, 6.5f), (-8, -6.5f))
            .Put(ForestObstacles.Barrel, (11, 7), (7.6f, -6.8f)),
        Palette = new(Ground: 0x8FCE6C, Verge: 0x69B05C, Beyond: 0x4A9456, Mark: 0x69AE54, Accent: 0xFFF6DC),
        Music = "music/forest",
        Light = () => new() { Vignette = 0.25f },
        Ground = floor => floor
            .Patches(0x9CD673, count: 14, radius: 1.7f)
            .Paths(0xAED27A, width: 3.6f, Way).Clearings(0xAED27A, (0, 1.5f, 7.6f))
            .Paths(0xD6CE92, width: 2.4f, Way).Clearings(0xD6CE92, (0, 1.5f, 7))
            .Strew(onBare: false, (Tuft, 60), (Grass, 55), (Flowers, 30), (Clover, 20))
            .Strew(onBare: true, (Gravel, 12)),
        Edge = [Bush, CityProps.Roadblock, Bush, Rock, Stump, CityProps.Roadblock, Mushrooms, Trunk],
        Backdrop = [Fir, Fir, Fir, Oak],
        Weather = () => [Weather.Motes(0xF4FFD0, lift: 0.5f)],
    };

    /// <summary>
    /// From (-13, 0, -9) to (13, 0, 9), that is 26 by 18 and without height.
    /// </summary>
    public static Bounds Yard => Bounds.Between(new(-Look.Half.X, 0, -Look.Half.Y), new(Look.Half.X, 0, Look.Half.Y));

    public static void Register(Catalogue catalogue)
    {
        // Only the method is handed over here; the place is built when the template is.
        catalogue.AddTemplate(Address, Build);
        TrainingIcons.Register(catalogue);
        TrainingDummy.AddSounds(catalogue);
        Springboard.AddSounds(catalogue);
    }

    static SceneObject Build()
    {
        // The threshold is given the full width of the yard, 2 * 13 = 26.
        var rooms = Objects.New("Rooms")
            .Holding(TrainingRoom.Threshold(2 * Look.Half.X), TrainingRoom.Range(), TrainingRoom.Crowd(), TrainingRoom.WayOut());
        var lessons = Ui.Canvas("Lessons", LessonsOrder, navigable: false).Widescreen()
            .Holding(JoyStickOnBoarding.BuildWalking(), JoyStickOnBoarding.BuildSkill(), DialogOnBoarding.Build());
        // Keeps only the two roots and searches them when it is read, so elements added below them
        // later are found too.
        var elements = new OnBoardElementsContainer(rooms, lessons.Require<Canvas>());
        var location = new OnBoardingLocation(elements);
        // The checkpoint has to come before the Level in this chain, as that is where start gets
        // its value. The ground and its facade share one location, so both ways lead to the same
        // elements.
        return Objects.New("TrainingGround")
            .Holding(Scenery.Build(Look), Field.Walled(new(Look.Half.X, Look.Half.Y)))
            .Holding(Objects.New("Start").At(Entrance.X, 0, Entrance.Y).With(new Checkpoint()).As(out Checkpoint start))
            .Holding(rooms, lessons)
            .With(new Terrain { Obstacles = GameLayers.Obstacles, Area = Yard })
            .With(new LocationMusic { Track = Look.Music })
            .With(new Level { InitialSpawnPoint = start })
            .With(elements).With(location).With(new OnBoardingLocationFacade(location));
    }
}
