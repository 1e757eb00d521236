/*
 * Puts one row of free pass data on its cell, level badge and piece of the bar, and leaves the
 * state and the claiming of the reward to SeasonPassCell.
 */
namespace Screens;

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

    /// <summary>
    /// Show must come first, because it sets the cell's state, from which the mark is then lit for
    /// any state but Locked.
    /// </summary>
    public void Initialize(FreePassStruct data, int minValue, int id)
    {
        Show(new(data.RewardType, data.FreeRewardAmount), data.FreeRewardImage, id, minValue, data.CountToUnlock);
        levelText.Text = $"{data.NumberOfFreePasses}";
        reachedMark.Active = Cell.State != PassElementState.Locked;
        // Each cell fills only its own stretch: from 10 to 30, a count of 25 gives 0.75, one below
        // 10 gives 0 and one above 30 gives 1.
        slider.Value = Maths.Clamp01((float)(Count - minValue) / Math.Max(1, data.CountToUnlock - minValue));
    }

    internal void CoinsButtonPressed() => Claim();
}
