using Content;
using Game;

namespace Benchmarks;

/// <summary>
/// Plays each card at each level in a <see cref="CardBout"/> and prints what it adds to the gun. CORVALT_CARDS may list the ids to play.
/// </summary>
sealed class CardsBenchmark : IBenchmark
{
    /// <summary>What a weapon must add to the gun at its first level, and may at its last, in percent.</summary>
    const float Useless = 15, Overwhelming = 500;

    /// <summary>What a supply at its last level must better in percent: the damage, the experience or the harm.</summary>
    const float Idle = 15;

    /// <summary>Held along with each supply.</summary>
    const string Companion = "tesla_storm";

    public string Name => "cards";

    public void Run(Budgets budgets)
    {
        var deck = ChosenCards();
        var supplies = deck.FindAll(card => card.MetaData.Type == CardType.Supply);
        List<(RobotNameType Robot, string? CardId, int Level, string? Companion)> jobs =
        [
            .. deck.Select(RobotOf).Distinct().Select(robot => (robot, (string?)null, 1, (string?)null)),
            .. deck.SelectMany(Levels, (card, level) => (RobotOf(card), card.Id, level, (string?)null)),
            (RobotNameType.Rocky, null, 1, Companion),
            .. supplies.Select(card => (RobotOf(card), card.Id, Levels(card).Last(), Companion)),
        ];
        var played = Workers.Do(this, jobs, job => CardBout.Play(job.Robot, job.CardId, job.Level, job.Companion)).ToDictionary();

        List<float[]> weapons = [];
        Console.WriteLine("By level: damage on top of the gun's in percent / percent of its health that the robot loses a second");
        foreach (var ((robot, _, _, _), gun) in played.Where(bout => bout.Key is { CardId: null, Companion: null }))
            Console.WriteLine($"{$"{robot}'s gun",-24}{gun.Dealt,6:0} a second / {gun.Lost:0.0}");
        foreach (var card in deck)
        {
            CardBout[] bouts = [.. Levels(card).Select(level => played[(RobotOf(card), card.Id, level, null)])];
            float[] gains = [.. bouts.Select(bout => 100 * (bout.Dealt / played[(RobotOf(card), null, 1, null)].Dealt - 1))];
            Console.WriteLine($"{card.Id,-24}{string.Concat(gains.Zip(bouts, (gain, bout) => $"{gain,6:+0;-0;0} /{bout.Lost,4:0.0}"))}");
            if (card is { MetaData.Type: CardType.Weapon, IsEvolution: false }) weapons.Add(gains);
        }
        var alone = played[(RobotNameType.Rocky, null, 1, Companion)];
        foreach (var card in supplies)
        {
            var aided = played[(RobotOf(card), card.Id, Levels(card).Last(), Companion)];
            float[] gains = [aided.Dealt / alone.Dealt - 1, aided.Learnt / alone.Learnt - 1, 1 - aided.Lost / alone.Lost];
            Console.WriteLine($"{card.Id} with {Companion}: "
                + $"{gains[0]:+0%;-0%} damage, {gains[1]:+0%;-0%} experience, {-gains[2]:+0%;-0%} harm");
            budgets.AtLeast($"{card.Id} betters one of them by", 100 * gains.Max(), Idle, "%");
        }
        if (weapons.Count == 0) return;

        budgets.AtLeast("the weakest weapon at its first level adds", weapons.Min(gains => gains[0]), Useless, "%");
        budgets.AtMost("the strongest weapon at its last level adds", weapons.Max(gains => gains[^1]), Overwhelming, "%");
    }

    public static List<Card> ChosenCards()
    {
        var deck = Deck();
        string[] chosen = Tool.Words("CORVALT_CARDS").Choose(deck.Select(card => card.Id));
        return deck.FindAll(card => chosen.Contains(card.Id));
    }

    public static RobotNameType RobotOf(Card card) => card.IncludedRobots.FirstOrDefault(RobotNameType.Rocky);

    // An evolution is taken once.
    static IEnumerable<int> Levels(Card card) => Enumerable.Range(1, card.IsEvolution ? 1 : card.Ability.GetMaxLevel());

    static List<Card> Deck()
    {
        using var engine = new EngineTest(GameContent.Catalogue());
        return [.. Assets.Load<CardAbilityConfig>(GameTables.Cards).Abilities.OrderBy(card => (card.MetaData.Type, card.IsEvolution))];
    }
}
