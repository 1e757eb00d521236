using static Screens.RobotoRootInChest;

namespace Screens;

/// <summary>
/// Fills a robot's bar with the cards that were won, and adds them: then, or when the stage is left, or the game quits.
/// </summary>
public sealed class ProgressBarAnimationInRobot : Script
{
    const string MaxLevelTerm = "chest.maxLevel";
    const float WaitSeconds = 1, FillSeconds = 1;

    public RobotoRootInChest ParentController = null!;
    public FeedbackPlayer StartProgressBarFeedbacks = null!;
    public SceneObject ProgressBarRoot = null!;
    public Slider Progressbar = null!;
    public Label ProgressbarText = null!, LevelNumberText = null!, TargetText = null!;

    /// <summary>Seconds that the robot has the stage to itself.</summary>
    public float EntranceSeconds;

    int activeRobotIndex = -1, cardsTargetValueIncrease;
    PendingGrant? grant;
    Tween? running;

    static VehicleManager Vehicles => ServiceLocator.GetManager<VehicleManager>();

    RobotDataStruct Robot => Vehicles.RobotDataStructs[activeRobotIndex];
    int LevelIndex => Math.Max(0, Vehicles.GetRobotCurrentLevel(Robot.RobotNameType) - 1);
    Transform ClaimButton => ParentController.ClaimButton.Transform;

    public void SetActiveRobotIndex(int index) => activeRobotIndex = index;
    public void SetCardsTargetValueIncrease(int cards) => cardsTargetValueIncrease = cards;

    public void SetProgressValues(int robotIndex, int cardsToAdd)
    {
        Finish();
        SetActiveRobotIndex(robotIndex);
        SetCardsTargetValueIncrease(cardsToAdd);
        TargetText.Transform.LocalScale = Vector3.Zero;
        TargetText.Text = $"+{cardsToAdd}";
        if (!HasBar("скрываем прогресс-бар, показываем только claim кнопку"))
        {
            ProgressBarRoot.Active = false;
            Pop(ClaimButton);
            return;
        }
        ProgressBarRoot.Active = true;
        var robot = Robot;
        grant = new(this, () => UpdateProgressValuesOfCards(robot));
        UpdateProgressBarSettings();
        running = Tweens.After(EntranceSeconds, AnimateProgressBar).BindTo(this);
    }

    public void AnimateProgressBar()
    {
        if (!HasBar("пропускаем анимацию прогресс-бара")) return;
        float total = Progressbar.Value + cardsTargetValueIncrease;
        if (total >= Progressbar.Max)
        {
            Receive();
            return;
        }
        StartProgressBarFeedbacks.Play();
        running = Tweens.Sequence().BindTo(this).Wait(WaitSeconds)
            .Append(Progressbar.TweenValue(total, FillSeconds).OnStep(() => UpdateText(Progressbar.Value, Progressbar.Max, total)))
            .Call(() => CustomDebug.Log("Прогресс-бар достиг максимального значения. Повышаем уровень."))
            .Call(Receive);
    }

    public void UpdateProgressValuesOfCards(RobotDataStruct robot)
    {
        if (HasBar("не добавляем карточки в прогресс")) Prizes.Give(new Prize.Cards(robot.RobotNameType, cardsTargetValueIncrease));
    }

    public void UpdateProgressValues()
    {
        if (!HasBar("не обновляем прогресс")) return;
        UpdateProgressBarSettings();
        Pop(TargetText.Transform);
        Pop(ClaimButton);
    }

    /// <summary>Shows the cards held against those that the robot's level asks for.</summary>
    public void UpdateProgressBarSettings()
    {
        int held = Vehicles.GetRobotCardsAmount(Robot.RobotNameType), needed = Vehicles.GetRequiredCards(Robot.RobotNameType, LevelIndex);
        bool isLastLevel = LevelIndex >= Vehicles.GetRobotMaxLevelByRarity(Robot.RobotRarityType) - 1;
        LevelNumberText.Text = $"{new RobotStanding(Robot.RobotNameType).Level}";
        Progressbar.Min = 0;
        Progressbar.Max = needed;
        Progressbar.Value = isLastLevel ? needed : held;
        if (isLastLevel) ProgressbarText.Text = Texts.Translate(MaxLevelTerm);
        else UpdateText(held, needed, overflow: 0);
    }

    /// <param name="overflow">Is shown in place of the value once it is more than the bar holds.</param>
    public void UpdateText(float value, float max, float overflow) =>
        ProgressbarText.Text = $"{(int)(max < overflow ? overflow : value)}/{(int)max}";

    protected override void OnDeactivated() => Finish();

    bool HasBar(string otherwise)
    {
        if (!ParentController.RobotDisplayController.IsSingleAlfaCard) return activeRobotIndex >= 0;
        CustomDebug.Log($"ProgressBarAnimationInRobot: Робот Alfa с 1 карточкой - {otherwise}");
        return false;
    }

    void Receive()
    {
        grant?.Give();
        UpdateProgressValues();
        ParentController.PlayCardsReceivedFeedback();
    }

    void Finish()
    {
        running?.Kill();
        grant?.Give();
    }
}
