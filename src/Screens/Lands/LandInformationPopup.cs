/*
 * Shows what one land pays, who fights there and in which waves, and starts its battle. Build
 * creates the instance and has Foes and Gains write the finished parts into its fields.
 * InitializeScreen then fills those parts for a given land, so it can only run on a popup that
 * Build has made. It also stores the land, the lock and the madness flag, which
 * OnPlayButtonClicked reads when the player sets off.
 */
using System.Collections;

namespace Screens;

/// <summary>What a land pays and who waits there, and the way into its battle.</summary>
public sealed class LandInformationPopup : GUIPopup, IFilledByOpener
{
    const float RewardSize = 140, PictureSize = 108;

    internal LootContainerView CompleteRewards = null!;
    internal WaveTrackerView Waves = null!;
    internal SceneObject EnemiesContainer = null!, ActiveButton = null!;

    /// <summary>For an enemy or a modifier.</summary>
    readonly Template picture = new(() => Ui.Picture(Theme.Night, PictureSize));

    /// <summary>
    /// These stay null until the As and Having calls in Build, Foes and Gains assign them; the
    /// null! only quiets the compiler.
    /// </summary>
    Label nameText = null!, descriptionText = null!;
    Image landPicture = null!, playFace = null!;
    TranslatedText lockText = null!;
    LootContainerView runRewards = null!;
    UnlockedRobotView newRobot = null!;
    SceneObject madnessContainer = null!, inactiveButton = null!;
    SceneObject energyCost = null!;

    /// <summary>Keeps a newcomer at the button that starts the battle.</summary>
    SingleSpotTouchBlocker tutorialBlocker = null!;

    /// <summary>
    /// Null until InitializeScreen has run, so the button's handler tests it before departing.
    /// </summary>
    Land? land;
    bool isLocked, isMadnessOn;

    /// <summary>A newcomer tries the first land for free.</summary>
    static bool IsFree => LandsManager.Model.LandsCount <= 1;

    public static SceneObject Build()
    {
        var popup = new LandInformationPopup();
        // Kept apart from the button so that InitializeScreen can hide the price alone when the
        // battle is free.
        var cost = Ui.Amount("icons/energy", $"{Departure.EnergyCost}", Theme.ButtonText).As(out popup.energyCost);
        var play = Ui.Button("ui.lands.fight", Theme.Yellow, cost, textSize: 64)
            .Named("Fight").Costing().Sized(560, 160).Calls<LandInformationPopup>(it => it.OnPlayButtonClicked());
        // InitializeScreen recolours this child for madness. It is found by name, so renaming
        // "Face" in the button would make this line throw.
        popup.playFace = play.Find("Face")!.Require<Image>();
        return Ui.Popup(PopupType.LandInformationPopup, "ui.lands.title", Ui.Halves(popup.Foes(), popup.Gains(play)), popup)
            .Widening(1800).Having(out popup.nameText, "Title").Focusing(play.Require<Button>())
            .GuidedBy(Ui.Spotlight(play.Require<Button>()).As(out popup.tutorialBlocker));
    }

    public void InitializeScreen(Land land, bool locked, bool madness)
    {
        this.land = land;
        isLocked = locked;
        isMadnessOn = madness;
        // Set for both modes, so a popup that is filled again doesn't keep the colour of the land
        // before.
        playFace.Sprite = Plates.Face(madness ? Theme.Purple : Theme.Yellow, Theme.Radius);
        nameText.Text = land.Name;
        descriptionText.Text = Texts.Translate(land.LandVisual.DescriptionOfLandText);
        land.LandVisual.LandImageReference.SetLoadedSprite(landPicture, LifeToken);
        // This goes to the current run's controller, not to the popup: showing a land changes it
        // before any battle is started.
        CurrentRun.Controller.IsRandomLocation = land.LandVisual.LandType == LandType.Random;

        // The flag set here is also the test for the next step, so UpdateRobot is only called for
        // a land that brings a robot.
        newRobot.Object.Active = VehicleManager.NewRobotOf(land) != RobotNameType.None;
        if (newRobot.Object.Active) newRobot.UpdateRobot(land);

        bool isCompleted = ServiceLocator.GetManager<LandsManager>().IsLandCompleted(land, madness);
        var locations = ServiceLocator.GetManager<LocationManager>();
        var location = locations.GetLocation(land.LocationId, madness);
        // A land already completed in the chosen mode pays no completion reward again; the empty
        // list makes ShowRewards hide that view.
        List<LandsRewardData> completion = isCompleted ? [] : land.CompleteRewards;
        ShowRewards(CompleteRewards, "ui.popup.complete_location_rewards", madness ? completion.MultiplyMadnessRewards() : completion);
        var waves = ServiceLocator.GetManager<LandsManager>().GetWaveRewards(land.LocationId, madness);
        // The rewards come grouped by wave and are flattened into one list, so the player sees the
        // pay of the whole run.
        ShowRewards(runRewards, "ui.popup.run_rewards", waves.SelectMany(rewards => rewards));

        // May be null. EnemiesOf then falls back to a single skull, and the empty wave list hides
        // the tracker.
        var timeline = locations.FindTimeline(land.LocationId);
        EnemiesContainer.ShowPictures(EnemiesOf(timeline), picture, LifeToken);
        ShowWaves(timeline?.GetWaveData() ?? []);
        // Outside madness the empty list hides the whole row. In madness a null location still
        // gives three unknown pictures, so the row shows.
        ShowModifiers(madness ? ModifiersOf(location) : []);

        // The battle button and the lock notice take opposite values, so exactly one of them is
        // active.
        ActiveButton.Active = !locked;
        inactiveButton.Active = locked;
        lockText.Term = LandUIElement.LockTerm(madness);
        energyCost.Active = !IsFree;
        if (PlayerProgress.IsTutorial) Run(PointAtPlay());
    }

