namespace Screens;

/// <summary>The offer of one track: all that it pays over the whole pass, and the button that takes it.</summary>
public sealed class PassOfferPanel : Component
{
    public SceneObject ProfitRoot = null!;

    /// <summary>Carries a <see cref="PassProfitItem"/>.</summary>
    public Template ProfitTemplate = null!;

    public GemsOfferGUIElement Offer = null!;

    /// <summary>One line for each kind of reward, in the order in which they first come. A track that is owned is not offered.</summary>
    public void Show(IEnumerable<PassReward> track, bool isOwned)
    {
        Object.Active = !isOwned;
        if (isOwned) return;
        var kinds = track.GroupBy(reward => reward.Type, reward => reward.Amount).ToList();
        foreach (var (line, kind) in ProfitRoot.KeepChildren<PassProfitItem>(kinds.Count, ProfitTemplate).Zip(kinds))
            line.Initialize(kind.Key, kind.Sum());
    }
}
