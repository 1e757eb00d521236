using Game;
using static Game.ServiceLocator;

namespace Content;

/// <summary>Shows any prize: its picture, its amount, and behind cards and equipment the colour of their rarity.</summary>
public sealed class PrizeTile : Component
{
    public Image Icon = null!;
    public Label Amount = null!;

    /// <summary>Lies over the tile's own plate while the prize has a rarity.</summary>
    public Image? RarityPlate;

    /// <summary>Tells a robot's cards from the robot itself.</summary>
    public SceneObject? CardMark;

    /// <summary>Stands in place of an amount, since a robot is worth more than the cards that come with it.</summary>
    public const string NewRobotTerm = "ui.result.newRobot";

    /// <summary>The size of that term's letters. It must differ, or a grid that evens its letters would shrink the amounts to it.</summary>
    const float CaptionShare = 0.64f;

    CancellationTokenSource? loading;

    /// <summary>The height of an amount's letters.</summary>
    float amountSize;

    public Prize? Prize { get; private set; }

    /// <summary>No prize leaves the tile empty.</summary>
    public void Show(Prize? prize)
    {
        loading?.Cancel();
        loading = new();
        Prize = prize;
        Icon.Sprite = null;
        CardMark?.Active = prize is Prize.Cards;
        if (amountSize == 0) amountSize = Amount.Size;
        Amount.Size = prize is Prize.Robot ? CaptionShare * amountSize : amountSize;
        if (prize is null) Amount.Text = "";
        else if (prize is Prize.Robot) Amount.Text = Texts.Translate(NewRobotTerm);
        else Amount.SetConvertedValue(prize.Amount, CountConverter.XPrefix);

        var rarity = RarityOf(prize);
        RarityPlate?.Object.Active = rarity is not null;
        if (rarity is not null && RarityPlate is not null)
            GetManager<SpriteManager>().SetEquipmentRaritySprite(rarity.Value, RarityPlate, loading.Token);
        if (prize is not null) ShowPicture(prize, Icon, loading.Token);
    }

    /// <summary>For a picture without a tile. The larger an amount of coins or gems, the larger its heap.</summary>
    public static void ShowPicture(Prize prize, Image image, CancellationToken token = default)
    {
        var sprites = GetManager<SpriteManager>();
        switch (prize)
        {
            // What the player gets is the key, whatever a table shows: the chest waits in the shop.
            case Prize.Chests chests: ShowPicture(new Prize.Keys(chests.Chest), image, token); break;
            case { Picture: { IsValid: true } picture }: Load(picture); break;
            case Prize.Cards cards: Load(GetManager<VehicleManager>().GetRobotSpriteReference(cards.Name)); break;
            case Prize.Robot robot: Load(GetManager<VehicleManager>().GetRobotSpriteReference(robot.Name)); break;
            case Prize.Equipment item: Load(GetManager<EquipmentManager>().GetEquipmentById(item.Id).IconReference); break;
            default: sprites.SetRewardSprite(SpriteNameOf(prize), prize.Amount, image, token); break;
        }

        void Load(AssetRef<Sprite> picture) => picture.SetLoadedSpriteWithReferenceCheck(image, token);
    }

    static string SpriteNameOf(Prize prize) => prize switch
    {
        Prize.Trophies => nameof(EarnedReward.Trophy),
        Prize.Keys keys => Prizes.KeyPictureOf(keys.Chest),
        Prize.Token token => token.Name,
        _ => prize.GetType().Name,
    };

    static RarityType? RarityOf(Prize? prize) => prize switch
    {
        Prize.Cards cards => GetManager<VehicleManager>().GetRarity(cards.Name),
        Prize.Robot robot => GetManager<VehicleManager>().GetRarity(robot.Name),
        Prize.Equipment item => GetManager<EquipmentManager>().GetEquipmentById(item.Id).Rarity,
        Prize.RandomEquipment items => items.Rarity,
        _ => null,
    };
}
