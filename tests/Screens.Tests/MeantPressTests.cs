/*
 * Checks the timing of presses on pages that have just appeared: quick clicks at one spot, the
 * space bar after the focus ring has moved, and presses that come too early. Offer and Ask bring
 * up the page for each case, and HasGoneOn tells whether the second click was heard.
 */
using ActionKit;

namespace Screens.Tests;

/// <summary>Hands that go on to what has just come, and mean it.</summary>
public class MeantPressTests() : HudTest(enter: false)
{
    public enum Gift { Mission, Cards, Chain, Chest, Level }

    public enum Question { Continue, Repair, Close }

    [Theory]
    [InlineData(Gift.Mission, "TakeFinal")]
    [InlineData(Gift.Cards, "Tenfold")]
    [InlineData(Gift.Chain, "Take")]
    [InlineData(Gift.Chest, "Wood/Grid/One")]
    [InlineData(Gift.Level, "ProfileIncreasePopup/Claim")]
    public void Whoever_clicks_on_at_one_spot_from_gift_to_gift_is_heard_each_time(Gift gift, string first)
    {
        Play(1.5f);
        Offer(gift);
        Play(1.5f);
        Press(first);
        Play(0.3f);
        // One press must not be enough, or the check after the second click would prove nothing.
        Assert.False(HasGoneOn(gift));

        // With the 0.3 seconds above, the second click comes two frames short of 0.4 seconds of
        // play after the first. The pointer is not moved in between.
        Play(0.1f - 2 * FrameTime);
        Hands.Tap(Key.MouseLeft);
        Assert.True(HasGoneOn(gift));
    }

    [Theory]
    [InlineData(Question.Continue, Key.Down, "no")]
    [InlineData(Question.Repair, Key.Down, "startWave")]
    [InlineData(Question.Close, Key.Left, "yes")]
    public void The_space_bar_presses_what_the_player_has_moved_the_ring_to(Question question, Key step, string ringed)
    {
        Ask(question);
        Play(1.5f);
        // The ring may need one or two steps, depending on where it starts; the loop stops as soon
        // as it arrives.
        for (int tap = 0; tap < 2 && Focus.Current?.Object.Name != ringed; tap++) Hands.Tap(step);
        Assert.Equal(ringed, Focus.Current?.Object.Name);
        Play(0.5f);
        int pressed = 0;
        ((Button)Focus.Current!).Clicked.Add(() => pressed++);
        Hands.Tap(Key.Space);
        Assert.Equal(1, pressed);
        // Only the Close question fills the disk, so only that case has to mend it and account for
        // the logged error.
        if (question != Question.Close) return;
        Disk.Mend();
        ExpectError("No space left");
    }

    /// <summary>Free hands have nothing left over from before.</summary>
    [Theory]
    [InlineData(Key.Space, 0.3f)]
    [InlineData(Key.Space, 0.8f)]
    [InlineData(Key.Enter, 0.6f)]
    [InlineData(Key.MouseLeft, 0.3f)]
    public void A_press_that_came_too_early_does_not_deafen_the_page_to_the_next(Key key, float first)
    {
        EnterBattle(FirstLand);
        Play(2);
        Health.Kill();
        PlayUntil(() => Shows("Advertisement"));
        if (key == Key.MouseLeft) PointAt(Objects.All<Button>().Find(it => it.Object.Name == "Advertisement")!.TouchPoint);
        float came = Clock.RealNow;
        // Each tap is followed by 0.4 seconds before the check. With first at 0.3, being heard on
        // the first, second or third tap measures about 0.7, 1.1 or 1.5 seconds, so the upper
        // bound limits how many taps may go unheard.
        for (Play(first); !AdErrand.IsRunning; Play(0.4f)) Hands.Tap(key);
        Assert.InRange(Clock.RealNow - came, 0.5f, 1.9f);
    }

    void Offer(Gift gift)
    {
        if (gift == Gift.Mission)
        {
            TaskSamples.AdvanceMissions(UpdateMissionType.Day, claimed: 5, finished: 5);
            GUIManager.ShowPopupOnce(PopupType.MissionsPopup);
        }
        else if (gift == Gift.Cards)
        {
            Wallet.SetGems(1000);
            GUIManager.ShowPopupOnce<RobotsPopup>(PopupType.RobotsPopup, popup => popup.InitializeScreen(RobotNameType.Rocky, 7));
        }
        else if (gift == Gift.Chain) SpecialOfferPopup.Open(RobotNameType.Rocky);
        else if (gift == Gift.Chest)
        {
            Prizes.Give(new Prize.Keys(ChestType.Wood));
            Press("tab.shop");
        }
        else
        {
            // Adding the step's full trophy count reaches it from any starting balance that is not
            // negative.
            var robot = Manager<TrophyManager>().GetSquadData().First(step => step.RewardType == TypeRewardTrophy.unlockingSpectre);
            Controller<PathToFameModelController>().AddTrophies(robot.TrophyCount);
        }
    }

    /// <summary>
    /// A popup that is absent counts as not gone on, since the pattern needs one that exists and is
    /// hidden. The chain needs two gifts taken, one for each click.
    /// </summary>
    static bool HasGoneOn(Gift gift) => gift switch
    {
        Gift.Mission => Objects.First<GiftPopup>() is { IsHidden: true },
        Gift.Cards => Objects.First<SingleCardsPopup>() is { IsHidden: true },
        Gift.Chain => RobotChains.TakenCount(RobotNameType.Rocky) == 2,
        Gift.Chest => Objects.Named("Start") is null,
        _ => Manager<TransitionManager>().RunningTransition,
    };

    void Ask(Question question)
    {
        if (question == Question.Close)
        {
            // The disk must be full before the coins change, so that this change cannot be stored
            // and MayClose refuses.
            Disk.IsFull = true;
            Wallet.SetCoins(7);
            Assert.False(App.MayClose());
            return;
        }
        EnterBattle(FirstLand);
        Robot.Require<LeveledCharacter>().XPMultiplier = 0;
        Health.Current /= 2;
        // Repair is asked at the break between waves, Continue after a restart in the middle of
        // the battle.
        if (question == Question.Repair) ReachWaveBreak();
        else RestartGame();
    }
}
