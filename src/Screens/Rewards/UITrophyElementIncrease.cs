namespace Screens;

/// <summary>The picture and the amount of one reward of the trophy road.</summary>
public sealed class UITrophyElementIncrease : Component
{
    const float CaptionSize = 50;

    public Image? IconImage;
    public Label? AmountCount;

    TrophyElement? reward;
    CancellationToken token;

    public void Initialize(TrophyElement? rewardData, CancellationToken cancellation)
    {
        reward = rewardData;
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
        else if (prize is Prize.Robot) (AmountCount.Size, AmountCount.Text) = (Theme.SmallText, Texts.Translate(PrizeTile.NewRobotTerm));
        else AmountCount.SetConvertedValue(prize is Prize.Chests ? 1 : count, CountConverter.XPrefix);
    }

    /// <summary>The farthest step that is reached and not collected.</summary>
    static TrophyElement? GetLastAvailableReward()
    {
        var trophies = ServiceLocator.GetManager<TrophyManger>();
        return trophies.GetWaitingSteps() is [.., int last] ? trophies.GetSquadData()[last] : null;
    }
}
