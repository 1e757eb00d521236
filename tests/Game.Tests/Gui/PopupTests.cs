/*
 * Checks the life of a popup from request through loading, entry and answer to its end. The
 * manager marks a type as opened as soon as it is requested and frees the mark when hiding begins,
 * so a second request is refused meanwhile but a successor may come while the old popup still
 * leaves. Most tests open the confirm popup through Ask, let its entry run, act on it, and read
 * the recorded calls to see which answers arrived and in what order.
 */
using Content;

namespace Game.Tests;

public sealed class PopupTests : GameTest
{
    const PopupType Confirm = PopupType.ConfirmPopup;

    /// <summary>
    /// Answers and events are recorded in order, so the tests can check the sequence as well as the
    /// fact.
    /// </summary>
    readonly List<string> calls = [];

    static GUIPopupManager Popups => GUIPopupManager.Instance!;

    [Fact]
    public void Two_requests_in_one_frame_give_one_popup()
    {
        var (first, second) = (GUIManager.ShowPopup(Confirm), GUIManager.ShowPopup(Confirm));
        // The mark is already set although neither load has finished; that is what turns the
        // second request away.
        Assert.True(Popups.HasOpenedPopup(Confirm));
        Assert.Null(Finish(second));
        Assert.Same(Finish(first), Assert.Single(Objects.All<GUIPopup>()));
        Assert.True(Popups.HasOpenedPopup(Confirm));
        ExpectError("Popup ConfirmPopup has already been opened or incorrectly closed");
    }

    [Fact]
    public void Two_presses_fill_one_popup_and_a_missing_one_is_an_error()
    {
        List<ConfirmPopup> filled = [];
        GUIManager.ShowPopupOnce<ConfirmPopup>(Confirm, filled.Add);
        GUIManager.ShowPopupOnce<ConfirmPopup>(Confirm, filled.Add);
        Play(0.5f);
        // The second press is dropped without its filler being called, and, unlike a doubled
        // ShowPopup, without an error to expect.
        Assert.Same(Popups.TopPopup, Assert.Single(filled));

        GUIManager.ShowPopupOnce(PopupType.RemoveAd);
        ExpectError("Popup RemoveAd not found");
    }

    [Fact]
    public void A_popup_that_its_opener_cannot_fill_is_an_error_and_does_not_stay()
    {
        GUIManager.ShowPopupOnce(Confirm);
        Play(0.5f);
        // Without a type argument the opener offers to fill a plain GUIPopup, which is not enough
        // for a popup that needs its own contents.
        ExpectError("Popup ConfirmPopup has nothing to show: it is a ConfirmPopup, and its opener fills a GUIPopup");
        GUIManager.ShowPopupOnce<IChestOffer>(Confirm, _ => calls.Add("filled"), otherwise: () => calls.Add("otherwise"));
        Play(0.5f);
        ExpectError("Popup ConfirmPopup has nothing to show: it is a ConfirmPopup, and its opener fills a IChestOffer");
        // On a mismatch the filler is skipped and the alternative runs, so the opener learns that
        // nothing was shown.
        Assert.Equal(["otherwise"], calls);
        Assert.False(Popups.HasAnyPopup);
    }

    [Fact]
    public void An_answer_during_the_entry_is_ignored_and_only_the_first_one_after_it_counts()
    {
        var popup = Ask();
        popup.OnBackButtonClicked();
        Play(0.5f);
        Assert.False(popup.IsHidden);

        popup.OnBeforeDelayedHide.Add(_ => calls.Add("leaving"));
        popup.OnHide.Add(_ => calls.Add("gone"));
        Press("yes");
        popup.OnBackButtonClicked();
        // The mark goes when leaving starts, but the answer is called only once the popup has
        // left. The back press after "yes" therefore adds no "no" to the calls.
        Assert.False(Popups.HasOpenedPopup(Confirm));
        Assert.Equal(["leaving"], calls);
        Play(0.5f);
        Assert.Equal(["leaving", "yes", "gone"], calls);
        Assert.True(popup.IsDestroyed);
    }

    [Fact]
    public void A_destroyed_popup_calls_nobody_and_can_be_opened_again()
    {
        var popup = Ask();
        // The popup is destroyed in the middle of its entry, and must still count as hidden
        // afterwards.
        Objects.Destroy(popup.Object);
        Play(0.5f);
        Assert.True(popup.IsHidden);

        popup = Ask();
        Play(0.5f);
        popup.OnConfirm();
        // Here the answer is already given but still waits for the popup to leave; destroying it
        // first means that the answer is not delivered.
        Objects.Destroy(popup.Object);
        Play(0.5f);
        Assert.Empty(calls);
    }

