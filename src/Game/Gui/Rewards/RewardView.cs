/*
 * Puts a sprite and a converted amount into its widgets, which LootContainerView refills for each
 * list.
 */
namespace Game;

/// <summary>One reward: its picture and its amount.</summary>
public class RewardView : Script
{
    public Image Icon = null!;
    public Label Text = null!;

    public Transform TextTransform => Text.Transform;

    public void Set(Sprite? sprite) => Icon.Sprite = sprite;
    public void SetText(long amount, string prefix = "") => Text.SetConvertedValue(amount, prefix);
    /// <summary>
    /// LootContainerView passes false for surplus views and for counts of zero or less.
    /// </summary>
    public void SetActive(bool active) => Object.Active = active;
}
