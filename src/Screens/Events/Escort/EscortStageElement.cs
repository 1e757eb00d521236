/*
 * Draws one mission as a plate with its stars, the rewards still to be won, and either a play
 * button or a lock. Build makes the parts once; Initialize fills them for a mission's index from
 * the saved goals and the mission's own. The look of the button also depends on the attempts left,
 * so ShowPlayFace runs again when their count changes. A press is handed to the EscortEventPopup
 * among the parents.
 */
using static Game.ServiceLocator;

namespace Screens;

/// <summary>One mission of the escort: its stars, what the missing ones still pay, and the button that starts it.</summary>
public sealed class EscortStageElement : Script
{
    const int StarCount = 3;

    /// <summary>Wide enough for two neighbours' percentages to stand apart.</summary>
    const float StarWidth = 144;

    static readonly Swatch Plate = new(0x8A4858, 0x5C2E48);

    /// <summary>The lands through which the missions lead.</summary>
    static readonly string[] Routes = ["forest", "desert", "graveyard", "arctic", "inferno", "city"];

    internal Button PlayButton = null!;

    /// <summary>One for each goal.</summary>
    internal List<EscortMissionGoalStateElement> Goals = [];

    /// <summary>What the missing stars pay together. Each hides when there is nothing of its kind left.</summary>
    internal RewardView Coins = null!, Gems = null!;

    Label stageText = null!;
    Image routePicture = null!;

    /// <summary>Covers a mission that is not open yet, and frames the newest that is.</summary>
    SceneObject lockedMark = null!, newestMark = null!;

    /// <summary>Shown when all stars are won.</summary>
    SceneObject completedMark = null!;

    /// <summary>Quiet when no star is left to win, and dark without an attempt.</summary>
    TwoStateSpriteImage playFace = null!;

    public int StageIndex { get; private set; }

    public static SceneObject Build()
    {
        const float Ring = 10;
        var stage = new EscortStageElement();
        var title = Ui.Row(gap: Theme.Lift,
            Ui.Icon(size: 100).As(out stage.routePicture),
            Ui.Label(size: Theme.ButtonText).As(out stage.stageText));
        // Star adds its goal to Goals while the row walks this lazy sequence, so walking it a
        // second time would add three more. The order of the stars is that of the goals' indices.
        var stars = Ui.Row(gap: 0, Enumerable.Range(0, StarCount).Select(_ => stage.Star())).Named("Stars");
        var pending = Ui.Grid(1, default, 0, Reward("icons/coin", out stage.Coins), Reward("icons/gem", out stage.Gems))
            .Aligned(Alignment.Centre);
        // Each pair of placements is for the tall cell first, then for the wide one. Order matters
        // too: the dark cover comes after title, stars and rewards so that it lies over them.
        return Ui.Panel(Plate).Named("Stage").With(stage).Holding(
            Ui.Image(Plates.Outline(Theme.Radius + Ring)).Tinted(Theme.Gold).Stretched(-Ring).As(out stage.newestMark),
            title.Placed(new(new(0, 122), new(460, 80), Scale: 0.9f), new(new(0, 216), new(460, 100), Scale: 1.1f)),
            stars.Placed(new(new(0, 30), new(StarCount * StarWidth, 124), Scale: 0.95f),
                new(new(0, 84), new(StarCount * StarWidth, 124), Scale: 1.2f)),
            pending.Placed(new(new(-122, -98), new(240, 62), Columns: 1, Scale: 0.82f),
                new(new(0, -64), new(220, 70), Columns: 2, Scale: 1)),
            Ui.Text("escort.completed", Theme.BodyText + 2).Tinted(Theme.Good).As(out stage.completedMark)
                .Placed(new(new(-124, -96), new(220, 110)), new(new(0, -64), new(460, 70))),
            Ui.Image(Plates.Rounded(Theme.Radius)).Tinted(Theme.Ink.WithAlpha(0.5f)).Stretched(0, 0, 0, Theme.Lift)
                .As(out stage.lockedMark)
                .Holding(Ui.Icon("icons/lock").Placed(new(new(118, -96), new(100)), new(new(0, -194), new(130)))),
            Ui.Button("escort.play", Theme.Yellow).Costing().As(out stage.PlayButton).Quieting(out stage.playFace)
                .Calls<EscortStageElement>(it => it.OnPlayButtonClicked())
                .Placed(new(new(112, -96), new(236, 112)), new(new(0, -194), new(420, 140))));
    }

