/*
 * Checks that managers, locations, lands, the tutorial and the training ground fit together, as
 * each names things that another defines. The properties wrap the four tables that most tests
 * share. Other tests load manager sets, popups and screens, and compare what their scripts hold
 * with those tables. Order matters in several places: managers within a set, lands among the
 * locations, and steps within the tutorial.
 */
using System.Reflection;
using Game;

namespace Content.Tests;

/// <summary>What the start of the game and a switch of scenes rely on.</summary>
public sealed class StartRules : Rules
{
    Place<LocationsConfig> Locations => Table<LocationsConfig>(GameTables.Locations);
    Place<TutorialConfig> Tutorial => Table<TutorialConfig>(GameTables.Tutorial);
    Place<OnBoardingStatesConfig> OnBoarding => Table<OnBoardingStatesConfig>(GameTables.OnBoarding);
    Place<LocalizationTerms> Terms => Table<LocalizationTerms>(GameTables.Terms);

    public void The_persistent_managers_hold_the_tutorial_and_robots_come_before_their_offers()
    {
        // The list keeps the order of the set, which the last rule below depends on.
        var names = Managers(GameManagers.Persistent).Select(manager => manager.GetType().Name).ToList();
        // This list comes from code and not from a table, so the Place is made by hand and a
        // breach starts with "GameManagers, Persistent". SkipWhile drops the names before
        // DailyOffersManager; a VehicleManager that is still left comes after it and breaks the
        // rule.
        new Place<List<string>>(names, nameof(GameManagers), nameof(GameManagers.Persistent), Breaches)
            .Must(set => set.Contains(nameof(TutorialManager)) && !set.Contains(nameof(MinimalisticTutorialManager)))
            .Must(set => !set.SkipWhile(name => name != "DailyOffersManager").Contains("VehicleManager"));
    }

    /// <summary>
    /// The lookup stands first because scene is only of use when it succeeds.
    /// </summary>
    public void Every_location_has_a_scene() => Locations.Each(t => t.Locations)
        .Must(location => GameScenes.Battles.TryGetSceneReference(location.GameModeType, out var scene) && Assets.Has(scene));

