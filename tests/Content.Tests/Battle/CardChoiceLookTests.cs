/*
 * Tests the table on which a player chooses a card, by filling its view directly rather than by
 * levelling up. Most of the cards are made by Sample and Evolution, so that what is held, offered
 * and evolved is known exactly; the last test reads the game's own card table instead. What the
 * robot holds is set through its card container, and SetCards then gets the offer, the held
 * abilities, the slots and the cards among which evolutions are looked up.
 */
using Game;

namespace Content.Tests;

public class CardChoiceLookTests : BattleTest
{
    [Theory]
    [InlineData(540, 960, "English")]
    [InlineData(540, 1200, "Russian")]
    [InlineData(1600, 900, "Russian")]
    public void A_full_table_fits_the_window_and_shows_what_each_card_is(int width, int height, string language)
    {
        Screen.Resize(width, height);
        Texts.SetLanguage(language);
        Card mine = Sample(CardAbilityType.LandMine, "skull"), strike = Sample(CardAbilityType.ArtilleryStrike, "target");
        Card frame = Sample(CardAbilityType.NanoFrame, "heart", CardType.Supply);
        Card magnet = Sample(CardAbilityType.MagneticField, "crystal", CardType.Supply);
        Card minefield = Evolution(CardAbilityType.EvoLandMine, mine, magnet);
        Card barrage = Evolution(CardAbilityType.EvoArtilleryStrike, strike, frame);
        var held = Robot.Object.Require<CharacterCardsContainer>();
        // The evolution wants its weapon at the maximum, hence 5, as many as the modifications
        // that Sample gives; the strike at 2 leaves room for a next level.
        held.ApplyRestoredCards(mine, 5);
        held.ApplyRestoredCards(strike, 2);
        held.ApplyRestoredCards(magnet, 1);

        var view = Objects.First<CardsChoiceController>()!.View;
        view.Object.Active = true;
        view.SetViewsLeft(1, 2);
        view.SetCards(new([minefield, strike, frame], held.GetAbilities(), 5, [mine, strike, frame, magnet, minefield, barrage], true));
        view.SetRerollButton(active: true, isAd: language == "English", price: 20);
        // Stops while the cards are still being dealt, for a picture of the movement; the next
        // wait lets them come to rest before anything is checked.
        Play(0.18f);
        Keep("dealing");
        Play(0.9f);
        Keep("standing");

        Assert.All(view.AllInChildren<Control>().Where(control => control.Focusable), control =>
            Assert.True(control.IsReachable && view.UiRect.ContainsWorld(control.UiRect.WorldArea.Min), $"{control} is out of reach."));
        // The strike is held already, so only the minefield and the frame are new.
        Assert.Equal([true, false, true], view.Elements.Select(card => card.NewFlag.Active));
        // The minefield is an evolution itself, and the frame is the supply that the held strike
        // needs for the barrage. The strike gets no mark.
        Assert.Equal([true, false, true], view.Elements.Select(card => card.AvailableEvoRoot.Active));
        // Filled pips show the level that the choice would give: the strike goes from 2 to 3, and
        // the two new cards start at 1.
        Assert.Equal([1, 3, 1], view.Elements.Select(card =>
            card.Indicator.AllInChildren<ImageElement>().Count(pip => pip.IsRunning && pip.Image.Sprite == card.Indicator.FilledSprite)));

        Press(view.Elements[1].Button);
        Play(0.15f);
        Keep("chosen");

        // The barrage needs the frame no more, and is named anew in another language.
        held.ApplyRestoredCards(barrage, 1);
        view.SetCards(new([frame], held.GetAbilities(), 5, [mine, strike, frame, magnet, minefield, barrage], true));
        Step();
        Assert.False(view.Elements[0].AvailableEvoRoot.Active);
        // The label is found by its text in the old language and kept, so the check below proves
        // that this very label changes without another SetCards.
        var mark = view.AllInChildren<Label>().First(label => label.Text == Texts.Translate("cards.evolution.short"));
        Texts.SetLanguage(language == "English" ? "Russian" : "English");
        Step(2);
        Assert.Equal(Texts.Translate("cards.evolution.short"), mark.Text);

        // The size is part of the name, so that the windows of the theory don't overwrite each
        // other's pictures.
        void Keep(string moment)
        {
            using var picture = Picture(Theme.Green.Shade);
            picture.Keep($"choice-{moment}-{width}x{height}");
        }
    }