    [Fact]
    public void The_end_of_a_leaving_popup_does_not_take_the_mark_of_its_successor()
    {
        var old = Ask();
        Play(0.5f);
        old.Hide();
        // The successor sets the mark while the old popup is still leaving, so the old one's end
        // must not clear it.
        Ask();
        Play(0.5f);
        Assert.True(old.IsDestroyed);
        Assert.True(Popups.HasOpenedPopup(Confirm));
    }

    [Fact]
    public void A_listener_that_throws_does_not_keep_the_popup_standing()
    {
        var popup = Ask();
        Play(0.5f);
        popup.OnBeforeDelayedHide.Add(_ => throw new InvalidOperationException("listener"));
        // One failure comes before the popup leaves and the other at the end. Both must be
        // reported, and neither may stop the removal.
        popup.Hide(onFinished: () => throw new InvalidOperationException("answer"));
        Play(0.5f);
        Assert.True(popup.IsDestroyed);
        ExpectError("listener");
        ExpectError("answer");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Over_a_stopped_game_only_a_popup_in_real_time_arrives(bool unscaled)
    {
        Clock.Scale = 0;
        var popup = Finish(Popups.ShowPopup(Confirm, 0.2f, unscaled))!;
        Play(1);
        // Loading finishes in both cases, but with the clock at zero a popup in scaled time never
        // gets past its hidden state.
        Assert.Equal(!unscaled, popup.IsHidden);
    }

    [Fact]
    public void A_popup_that_is_missing_or_broken_leaves_no_mark()
    {
        Assert.Null(Finish(GUIManager.ShowPopup(PopupType.RemoveAd)));
        ExpectError("Popup RemoveAd not found");
        Popups.PopupsContainer.Popups[PopupType.RemoveAd] = "popups/nowhere";
        // Unlike a type missing from the container, a path that leads nowhere throws out of the
        // request; the mark set at its start must be freed all the same.
        Assert.Throws<ContentException>(() => Finish(GUIManager.ShowPopup(PopupType.RemoveAd)));
        Assert.False(Popups.HasAnyPopup);
    }

    [Fact]
    public void A_load_that_outlives_the_manager_creates_nothing()
    {
        var request = GUIManager.ShowPopup(Confirm);
        // The request is still loading when its manager goes, so it has to end with null instead
        // of a popup without an owner.
        Objects.DestroyNow(Popups.Object);
        Assert.Null(Finish(request));
    }

    [Theory]
    [InlineData(Key.Escape)]
    [InlineData(Key.PadEast)]
    public void The_back_key_closes_one_popup_at_a_time_from_the_top(Key back)
    {
        var settings = Finish(GUIManager.ShowPopup(PopupType.SettingsPopup))!;
        Ask();
        Play(1);
        Hands.Tap(back);
        // The second tap falls while the question is leaving. It must be swallowed, not passed on
        // to the settings underneath.
        Hands.Tap(back);
        Play(1);
        Assert.Equal(["no"], calls);
        Assert.False(settings.IsHidden);

        Hands.Tap(back);
        Play(0.5f);
        Assert.False(Popups.HasAnyPopup);
    }

    [Fact]
    public void The_back_key_does_not_reach_under_a_cover()
    {
        var popup = Ask();
        Play(0.5f);
        Objects.Build(() => Ui.Canvas("Cover", order: 1000).Holding(Ui.Box().Stretched().Backed(Sprite.White)));
        Hands.Tap(Key.Escape);
        Assert.False(popup.IsHidden);
    }

    [Fact]
    public void A_question_can_be_answered_with_the_gamepad()
    {
        Ask();
        Play(0.5f);
        foreach (var key in new[] { Key.PadRight, Key.PadRight }) Hands.Tap(key);
        Play(0.5f);
        Hands.Tap(Key.PadSouth);
        Play(0.5f);
        Assert.Equal(["yes"], calls);
    }

    /// <summary>
    /// Finish runs the request until the popup is loaded, but its entry is still under way on
    /// return. A test that wants an answer to count has to play on first.
    /// </summary>
    ConfirmPopup Ask()
    {
        var popup = Assert.IsType<ConfirmPopup>(Finish(GUIManager.ShowPopup(Confirm)));
        popup.Initialize("ConfirmPurchase", "", () => calls.Add("yes"), () => calls.Add("no"));
        return popup;
    }
}
