/*
 * Plays through the booster offer at the start of a battle: taking it, declining it, missing the
 * advertisement and closing the game in between. MeetOffer enters the battle and waits for the
 * popup, which is then answered by key or by card button. The outcome is read from the number of
 * claimed boosters, the list of applied ones and Picture, which puts the robot's values into one
 * text. The base class enters no battle, so that the tests can choose the land and the offer.
 */
using ActionKit;
using Content;

namespace Game.Tests;

/// <summary>Boosters in the real battle of the third land, the first that offers them.</summary>
public class BoosterTests() : BattleTest(enter: false)
{
    const string FirstLandWithBoosters = "graveyard";
    const int Allowance = 3;

    /// <summary>
    /// In the order of the cards in the config, which the first test compares with this list.
    /// </summary>
    static readonly string[] Ids = ["armour", "turbo", "overdrive", "magazine", "head-start"];

    public static TheoryData<string> AllIds => [.. Ids];

    static BoosterController Boosters => Objects.First<BoosterController>()!;
    static BoosterChoicePopup? Choice => Objects.First<BoosterChoicePopup>();
    /// <summary>
    /// An element without a UiGroup counts as shown; only a group with an alpha of 0 hides the HUD.
    /// </summary>
    static bool IsHudShown => HudManager.Instance!.Elements.TrueForAll(element => element.Get<UiGroup>() is not { Alpha: 0 });
    static int Claimed => BoosterController.BoostersClaimed;

    [Theory, MemberData(nameof(AllIds))]
    public void A_booster_is_paid_once_and_stays_with_its_robot_when_the_game_is_closed(string id)
    {
        Assert.Equal(Ids, Assets.Load<BoostersConfig>(GameTables.Boosters).Cards.Select(card => card.Id));
        MeetOffer(id);
        string plain = Picture();
        var card = Choice!.AllInChildren<BoosterCardUIElement>().Single();
        Play(0.5f);
        card.Button.Clicked.Raise();
        // Raised a second time before any frame has passed, and still only one claim may be
        // counted.
        card.Button.Clicked.Raise();
        PlayUntil(() => Choice is null, mostSeconds: 5);
        Assert.Equal((1, id), (Claimed, Assert.Single(Boosters.AppliedBoosters)));
        Assert.NotEqual(plain, Picture());

        // The upgrade of a head start is chosen next, also without the displays.
        Play(1);
        Assert.Equal((id != "head-start", id != "head-start"), (Clock.Scale == 1, IsHudShown));
        Pilot.PlayUntil(() => Clock.Scale == 1, mostSeconds: 5);
        string boosted = Picture();
        // The second start shows that a restored booster is saved again, and the equal picture
        // that it is not applied on top of itself.
        for (int start = 0; start < 2; start++)
        {
            RestartIntoBattle();
            Step(3);
            Assert.Equal((boosted, 1, id), (Picture(), Claimed, Assert.Single(Boosters.AppliedBoosters)));
        }
        Pilot.PlayUntil(() => Clock.Scale == 1 && !Application.IsLoading, mostSeconds: 5);
        Play(2);
        Assert.Null(Choice);
    }

    [Fact]
    public void Who_declines_fights_on_and_a_day_has_three()
    {
        MeetOffer();
        Assert.Equal((0f, false), (Clock.Scale, IsHudShown));
        // The offer has to come before the battle has really begun.
        Assert.InRange(Spawns.ElapsedTime, 0, 0.1f);
        Play(0.5f);
        Hands.Tap(Key.Escape);
        Play(1);
        // Declining costs nothing: the count stays at 0, and all three of the day are still there
        // for the loop below.
        Assert.Equal((null, 1f, 0, true), (Choice, Clock.Scale, Claimed, IsHudShown));

        for (int battle = 0; battle < Allowance; battle++)
        {
            MeetOffer();
            Play(0.5f);
            Hands.Tap(Key.D1);
            Play(2);
            Assert.Equal((null, battle + 1), (Choice, Claimed));
        }
        Assert.False(IsOffered(FirstLandWithBoosters));

        // The next day brings a new allowance. The desert still offers nothing, so there it is the
        // land that decides and not the count.
        WallClock.Advance(TimeSpan.FromDays(1));
        Assert.True(IsOffered(FirstLandWithBoosters));
        Assert.False(IsOffered("desert"));
    }

