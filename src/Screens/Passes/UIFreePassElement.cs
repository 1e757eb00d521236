namespace Screens;

/// <summary>A free reward of the season pass, with its level and the stretch of the bar that leads to it.</summary>
public sealed class UIFreePassElement : SeasonPassCell
{
    public Label NumberOfTrophy = null!;
    public SceneObject ReachedMark = null!;
    public Slider Slider = null!;

    protected override string Track => "free";

    public void Initialize(FreePassStruct data, int minValue, int id)
    {
        Show(new(data.RewardType, data.FreeRewardAmount), data.FreeRewardImage, id, minValue, data.CountToUnlock);
        NumberOfTrophy.Text = $"{data.NumberOfFreePasses}";
        ReachedMark.Active = Cell.State != PassElementState.Locked;
        Slider.Value = Maths.Clamp01((float)(Count - minValue) / Math.Max(1, data.CountToUnlock - minValue));
    }

    public void CoinsButtonPressed() => Claim();
}
