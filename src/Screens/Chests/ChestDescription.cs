/*
 * Shows what a chest holds, either as a full list with a picture or as a short row of tiles. Build
 * makes one inactive root per table, with a row for each reward but no amounts yet; these are
 * written by LoadRewardsData each time the root is activated. Totals needs no activation, since
 * BuildTile writes the summed amount at once. Rows and tiles both take their picture from CardOf
 * and their colour from the rarity of the reward.
 */
namespace Screens;

/// <summary>A chest beside the list of how much of each reward it holds, from the table by which it is filled.</summary>
public sealed class ChestDescription : Script
{
    const float ListWidth = 840, PictureSize = 440;

    ChestType chest;

    internal List<ChestDescriptionRewardUnit> RewardUnits { get; private set; } = [];

    internal static SceneObject Build(ChestRewardStruct table)
    {
        var chest = table.ChestType;
        // The rows keep the order of the table. RewardUnits is drawn from them below, so each unit
        // belongs to a visible row.
        var rows = table.Rewards!.Select(entry => ChestDescriptionRewardUnit.Build(entry, CardOf(chest, entry), ListWidth)).ToList();
        var picture = Ui.Box().Sized(PictureSize).Holding(
            TurningRays.Build(chest.GetLight()).Sized(1.4f * PictureSize),
            Ui.Icon(Assets.Load<ChestDBConfig>(GameTables.ChestPictures).ChestConfig[(int)chest].ClosedChestSprite, PictureSize));
        return Ui.Halves(
                picture,
                Ui.Column(gap: Theme.Lift, [Ui.Title("chest.holds", Theme.LabelText).High(64), .. rows]).Wide(ListWidth))
            .Named($"{chest}").Inactive()
            .With(new ChestDescription { chest = chest, RewardUnits = rows.ConvertAll(row => row.Require<ChestDescriptionRewardUnit>()) });
    }

    /// <summary>How many robot cards and how much gear the chest always holds, as wares of a shelf in the shop.</summary>
    internal static SceneObject Totals(ChestType chest, float tileSize)
    {
        var table = Assets.Load<ChestRewardsConfig>(GameTables.Chests).ChestRewards.First(table => table.ChestType == chest);
        // Coins and gems are left out, so only cards and gear are counted.
        var wares = table.Rewards!.Where(entry => entry.RewardType is not (OfferedReward.Coins or OfferedReward.Gems));
        // Rewards for the same equipped item share a tile. The last entry of a group gives the
        // picture and the upper colour, so the table has to list the better rarities later.
        return Ui.Row(gap: Theme.Gap / 2, wares
            .GroupBy(entry => ChestRewardManager.EquippedItem(entry.RewardType)).OrderBy(kind => kind.Key)
            .Select(kind => ChestDescriptionRewardUnit.BuildTile([.. kind], CardOf(chest, kind.Last()), tileSize))).Named("Totals");
    }

    protected override void OnActivated() => LoadRewardsData();

    /// <summary>
    /// Throws if the chest has no cards or none of this reward type, so each reward in a table
    /// needs its card.
    /// </summary>
    static CardPicture CardOf(ChestType chest, RewardDataCards entry) =>
        Assets.Load<ChestCardPictures>(GameTables.ChestCards).GetCardsForChest(chest)!.Cards
            .First(card => card.TypeOfCard == entry.RewardType);

    void LoadRewardsData()
    {
        var table = ServiceLocator.GetManager<ChestRewardManager>().GetRewardByType(chest).Rewards ?? [];
        foreach (var unit in RewardUnits)
        {
            // The pattern fails on null, so a unit whose type is missing from the table keeps the
            // text it had. If a type is listed twice, the first entry counts.
            if (table.FirstOrDefault(entry => entry.RewardType == unit.RewardType)?.GetRange() is var (min, max))
                unit.SetRewardData(unit.RewardType, min, max);
        }
    }
}

/// <summary>One line of a <see cref="ChestDescription"/>.</summary>
public sealed class ChestDescriptionRewardUnit : Component
{
    const float Height = 108, TileSize = 92, CoinsWidth = 460, CountWidth = 190;

    Label rewardText = null!;

    /// <summary>For an amount that is always the same.</summary>
    bool showMin;

    public OfferedReward RewardType { get; private set; }
    internal string Amount => rewardText.Text;

    internal static SceneObject Build(RewardDataCards entry, CardPicture card, float width)
    {
        // Fixed means that no float multipliers are used and both ends of RewardAmount agree. The
        // ends are only read when there are no multipliers, and then two values are needed.
        var unit = new ChestDescriptionRewardUnit
        {
            RewardType = entry.RewardType,
            showMin = !entry.UseFloatMultipliers && entry.RewardAmount[0] == entry.RewardAmount[1],
        };
        // Coins get the wider column at the cost of the name: of 840, the tile and the amount
        // leave 288 for coins and 558 for others, less the gaps.
        float amountWidth = entry.RewardType == OfferedReward.Coins ? CoinsWidth : CountWidth;
        return Ui.Box().Sized(width, Height).Backed(Plates.Well()).With(unit).Holding(
            Ui.Tile(SwatchOf(entry), TileSize, card.CardSpriteReference).Anchored(Alignment.Left, Theme.Lift),
            Ui.Text(card.CardName, Theme.BodyText).Aligned(Alignment.Left)
                .Stretched(TileSize + Theme.Gap + Theme.Lift, amountWidth + Theme.Gap, 0, 0),
            Ui.Label().Tinted(Theme.Gold).Aligned(Alignment.Right).Sized(amountWidth, Height).Anchored(Alignment.Right, -Theme.Gap)
                .As(out unit.rewardText));
    }

    /// <summary>The picture of a reward, which waits for its <see cref="Stocking"/>, over the amount of all its rarities.</summary>
    /// <param name="entries">The best last: its colour shines from above on that of the next best.</param>
    internal static SceneObject BuildTile(IReadOnlyList<RewardDataCards> entries, CardPicture card, float size)
    {
        // The ends are summed separately: rarities giving 1–2 and 3–3 make 4–5. Only when both
        // sums agree is a single number shown.
        var (min, max) = (entries.Sum(entry => entry.GetRange().Min), entries.Sum(entry => entry.GetRange().Max));
        string amount = min == max ? $"{CountConverter.XPrefix}{min}" : RangeOf(min, max);
        // With one entry the index is clamped to 0, so both halves take the same colour. An empty
        // list would throw.
        var (best, next) = (SwatchOf(entries[^1]), SwatchOf(entries[Math.Max(0, entries.Count - 2)]));
        return Ui.Tile(new(best.Top, next.Bottom), size, Ui.Box().Sized(size).Holding(
            Stocking.Ware(card.CardSpriteReference, size * 0.6f).Pinned(Alignment.Centre, y: size * 0.14f),
            Ui.Label(amount, size * 0.25f).Pinned(Alignment.Bottom, y: size * 0.2f)));
    }

    /// <summary>
    /// showMin was settled in Build, so a fixed amount shows min and ignores max.
    /// </summary>
    internal void SetRewardData(OfferedReward type, int min, int max)
    {
        RewardType = type;
        rewardText.Text = showMin ? CountConverter.ToText(min) : RangeOf(min, max);
    }

    static string RangeOf(int min, int max) => $"{CountConverter.ToText(min)}–{CountConverter.ToText(max)}";

    static Swatch SwatchOf(RewardDataCards entry) => CardUI.SwatchOf(ChestRewardManager.RarityOf(entry.RewardType));
}