    [Fact]
    public void Who_aims_by_clicking_neither_takes_nor_declines_one_unread()
    {
        MeetOffer();
        // Each button gets two quick clicks, as from a player who is still aiming. The choice must
        // stay open with nothing claimed.
        foreach (var button in Choice!.AllInChildren<Button>())
        {
            Hands.State.Pointer = button.TouchPoint;
            for (int click = 0; click < 2; click++)
            {
                Hands.Tap(Key.MouseLeft);
                Play(0.15f);
            }
        }
        Assert.Equal((false, 0), (Choice!.IsHidden, Claimed));
    }

    [Theory]
    [InlineData("no network")]
    [InlineData("nothing to show")]
    public void Without_an_advertisement_the_choice_stays_open_for_another_try(string fault)
    {
        var mediation = Manager<AdsManager>().Require<PlaceholderMediation>();
        MeetOffer();
        Play(0.5f);
        if (fault == "no network") App.NetworkReachable = false;
        else mediation.Broken.Add(AdType.Interstitial);
        Hands.Tap(Key.D1);
        Play(1);
        // Goes back from the popup that now lies on top of the choice; the choice beneath has to
        // stay open.
        GUIPopupManager.Instance!.TopPopup!.GoBack();
        Play(1);
        Assert.Equal((false, 0), (Choice!.IsHidden, Claimed));

        App.NetworkReachable = true;
        mediation.Broken.Clear();
        Hands.Tap(Key.D1);
        Play(2);
        Assert.Equal((null, 1), (Choice, Claimed));
    }

    [Fact]
    public void Closing_the_game_during_the_video_still_brings_the_booster()
    {
        MeetOffer("armour");
        float plain = Robot.Health!.Maximum;
        // With interstitials sold out, an errand must still be running after Escape, so that the
        // restart falls right into it.
        Manager<AdsManager>().Require<PlaceholderMediation>().SoldOut.Add(AdType.Interstitial);
        Play(0.5f);
        Hands.Tap(Key.D1);
        Play(1);
        Hands.Tap(Key.Escape);
        Assert.True(AdErrand.IsRunning);

        RestartIntoBattle();
        Step(3);
        // Armour adds a quarter to the maximum health, so a robot with 100 would come back with
        // 125.
        Assert.Equal((1.25f * plain, 1), (Robot.Health!.Maximum, Claimed));
    }

    [Fact]
    public void A_battle_of_every_mode_is_saved_with_its_boosters()
    {
        // One location stands for each game mode, and modes without a battle scene are left out
        // because they cannot be entered.
        var modes = Assets.Load<LocationsConfig>(GameTables.Locations).Locations
            .Where(location => GameScenes.Battles.TryGetSceneReference(location.GameModeType, out _))
            .DistinctBy(location => location.GameModeType).ToList();
        Assert.All(modes, mode =>
        {
            EnterBattle(mode.Id);
            // A mode without a saver has nothing to check and passes.
            if (Objects.First<LevelSaver>() is not { } saver) return;
            // Puts the booster in directly, since not every land makes an offer.
            Boosters.RestoreAppliedAbilitiesList(["armour"]);
            saver.Save();
            Assert.Contains("armour", CurrentRun.Record.LevelDataJson);
        });
    }

    /// <param name="only">The one booster on offer; all if none is named.</param>
    static void MeetOffer(string? only = null)
    {
        EnterBattle(FirstLandWithBoosters, withBoosters: true);
        // Set after entering, because the controller is looked up among the objects of the current
        // battle, and before the popup is waited for, so that the offer is narrowed in time.
        if (only is not null) Boosters.ExcludeBoosterIds = [.. Ids.Except([only])];
        PlayUntil(() => Choice is { IsHidden: false }, mostSeconds: 5);
    }

    static bool IsOffered(string land)
    {
        EnterBattle(land, withBoosters: true);
        // Gives the popup three seconds to appear; if it is not there by then, the land counts as
        // making no offer.
        Play(3);
        return Choice is not null;
    }

    static string Picture()
    {
        var gun = Robot.Require<WeaponHandler>().CurrentWeapon!;
        // Formatted without regard to the culture and rounded, so that two pictures differ only
        // when a value has really changed.
        return FormattableString.Invariant($"""
            health {Robot.Health!.Current:0} of {Robot.Health.Maximum:0}, speed {Robot.Ability<MovementAbility>()!.WalkSpeed:0.00},
            fire rate {gun.FireRateMultiplier:0.00}, magazine {gun.MagazineSize}, level {Robot.Require<LeveledCharacter>().CurrentLevel}
            """);
    }
}
