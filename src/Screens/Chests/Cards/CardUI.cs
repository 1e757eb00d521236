using static Game.ServiceLocator;

namespace Screens;

/// <summary>
/// A reward card: a robot's cards, an item, or something plain such as coins. A <see cref="CardTurn"/> lets it lie face down.
/// </summary>
public sealed class CardUI : Script
{
    /// <summary>A small card has little but a picture and a name, which stays readable when many cards share the table.</summary>
    internal static readonly Vector2 Size = new(280, 372), SmallSize = new(280, 296);

    const float Picture = 152, PlainPicture = 200, PictureY = 47, Indent = 16, TextIndent = 26;
    const float SmallPicture = 130, SmallPictureY = 47;

    internal SceneObject CardImageObj = null!;
    internal Image CardImage = null!;

    /// <summary>The amount; of an item, its slot.</summary>
    internal Label AmountText = null!;

    SceneObject robotRoot = null!, equipmentRoot = null!, trail = null!;
    Image robotImage = null!, equipmentImage = null!;

    /// <summary>The plates behind a robot and behind an item.</summary>
    Image backOfRobotImage = null!, equipmentRootImage = null!;

    /// <summary>How many copies of an item, if more than one.</summary>
    Label equipmentText = null!;

    /// <summary>The name of a robot or an item.</summary>
    Label nameText = null!;

    /// <summary>The rarity, or the name of a currency.</summary>
    Label kindText = null!;

    /// <summary>It holds a name or an amount, not both, and counts a robot's cards like copies of an item.</summary>
    bool isSmall;

    internal OfferedReward RewardType { get; private set; }

    public static SceneObject Build() => Build(isSmall: false);

    public static SceneObject BuildSmall() => Build(isSmall: true);

    /// <summary>The card in its place, and the two ends of its flight there.</summary>
    internal static SceneObject Table(SceneObject card, CardThrow flight)
    {
        var (from, to) = (Ui.Box("From").Pinned(Alignment.Centre, y: -Size.Y), Ui.Box("To"));
        (flight.PointA, flight.PointB) = (from.Transform, to.Transform);
        return Ui.Box("Table").Holding(from, to, card);
    }

    /// <summary>The colours of a rarity; slate for what has none.</summary>
    internal static Swatch SwatchOf(RarityType? rarity) => rarity switch
    {
        RarityType.Legendary => Theme.Yellow,
        RarityType.Epic => Theme.Purple,
        RarityType.Rare => Theme.Blue,
        RarityType.Uncommon => Theme.Green,
        null => Theme.Slate,
        _ => Theme.Steel,
    };

    public bool IsEquippedCard() => ChestRewardManager.EquippedItem(RewardType);
    public void DeactivateTrail(bool isActive) => trail.Active = isActive;

    public void SetCard(RewardCard card)
    {
        var (item, robot) = (card.Equipment, card.Robot ?? RobotNameType.None);
        var image = Arrange(card.Count, card.Type, item?.Id, robot, item?.Slot ?? EquipmentType.None);
        if (card.Picture.IsValid) card.Picture.SetLoadedSprite(image, LifeToken);
    }

    /// <returns>The image that is to show the picture.</returns>
    internal Image Arrange(int amount, OfferedReward type, string? id, RobotNameType robot, EquipmentType slot)
    {
        RewardType = type;
        robotRoot.Active = IsRobotCard();
        equipmentRoot.Active = IsEquippedCard();
        CardImageObj.Active = !IsRobotCard() && !IsEquippedCard();

        nameText.Text = NameOf(id, robot);
        if (isSmall && nameText.Text is not "") AmountText.Text = "";
        else if (IsEquippedCard()) AmountText.Text = NameOf(slot);
        else AmountText.SetConvertedValue(amount, IsRobotCard() ? CountConverter.XPrefix : "");
        equipmentText.Object.Active = amount > 1 && (IsEquippedCard() || (isSmall && IsRobotCard()));
        equipmentText.SetConvertedValue(amount, CountConverter.XPrefix);

        kindText.Text = type is OfferedReward.Coins or OfferedReward.Gems
            ? Texts.Translate($"chest.reward.{type}")
            : ItemOf(id)?.GetRarityTitle() ?? ChestRewardManager.RarityOf(type)?.GetTitle() ?? "";
        SetBacks();
        return IsRobotCard() ? robotImage : IsEquippedCard() ? equipmentImage : CardImage;
    }

    bool IsRobotCard() => ChestRewardManager.IsRobotRewardType(RewardType);