    /// <summary>
    /// In turn: the strike is held, so a full robot doesn't matter; the mine takes one of two
    /// slots, so the strike still fits; the mine takes the only slot, so the barrage is out of
    /// reach and the frame must not hint at it.
    /// </summary>
    [Theory]
    [InlineData(CardAbilityType.ArtilleryStrike, 1, true)]
    [InlineData(CardAbilityType.LandMine, 2, true)]
    [InlineData(CardAbilityType.LandMine, 1, false)]
    public void A_supply_names_the_strike_only_if_the_robot_has_it_or_has_a_slot_for_it(CardAbilityType weapon, int slots, bool isNamed)
    {
        List<Card> weapons = [Sample(CardAbilityType.LandMine, "skull"), Sample(CardAbilityType.ArtilleryStrike, "target")];
        var frame = Sample(CardAbilityType.NanoFrame, "heart", CardType.Supply);
        var held = Robot.Object.Require<CharacterCardsContainer>();
        held.ApplyRestoredCards(weapons.Find(card => card.MetaData.AbilityType == weapon)!, 1);

        var view = Objects.First<CardsChoiceController>()!.View;
        var barrage = Evolution(CardAbilityType.EvoArtilleryStrike, weapons[1], frame);
        view.SetCards(new([frame], held.GetAbilities(), slots, [.. weapons, frame, barrage], true));
        Assert.Equal(isNamed, view.Elements[0].AvailableEvoRoot.Active);
    }

    [Theory]
    [InlineData("English")]
    [InlineData("Russian")]
    public void Every_level_of_every_card_can_be_read(string language)
    {
        Screen.Resize(540, 960);
        Texts.SetLanguage(language);
        var choice = Objects.First<CardsChoiceController>()!;
        choice.View.Object.Active = true;
        // Without this an empty table would pass, since the loop would check nothing.
        Assert.NotEmpty(choice.CardConfig.Abilities);
        foreach (var card in choice.CardConfig.Abilities)
        {
            // No held abilities are given, so the card is shown as a new one.
            choice.View.SetCards(new([card], [], 5, choice.CardConfig.Abilities, false));
            Step();
            var (name, gain) = (choice.View.Elements[0].NameText, choice.View.Elements[0].DescriptionText);
            // A card that some robot includes is excused from the check of its text as a new card,
            // but not from that of its levels below.
            bool isHeldFromTheStart = card.IncludedRobots.Length > 0;
            Assert.True(isHeldFromTheStart || gain.ShownSize >= Theme.SmallText, $"Too long for a new card: {gain.Text}");
            for (int level = 1; level <= card.Ability.GetMaxLevel(); level++)
            {
                gain.Text = Manager<LocalizationItemManager>().GetAbilityDescription(card.MetaData.AbilityType, level);
                Assert.All([name, gain], label => Assert.True(label.ShownSize >= Theme.SmallText, $"Too long: {label.Text}"));
            }
        }
    }

    static Card Sample(CardAbilityType type, string icon, CardType kind = CardType.Weapon) => new()
    {
        Id = $"{type}",
        MetaData = new() { AbilityType = type, Type = kind, Name = $"card.{type}.name", ImageReference = $"icons/{icon}" },
        Ability = new PassiveAbilityData { Action = new HealAction { Modifications = [new(), new(), new(), new(), new()] } },
    };

    static Card Evolution(CardAbilityType type, Card weapon, Card supply)
    {
        // The conditions refer to the cards by Id, which Sample makes from the ability type, so
        // two samples of one type could not be told apart.
        var card = Sample(type, "rocket");
        (card.IsEvolution, card.EvolutionConditions) = (true, [new(weapon.Id, NeedMax: true), new(supply.Id)]);
        return card;
    }
}