    void OnPlayButtonClicked()
    {
        // IsFree, which also hides the price in InitializeScreen, makes the charge 0 here; use it
        // in both places, or the button would show one price and take another. The departure is
        // not awaited.
        if (land is not null && !isLocked) Departure.Try(land, isMadnessOn, IsFree ? 0 : Departure.EnergyCost).Forget();
    }

    /// <summary>
    /// A coroutine, so InitializeScreen returns before the blocker is switched on, DefaultDelay
    /// seconds later.
    /// </summary>
    IEnumerator PointAtPlay()
    {
        yield return Wait.Seconds(DefaultDelay);
        tutorialBlocker.Object.Active = true;
        tutorialBlocker.StartFollowing();
    }

    static void ShowRewards(LootContainerView view, string titleTerm, IEnumerable<LandsRewardData> rewards)
    {
        // Made into a list once, because both the count and the view need it and the rewards may
        // arrive as a lazy query.
        List<Loot> loot = [.. rewards.Select(reward => new Loot(reward.TypeReward, reward.Count))];
        view.Object.Active = loot.Count > 0;
        view.SetTitle(Texts.Translate(titleTerm));
        view.SetLootList(loot);
    }

    List<AssetRef<Sprite>> EnemiesOf(TimelineConfig? timeline)
    {
        // One skull stands for enemies that can't be known without a timeline, so the grid isn't
        // left empty.
        if (timeline is null) return ["icons/skull"];
        var kinds = ServiceLocator.GetManager<EnemyCollectionManager>();
        // The sprite depends on both the enemy's type and its tier. Nothing here removes
        // duplicates: an enemy listed twice gets two pictures.
        return [.. timeline.GetEnemies().Select(enemy => kinds.GetConfigProvider(enemy.EnemyType).GetEnemySprite(enemy.TierType))];
    }

    void ShowWaves(List<WaveData> waves)
    {
        Waves.Object.Active = waves.Count > 0;
        // The tracker is already hidden by now, so whatever waves it held before can stay in it.
        if (waves.Count == 0) return;
        // Sorted by end, so waves ending at 90, 30 and 60 are shown as 30, 60, 90. The index -1
        // lies before the first wave, as no battle is under way.
        Waves.SetWaves(currentWave: -1, [.. waves.OrderBy(wave => wave.EndTime)]);
    }

    /// <summary>Nobody knows those of a land that is only drawn at the start.</summary>
    static List<AssetRef<Sprite>> ModifiersOf(Location? location) => location is null
        ? [.. Enumerable.Repeat<AssetRef<Sprite>>("gear/unknown", 3)]
        : [.. from modifier in Assets.Load<MadnessConfig>(GameTables.Madness).AllModifiers
              where location.AvailableMadness?.Contains(modifier.Type) == true
              select modifier.SpriteReference];

    void ShowModifiers(List<AssetRef<Sprite>> pictures)
    {
        // The container also holds the madness caption, so hiding it for an empty list takes the
        // caption away too.
        madnessContainer.Active = pictures.Count > 0;
        madnessContainer.ShowPictures(pictures, picture, LifeToken);
    }

    /// <summary>
    /// Besides returning the column, this fills the popup's fields, so it has to run once per
    /// popup, before InitializeScreen.
    /// </summary>
    SceneObject Foes() => Ui.Column(
        Ui.Row(
            Ui.Icon(size: 210).As(out landPicture),
            Ui.Paragraph(size: Theme.BodyText + 4).Wide(520).Aligned(Alignment.Left).As(out descriptionText)),
        WaveTrackerView.Build().As(out Waves),
        Ui.Text("ui.lands.enemies").Tinted(Theme.Gold),
        Ui.Grid(columns: 7, new(PictureSize), gap: 12).With(new StaggeredEntry()).As(out EnemiesContainer),
        Ui.Row(gap: 12).Padded(new Padding(12, 12, 64, 12)).Backed(Plates.Tile(Theme.Purple)).As(out madnessContainer)
            .Holding(Ui.Text("ui.lands.madness", Theme.BodyText).Pinned(Alignment.Top, y: -36)));

    /// <summary>
    /// The locals portrait and name are assigned while the row's arguments are evaluated, which is
    /// why With can hand them to the robot view afterwards. ActiveButton is the play button itself,
    /// so switching it off removes the button with its price.
    /// </summary>
    SceneObject Gains(SceneObject play) => Ui.Column(
        Ui.Rewards(RewardSize).As(out runRewards),
        Ui.Rewards(RewardSize).As(out CompleteRewards),
        Ui.Row(
                Ui.Icon(size: RewardSize).As(out Image portrait),
                Ui.Column(gap: 0, Ui.Title(PrizeTile.NewRobotTerm, Theme.LabelText), Ui.Label(size: Theme.ButtonText).As(out Label name)))
            .With(new UnlockedRobotView { RobotImage = portrait, NameText = name }).As(out newRobot),
        Ui.Box().High(0),
        play.With(new Beckon()).As(out ActiveButton),
        Ui.Row(Ui.Icon("icons/lock"), Ui.Paragraph("ui.lands.locked").Flexible().As(out lockText)).Padded(Theme.Gap).Backed(Plates.Well())
            .As(out inactiveButton));
}
