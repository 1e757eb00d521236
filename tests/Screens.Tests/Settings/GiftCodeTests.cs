/*
 * Redeems gift codes through the settings popup and directly on the collection, and reads the
 * result from the gem balance. Codes come from the build and from a remote config file in the data
 * folder, so tests that publish codes write the file and then restart the game. Killing the game
 * in between shows that a used code is remembered.
 */
namespace Screens.Tests;

public class GiftCodeTests : GameTest
{
    static long Gems => Controller<CurrenciesModelController>().GemsAmount;
    static GiftCodeCollectionConfig Codes => Assets.Load<GiftCodeCollectionConfig>(Content.GameTables.GiftCodes);

    [Fact]
    public void A_code_gives_once_however_it_is_typed_and_even_if_the_game_is_killed()
    {
        OpenSettings();
        Enter("nonsense");
        Press("Redeem");
        // A refused code pays nothing and is cleared from the field.
        Assert.Equal((0, ""), (Gems, Objects.First<CodeChecker>()!.InputField.Text));

        // Lower case, with spaces around it, and sent by the Enter key where the other entries use
        // the button.
        Enter(" shiny ");
        Hands.Tap(Key.Enter);
        Play(0.6f);
        Assert.Equal(15, Gems);
        Assert.Contains(Objects.All<Label>(), label => label.Text == "+15");

        KillAndStartAgain();
        OpenSettings();
        Enter("SHINY");
        Press("Redeem");
        Play(0.6f);
        // The third spelling is the same used code: the gems stay at 15 and no reward popup covers
        // the settings.
        Assert.Equal((15, PopupType.SettingsPopup), (Gems, GUIPopupManager.Instance!.TopPopup!.Type));
    }

    /// <summary>
    /// In order: a null entry does not spoil the one after it; the build's SHINY pays its own 15,
    /// not the published 7; an id published in lower case cannot be redeemed; rewards of the wrong
    /// shape pay nothing.
    /// </summary>
    [Theory]
    [InlineData("""[null, {"Id": "SPRING", "Rewards": [{"Amount": 7, "Type": 2}]}]""", "spring", 7)]
    [InlineData("""[{"Id": "SHINY", "Rewards": [{"Amount": 7, "Type": 2}]}]""", "shiny", 15)]
    [InlineData("""[{"Id": "spring", "Rewards": [{"Amount": 7, "Type": 2}]}]""", "spring", 0)]
    [InlineData("""[{"Id": "SPRING", "Rewards": "many"}]""", "spring", 0)]
    public void Published_codes_count_after_those_of_the_build(string published, string typed, int gems)
    {
        File.WriteAllText(Path.Combine(DataFolder, "remote-config.json"), $$"""{ "remoteGiftCodeCollection": {{published}} }""");
        RestartGame();
        Assert.Equal((gems > 0, gems), (Codes.TryRedeem(typed), Gems));
    }

    [Fact]
    public void A_reward_that_cannot_be_given_does_not_keep_back_the_others()
    {
        // The reward that fails stands first, so the gems arrive only if the loop goes on after
        // the error. The code still counts as redeemed.
        Assert.True(new RewardCode { Id = "ODD", Rewards = [new(1, OfferedReward.Runes), new(3, OfferedReward.Gems)] }.TryRedeem());
        ExpectError("Failed to collect the Runes reward");
        Assert.Equal(3, Gems);
    }

    [Fact]
    public void The_cheat_code_is_off_until_it_is_set_and_then_works_every_time()
    {
        Assert.Equal("", Codes.CheatPanelCodeId);
        Assert.False(Codes.TryRedeem(" "));
        // Unlike a code with rewards, this one is accepted twice in a row.
        var codes = new GiftCodeCollectionConfig { CheatPanelCodeId = "OPEN" };
        Assert.True(codes.TryRedeem("open") && codes.TryRedeem("open"));
    }

    static void OpenSettings()
    {
        Play(1.5f);
        GUIManager.ShowPopupOnce(PopupType.SettingsPopup);
        Play(0.6f);
    }

    void Enter(string code)
    {
        Press("GiftCode");
        Type(code);
    }
}
