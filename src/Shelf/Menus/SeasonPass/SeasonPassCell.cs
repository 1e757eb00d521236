using Content;
using static Game.ServiceLocator;

namespace Screens;

/// <summary>A reward of the season pass. It grants by itself, and the preferences remember that it did.</summary>
public abstract class SeasonPassCell : Component
{
    public const float StepWidth = 340, LaneHeight = 440;

    const float CellSize = 240;

    internal PassCell Cell = null!;

    PassReward reward;
    AssetRef<Sprite> picture;
    int index;
    bool isReached;

    protected static int Count => SeasonPassManager.Count;

    /// <summary>Names the track in the preferences.</summary>
    protected abstract string Track { get; }

    string ClaimedKey => $"season_pass_{Track}_claimed_{index}";

    /// <param name="y">Of the reward, from the middle of its lane.</param>
    private protected static SceneObject Step<T>(PassLane lane, T step, float y, Action<T> onPress) where T : SeasonPassCell =>
        Ui.Box("Step").Sized(StepWidth, LaneHeight)
            .Holding(PassCell.Build(lane, CellSize).Pinned(Alignment.Centre, y: y).As(out step.Cell).Calls(onPress)).With(step);

    protected void Show(PassReward shown, AssetRef<Sprite> image, int id, int minValue, int countToUnlock)
    {
        reward = shown;
        picture = image;
        index = id;
        isReached = Count >= countToUnlock && minValue < Count;
        Refresh();
    }

    protected void Claim()
    {
        if (Cell.State != PassElementState.Available || InParents<SeasonPassPopup>() is not { IsHidden: false } popup) return;
        CustomPlayerPrefs.SetBool(ClaimedKey, true, isSaveImmediately: true);
        Refresh();
        Audio.Play(Cell.Claim.TakeSound);
        var prize = Prizes.Of(reward.Type, reward.Amount);
        if (prize is Prize.Chests { Chest: not ChestType.Wood } chests)
        {
            popup.ClosePopup();
            OpenOnStage(chests.Chest).Forget();
        }
        else if (prize is Prize.Coins or Prize.Gems)
        {
            Prizes.Give(prize, GetType().Name);
            popup.FlyToBank(prize, this);
        }
    }

    static async Task OpenOnStage(ChestType chest)
    {
        await ChestStage.Draw(chest);
        GUIManager.ShowPopupOnce(PopupType.SeasonPopup);
    }

    void Refresh()
    {
        // Its chests are opened at once, so they are shown as chests.
        Cell.Show(new Prize.Token($"{reward.Type}", reward.Amount).Pictured(picture), reward.Amount,
            PassCell.StateOf(CustomPlayerPrefs.GetBool(ClaimedKey), isReached));
    }
}

/// <summary>A free reward of the season pass, with its level and the stretch of the bar that leads to it.</summary>
public sealed class UIFreePassElement : SeasonPassCell
{
    Label levelText = null!;
    SceneObject reachedMark = null!;
    Slider slider = null!;

    protected override string Track => "free";

    public static SceneObject Build()
    {
        var step = new UIFreePassElement();
        return Step(PassLane.Free, step, y: 84, it => it.CoinsButtonPressed()).Holding(
            Ui.Bar(Theme.Yellow, value: 0).Wide(StepWidth - 108).Pinned(Alignment.BottomLeft).As(out step.slider),
            PassWidgets.LevelBadge(out step.levelText, out step.reachedMark).Pinned(Alignment.Bottom));
    }

    public void Initialize(FreePassStruct data, int minValue, int id)
    {
        Show(new(data.RewardType, data.FreeRewardAmount), data.FreeRewardImage, id, minValue, data.CountToUnlock);
        levelText.Text = $"{data.NumberOfFreePasses}";
        reachedMark.Active = Cell.State != PassElementState.Locked;
        slider.Value = Maths.Clamp01((float)(Count - minValue) / Math.Max(1, data.CountToUnlock - minValue));
    }

    internal void CoinsButtonPressed() => Claim();
}

/// <summary>A golden reward of the season pass. Until it is reached, it leads to the offer.</summary>
public sealed class UIGoldenPassElement : SeasonPassCell
{
    protected override string Track => "golden";

    public static SceneObject Build() => Step(PassLane.Golden, new UIGoldenPassElement(), y: -84, it => it.ButtonPressed());

    public void Initialize(GoldenPassStruct data, int id, int minValue) =>
        Show(new(data.RewardType, data.GoldRewardAmount), data.GoldenRewardImage, id, minValue, data.CountToUnlock);

    void ButtonPressed()
    {
        if (Cell.State == PassElementState.Locked) GUIManager.ShowPopupOnce(PopupType.EscortPassOfferPopup);
        else PurchaseOfferButtonPressed();
    }

    void PurchaseOfferButtonPressed() => Claim();
}
