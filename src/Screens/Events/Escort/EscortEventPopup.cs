using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Screens;

/// <summary>The missions of the escort, their stars and what those still pay.</summary>
public sealed class EscortEventPopup : GUIPopup
{
    public SceneObject StageRoot = null!;

    /// <summary>Carries an <see cref="EscortStageElement"/>.</summary>
    public Template StageTemplate = null!;

    public void EscortPassButton_OnClick() => Navigation.Open(PopupType.EscortPassPopup);

    public void OnStageSelected(EscortStageElement stage)
    {
        if (!IsHidden) Departure.TryEscort(stage.StageIndex).Forget();
    }

    protected override void OnStarted()
    {
        var stages = StageRoot.KeepChildren<EscortStageElement>(GetManager<EscortModeManager>().MissionsCount, StageTemplate);
        foreach (var (index, stage) in stages.Index()) stage.Initialize(index);
        Get<FocusScope>()?.First = stages.FindLast(stage => stage.PlayButton.Object.Active)?.PlayButton;
    }
}

/// <summary>One mission of the list.</summary>
public sealed class EscortStageElement : Component
{
    public Label StageText = null!;
    public Button PlayButton = null!;
    public Image RoutePicture = null!;

    /// <summary>In the order of the missions.</summary>
    public List<AssetRef<Sprite>> RoutePictures = [];

    /// <summary>One for each goal.</summary>
    public List<EscortMissionGoalStateElement> Goals = [];

    /// <summary>What the missing stars pay together. Each hides when there is nothing of its kind left.</summary>
    public RewardView Coins = null!, Gems = null!;

    /// <summary>Covers a mission that is not open yet, and frames the newest that is.</summary>
    public SceneObject LockedMark = null!, NewestMark = null!;

    /// <summary>Shown when all stars are won.</summary>
    public SceneObject CompletedMark = null!;

    public int StageIndex { get; private set; }

    public void Initialize(int stageIndex)
    {
        StageIndex = stageIndex;
        StageText.Text = Texts.Format("ui.stageWithNumber", stageIndex + 1);
        RoutePictures.ElementAtOrDefault(stageIndex).SetLoadedSprite(RoutePicture, LifeToken);
        var open = GetModelController<EscortModeProgressionModelController>().GetGoalSaveData();
        var saved = open.ElementAtOrDefault(stageIndex);
        (PlayButton.Object.Active, LockedMark.Active) = (saved is not null, saved is null);

        List<RewardData> pending = [];
        foreach (var (index, goal) in GetManager<EscortModeManager>().GetMission(stageIndex).Goals.Index().Take(Goals.Count))
        {
            bool isCompleted = saved?.IsCompletedGoal(index) == true;
            Goals[index].Initialize(isCompleted, goal);
            if (!isCompleted) pending.Add(goal.Reward);
        }
        Show(Coins, TypeReward.Coins);
        Show(Gems, TypeReward.Gems);
        CompletedMark.Active = pending.Count == 0;
        NewestMark.Active = stageIndex == open.Count - 1 && pending.Count > 0;

        void Show(RewardView view, TypeReward type)
        {
            int amount = pending.Where(reward => reward.Type == type).Sum(reward => reward.Amount);
            view.SetText(amount);
            view.SetActive(amount > 0);
        }
    }

    public void OnPlayButtonClicked() => InParents<EscortEventPopup>()?.OnStageSelected(this);
}
