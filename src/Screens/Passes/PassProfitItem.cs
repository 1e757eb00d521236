namespace Screens;

/// <summary>One line of a pass's offer: a kind of reward and its total.</summary>
public sealed class PassProfitItem : Component
{
    /// <summary>The picture is that of so many, whatever the total.</summary>
    const int PicturedCount = 1000;

    public Image Image = null!;
    public Label AmountText = null!;

    public void Initialize(TypeReward reward, int amount)
    {
        ServiceLocator.GetManager<SpriteManager>().SetRewardSprite($"{reward}", PicturedCount, Image);
        AmountText.Text = $"{amount}";
    }
}