    public void Every_manager_has_its_configuration()
    {
        var nullability = new NullabilityInfoContext();
        // Only public fields are looked at. One that may stay empty has to be declared nullable,
        // or its null is noted as a breach.
        Breaches.AddRange(
            from manager in new[] { GameManagers.Persistent, GameManagers.Lobby, GameManagers.Battle }.SelectMany(Managers)
            from field in manager.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance)
            where field.GetValue(manager) is null && nullability.Create(field).ReadState == NullabilityState.NotNull
            select $"{nameof(GameManagers)}, {manager.GetType().Name}: expected a {field.FieldType.Name} in {field.Name}");
    }

    public void Location_ids_are_unique_and_say_escort_only_of_an_escort()
    {
        Locations.Must(t => Unique(t.Locations.Select(location => location.Id)));
        // The equality works both ways: an escort needs "escort" in its id, and no other mode may
        // have it.
        Locations.Each(t => t.Locations)
            .Must(location => location.Id != "" && location.Id.Contains("escort") == (location.GameModeType == GameModeType.Escort));
    }

    public void The_lands_come_first_and_in_order_and_the_random_one_has_no_location()
    {
        var lands = Table<LandsConfig>(GameTables.Lands).Value.Lands.ConvertAll(land => land.LocationId);
        // With ten lands, the first nine locations have to carry the ids of the first nine lands
        // in the same order. Locations after them are free, except that none may have the id of
        // the last land.
        Locations.Must(t => t.Locations.Take(lands.Count - 1).Select(location => location.Id).SequenceEqual(lands[..^1]))
            .Must(t => t.GetLocation(lands[^1]) is null);
    }

    public void The_tutorial_has_a_last_step_and_battles_reach_known_ones() =>
        Tutorial.Must(t => t.TutorialActions.Count > 0).Must(t => t.GamePlayedActions.All(t.TutorialActions.Contains));

    public void Every_lesson_of_the_training_ground_can_be_learnt_and_is_a_known_step()
    {
        OnBoarding.Must(t => t.OnBoardingStates.Count > 0 && Unique(t.GetStateNames()));
        // An empty action means that the state reports no step and passes.
        OnBoarding.Each(t => t.OnBoardingStates)
            .Must(state => state.TutorialAction == "" || Tutorial.Value.TutorialActions.Contains(state.TutorialAction));

        // The training place is really built here, because the states that can be learnt are known
        // only to its elements.
        var learnt = Objects.Create<OnBoardElementsContainer>(Assets.Load<Template>(TrainingPlace.Address)).Elements
            .Where(element => element is JoyStickOnBoarding or TrainingRoom).SelectMany(element => element.OnBoardingStatesTargets);
        // Both sides are sorted, so order is free but number is not: a state that no element
        // teaches fails, and so does one that two elements teach.
        OnBoarding.Must(t => t.GetStateNames().Order().SequenceEqual(learnt.Order()));
    }

    public void Tutorial_stages_only_wait_and_never_for_the_lobby()
    {
        Tutorial.Must(t => Unique(t.Stages.Select(stage => stage.Name)));
        // The condition on GameState has to be one that the lobby does not meet. "Equal to Lobby"
        // fails, and so does "not equal" to another state, since the lobby would satisfy it; "not
        // equal to Lobby" and "equal" to another state pass.
        Tutorial.Each(t => t.Stages)
            .Must(stage => stage.TutorialAction is null)
            // A battle switches the scene itself when it ends; the training ground does not.
            .Must(stage => !stage.ExecuteOnChange || Tutorial.Value.Stages[1] == stage)
            .Must(stage => stage.TutorialCondition is not StateChangedCondition end || (end.GameState == GameState.Lobby) != end.IsEqual)
            .Must(stage => !stage.IsLocation || Locations.Value.GetLocation(stage.LocationID) is not null);
    }

    public void Every_step_that_a_screen_reports_is_known_and_they_come_in_the_order_of_play()
    {
        // The entries stand in the order of play, and the rule below compares that order, so a new
        // step belongs at its proper place.
        List<string> steps =
        [
            .. Parts<ControlLessonPopup>().Select(lesson => lesson.TutorialActionName),
            ResultScreen.ClaimButtonEvent,
            .. Parts<RobotScreenTutorialController>().Select(guide => guide.AppearTutorialAction),
            RobotScreenTutorialController.UpgradedAction,
            .. Parts<RobotSelectScreenTutorialController>().Select(guide => guide.AppearTutorialAction),
            .. Parts<LandsPopup>().Select(map => map.LandClickActionName),
        ];
        // Intersect yields the known actions in the order of the tutorial, each once. For actions
        // a, b, c, d the steps a, c pass, while c, a or a, a or an unknown step fail. The last
        // action must differ from the last step, so something has to follow it.
        Tutorial.Must(t => t.TutorialActions.Intersect(steps).SequenceEqual(steps) && t.TutorialActions[^1] != steps[^1]);

        // Inactive children are searched too, as a part may be switched off in its template.
        static IEnumerable<T> Parts<T>() where T : class => GamePopups.Addresses.Concat(GameScreens.Container.Screens.Values.Select(screen => screen.Address))
            .SelectMany(address => Assets.Load<Template>(address).Peek<Transform>()!.AllInChildren<T>(inactiveToo: true));
    }

    public void Every_robot_and_every_reward_of_the_trophy_road_has_its_terms()
    {
        // A robot without terms gives null, which differs from the expected key and is noted. An
        // Epic robot needs "ui.vehicle.rarityType.epic.title".
        Table<RobotLooksConfig>(GameTables.RobotLooks).Each(t => t.All).Must(robot =>
            Terms.Value.Robots.GetValueOrDefault(robot.RobotNameType)?.RarityKey
            == $"ui.vehicle.rarityType.{robot.RobotRarityType.ToString().ToLowerInvariant()}.title");
        Table<PathToGloryConfig>(GameTables.TrophyRoad).Each(t => t.TrophyElements)
            .Must(step => Terms.Value.Trophies.ContainsKey(step.RewardType));
    }

    /// <summary>
    /// Yields the scripts address by address in the order of the set; sorting them here would
    /// defeat the check on which manager comes first.
    /// </summary>
    static IEnumerable<Script> Managers(ManagerSet set) =>
        set.Container.Managers.SelectMany(address => Assets.Load(address).Peek<Transform>()!.GetAll<Script>());
}
