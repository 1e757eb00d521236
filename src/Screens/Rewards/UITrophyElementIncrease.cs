namespace Screens;

/// <summary>The picture and the amount of one reward of the trophy road.</summary>
public sealed class UITrophyElementIncrease : Component
{
    const float CaptionSize = 50;

    public Image? IconImage;
    public Label? AmountCount;

    TrophyElement? reward;
    CancellationToken token;
    int chestCount = 1;

    /// <param name="chests">How many steps of the road this one stands for, if it is a chest's.</param>
    public void Initialize(TrophyElement? rewardData, CancellationToken cancellation, int chests = 1)
    {
        (reward, chestCount) = (rewardData, chests);
        token = cancellation;
        InitializeUI();
    }

    /// <summary>Without a reward of its own it shows the last one that waits.</summary>
    void InitializeUI()
    {
        if ((reward ?? GetLastAvailableReward()) is not var (_, type, count)) return;
        var prize = Prizes.Of(type, count);
        if (IconImage is not null && prize is not null) PrizeTile.ShowPicture(prize, IconImage, token);
        if (AmountCount is null) return;

        if (type == TypeRewardTrophy.DailyChallenges)
            (AmountCount.Size, AmountCount.Text) = (CaptionSize, Texts.Translate("daily_missions"));
        else if (prize is Prize.Robot robot && !new RobotStanding(robot.Name).IsUnlocked)
            (AmountCount.Size, AmountCount.Text) = (Theme.SmallText, Texts.Translate(PrizeTile.NewRobotTerm));
        else AmountCount.SetConvertedValue(prize is Prize.Chests ? chestCount : count, CountConverter.XPrefix);
    }

    /// <summary>The farthest step that is reached and not collected.</summary>
    static TrophyElement? GetLastAvailableReward()
    {
        var trophies = ServiceLocator.GetManager<TrophyManager>();
        return trophies.GetWaitingSteps() is [.., int last] ? trophies.GetSquadData()[last] : null;
    }
}