    /// <summary>The translated name of a slot.</summary>
    static string NameOf(EquipmentType slot) => slot switch
    {
        EquipmentType.LeftHandWeapon => Texts.Translate("Left cannon"),
        EquipmentType.RightHandWeapon => Texts.Translate("Right cannon"),
        EquipmentType.Body => Texts.Translate("body"),
        EquipmentType.Motion => Texts.Translate("running gear"),
        _ => "",
    };

    string NameOf(string? id, RobotNameType robot)
    {
        if (IsRobotCard()) return GetManager<LocalizationItemManager>().VehicleRobotNameTitle(robot);
        return ItemOf(id) is { } item ? Texts.Translate(item.NameKey) : "";
    }

    EquipmentItem? ItemOf(string? id) =>
        IsEquippedCard() && GetManager<EquipmentManager>().TryGetEquipmentById(id, out var item) ? item : null;

    void SetBacks()
    {
        if (ChestRewardManager.RarityOf(RewardType) is { } rarity)
            backOfRobotImage.Sprite = equipmentRootImage.Sprite = Plates.Tile(SwatchOf(rarity));
    }

    static SceneObject Build(bool isSmall)
    {
        var card = new CardUI { isSmall = isSmall };
        var face = Ui.Box("Body").Stretched().Holding(
            Layout(Theme.Slate, isSmall, out card.CardImage).As(out card.CardImageObj),
            Layout(Theme.Blue, isSmall, out card.robotImage).As(out card.robotRoot).As(out card.backOfRobotImage).Inactive()
                .Holding(isSmall
                    ? Ui.Icon("icons/card", 56).Pinned(Alignment.TopLeft, 40, -38)
                    : Ui.Icon("icons/card", 64).Pinned(Alignment.BottomLeft, 54, 52)),
            Layout(Theme.Steel, isSmall, out card.equipmentImage).As(out card.equipmentRoot).As(out card.equipmentRootImage).Inactive(),
            Ui.Label(size: 34).Across(Alignment.Top, 44, y: -Indent, margin: TextIndent).As(out card.kindText),
            Ui.Label(size: 34).Across(Alignment.Bottom, 72, y: 88, margin: TextIndent).As(out card.nameText),
            Ui.Label(size: 40).Tinted(Theme.Gold).As(out card.AmountText)
                .Across(Alignment.Bottom, 48, y: 28, margin: Indent + TextIndent / 2),
            Ui.Label(size: 52).Anchored(Alignment.Right, -Indent, PictureY - 44).Inactive().As(out card.equipmentText));
        if (isSmall) card.GiveRoomToTheName();
        else card.CardImage.Object.Sized(PlainPicture).Pinned(Alignment.Centre, y: 14);

        var root = CardTurn.Build(isSmall ? SmallSize : Size, face, Ui.Box("Trail").With(Trail()).As(out card.trail)).As(out CardTurn turn);
        var dealt = root.Add(new FeedbackPlayer(new SoundFeedback("sounds/card-deal")));
        return root.With(card)
            .With(new CardThrow { Subject = root.Transform, FlipSide = turn.Back.Object, SpawnCardFeedback = dealt });
    }

    static SceneObject Layout(Swatch swatch, bool isSmall, out Image picture)
    {
        float level = isSmall ? SmallPictureY : PictureY;
        var face = Ui.Image(Plates.Tile(swatch)).Stretched().Holding(
            Ui.Image(Lights.Glow).Tinted(Colour.White.WithAlpha(0.8f)).Sized(Size.X - Indent).Pinned(Alignment.Centre, y: level),
            Ui.Icon(size: isSmall ? SmallPicture : Picture).Pinned(Alignment.Centre, y: level).As(out picture));
        return isSmall ? face : face.Holding(Ui.Image(Plates.Well(20)).Across(Alignment.Bottom, 60, y: 22, margin: Indent));
    }

    // The colour of the plate tells the rarity.
    void GiveRoomToTheName()
    {
        const float NameSize = 42, AmountSize = 56, NameHeight = 108;
        kindText.Object.Active = false;
        (nameText.Size, AmountText.Size) = (NameSize, AmountSize);
        foreach (var text in new[] { nameText, AmountText })
            text.Object.Across(Alignment.Bottom, NameHeight, y: Indent, margin: Indent);
        equipmentText.Size = NameSize;
        equipmentText.Object.Anchored(Alignment.TopRight, -Indent, -Indent / 2);
    }

    static ParticleEffect Trail() => new()
    {
        Look = ParticleLook.Glow, PlaysWhenActivated = true, Loops = true, Rate = 120, Radius = 50,
        Life = 0.2f, StartSize = new(60, 130), Colour = Theme.Gold,
    };
}
