/*
 * Stages one evolution, from the offer to the fight after it, and photographs the steps. Run gives
 * the robot the cards that the evolution demands, then a full level of experience to open the
 * choice. Wish puts the evolution in the middle of three cards, where the tap on D2 takes it. The
 * last pictures follow at the delays in Looks.
 */
using Game;

namespace Tour;

/// <summary>Photographs how an evolution is offered and taken, and what follows in the fight.</summary>
static class MomentPictures
{
    /// <summary>Seconds after the choice has closed.</summary>
    static readonly float[] Looks = [0.1f, 0.25f, 0.5f, 0.9f, 1.4f];

    public static void Run(string folder, string[] wishes)
    {
        // The result is dropped: the call only holds the words against the known ones, and the
        // lines below pick them out by sort.
        wishes.Choose([.. EvolutionPictures.Ids, "--upright", SampleVisit.English, SampleVisit.Russian]);
        var (width, height) = wishes.Contains("--upright") ? (540, 960) : (1280, 720);
        string id = wishes.FirstOrDefault(wish => wish.Contains("evo"), "evo_thermonuclear_aura");
        using var album = new Album(folder, width, height);
        using var stage = new WeaponStage();
        album.FitScreen();
        if (wishes.Contains(SampleVisit.Russian)) Texts.SetLanguage(SampleVisit.Russian);

        var choice = Objects.First<CardsChoiceController>()!;
        choice.LandsConfig = null;
        choice.Initialize(BattleTest.Robot);
        choice.SetForcedSelector(new Wish(id));
        var held = BattleTest.Robot.Require<CharacterCardsContainer>();
        // The conditions must be met before the offer is dealt, since Wish looks for the evolution
        // among the possible cards.
        foreach (var needed in choice.CardConfig.Find(id)!.EvolutionConditions)
        {
            var card = choice.CardConfig.Find(needed.CardId)!;
            held.ApplyNewAbility(card, needed.NeedMax ? card.Ability.GetMaxLevel() : 1);
        }
        EngineTest.Play(6);
        WeaponStage.Gather();
        album.Take("before");

        var levels = BattleTest.Robot.Require<LeveledCharacter>();
        levels.XPMultiplier = 1;
        levels.AddXP(levels.MaxExperiencePoints);
        // Back to 0, so that experience from the fight cannot open a second offer over the
        // pictures.
        levels.XPMultiplier = 0;
        EngineTest.PlayUntil(() => choice.View.IsRunning);
        EngineTest.Play(0.25f);
        album.Take("dealing");
        EngineTest.Play(1);
        album.Take("offer");
        stage.Hands.Tap(Key.D2);
        EngineTest.Play(0.15f);
        album.Take("taken");
        EngineTest.PlayUntil(() => !choice.View.IsRunning && Clock.Scale > 0);
        float begun = Clock.Now;
        foreach (float look in Looks)
        {
            // Delays count from the close of the choice, not from the last picture: 0.5 comes 0.25
            // s after 0.25.
            EngineTest.PlayUntil(() => Clock.Now >= begun + look);
            album.Take($"after-{look}");
        }
    }

    /// <summary>Puts that card into the middle of the offer.</summary>
    sealed class Wish(string id) : ICardsSelector
    {
        public void SelectCards(int count, List<Card> possibleCards, List<Card> cardsToSelect)
        {
            // Taken out first, so that it cannot also be its own neighbour. The offer has three
            // cards whatever the count, and needs two others left for the neighbours to differ.
            var wanted = possibleCards.Find(card => card.Id == id)!;
            possibleCards.Remove(wanted);
            cardsToSelect.AddRange([possibleCards[0], wanted, possibleCards[^1]]);
        }
    }
}