    protected override void OnActivated() => Listen(EscortModeManager.Progression.OnAttemptsCountChanged, ShowPlayFace);

    public void Initialize(int stageIndex)
    {
        // Kept for the popup, which reads it when the play button is pressed.
        StageIndex = stageIndex;
        stageText.Text = Texts.Format("ui.stageWithNumber", stageIndex + 1);
        RouteTo(stageIndex).SetLoadedSprite(routePicture, LifeToken);
        var open = EscortModeManager.Progression.GetGoalSaveData();
        // A saved entry is what marks a mission as open. With three entries, indices 0 to 2 find
        // theirs, while index 3 gets null and shows the lock instead of the button.
        var saved = open.ElementAtOrDefault(stageIndex);
        (PlayButton.Object.Active, lockedMark.Active) = (saved is not null, saved is null);

        List<RewardData> pending = [];
        // Goals beyond the number of stars are left out, and so is their reward. Index comes
        // before Take, so each goal keeps the index under which its star and its saved state are
        // found.
        foreach (var (index, goal) in GetManager<EscortModeManager>().GetMission(stageIndex).Goals.Index().Take(Goals.Count))
        {
            bool isCompleted = saved?.IsCompletedGoal(index) == true;
            Goals[index].Initialize(isCompleted, goal);
            if (!isCompleted) pending.Add(goal.Reward);
        }
        // Sums the rewards of one kind over the goals not yet won: two missing stars that pay 50
        // and 100 coins show +150. A sum of zero hides the view.
        Show(Coins, EarnedReward.Coins);
        Show(Gems, EarnedReward.Gems);
        // Judged by the goals and not by the two sums, so a missing star whose reward is neither
        // coins nor gems still keeps the mission unfinished. It must be set before ShowPlayFace,
        // which reads this mark.
        completedMark.Active = pending.Count == 0;
        ShowPlayFace();
        // The last saved entry belongs to the newest open mission: with four entries that is index
        // 3. The frame goes once all its stars are won.
        newestMark.Active = stageIndex == open.Count - 1 && pending.Count > 0;

        void Show(RewardView view, EarnedReward type)
        {
            int amount = pending.Where(reward => reward.Type == type).Sum(reward => reward.Amount);
            view.SetText(amount, prefix: "+");
            view.SetActive(amount > 0);
        }
    }

    void ShowPlayFace()
    {
        // The state is set first, so that the face for a lack of attempts replaces whichever
        // sprite the state has chosen.
        playFace.SetState(!completedMark.Active);
        if (EscortModeManager.Progression.RemainingAttempts == 0) playFace.Image?.Sprite = Ui.ShortFace(Theme.Radius);
    }

    /// <summary>
    /// Does nothing when no EscortEventPopup is among the parents.
    /// </summary>
    void OnPlayButtonClicked() => InParents<EscortEventPopup>()?.OnStageSelected(this);

    /// <summary>
    /// Index 0 gives lands/forest/island. An index outside the six routes gives the default
    /// reference instead of an exception.
    /// </summary>
    static AssetRef<Sprite> RouteTo(int stageIndex) =>
        Routes.ElementAtOrDefault(stageIndex) is { } land ? $"lands/{land}/island" : default(AssetRef<Sprite>);

    SceneObject Star()
    {
        var goal = new EscortMissionGoalStateElement();
        Goals.Add(goal);
        return goal.Dress(size: 92, textSize: 42, namesCargo: false).Sized(StarWidth, 124);
    }

    static SceneObject Reward(AssetRef<Sprite> icon, out RewardView view)
    {
        var reward = Ui.Amount(icon).Having(out Image image).Having(out Label amount);
        view = new RewardView { Icon = image, Text = amount };
        return reward.With(view);
    }
}
