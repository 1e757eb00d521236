/*
 * Builds small scenes on a canvas of their own, or asks the running game's managers directly, and
 * checks what a player would see: labels, pictures, cell sizes, scales and alpha. Show makes the
 * widget and returns it, the test takes the component out of it and drives it with calls and
 * presses, and Play or Step lets time pass before the result is read. Many checks depend on how
 * much time has gone by, so the durations between the steps belong to what is tested.
 */
using ActionKit;
using Content;

namespace Game.Tests;

public sealed class WidgetTests : GameTest
{
    [Fact]
    public void A_new_message_sends_the_older_ones_away_and_their_labels_are_used_again()
    {
        var messages = GUIManager.Instance!.InfoMessageService!;
        GUIManager.ShowInfoMessage("one", Theme.Bad);
        GUIManager.ShowInfoMessage("two");
        GUIManager.ShowInfoMessage("three");
        Play(0.4f);
        // Only the newest label may be found 0.4 seconds after three messages in a row, and its
        // white shows that the colour of the first message has not stuck.
        var last = Assert.Single(messages.AllInChildren<Label>());
        Assert.Equal(("three", Colour.White), (last.Text, last.Colour));

        GUIManager.ShowInfoMessage("four", Theme.Bad);
        // With the scale at zero the message still has to vanish within 1.5 seconds, so its end
        // must not hang on scaled time.
        Clock.Scale = 0;
        Play(1.5f);
        Assert.Empty(messages.AllInChildren<Label>());
        // Three messages made three children. The fourth must take one of them again, so the count
        // stays at 3 although no label is found any more.
        Assert.Equal(3, messages.Object.Children.Count);
    }

    /// <summary>
    /// 499 and 500 lie on either side of the step to the bigger picture, and a negative count gets
    /// the smallest one instead of failing.
    /// </summary>
    [Theory]
    [InlineData(-1, "icons/coin")]
    [InlineData(499, "icons/coin")]
    [InlineData(500, "icons/coins")]
    public void More_coins_look_like_more(int count, string address) =>
        Assert.Equal(address, Finish(Manager<SpriteManager>().GetRewardSprite("Coins", count))?.Address);

    [Fact]
    public void An_unknown_picture_clears_the_image_and_a_cancelled_one_leaves_it()
    {
        var image = Show(() => Ui.Image(Sprite.White)).Require<Image>();
        Manager<SpriteManager>().SetChestSprite("Gold", image, new CancellationToken(canceled: true));
        // The two frames give a picture that ignores the cancelled token the chance to arrive and
        // be noticed.
        Step(2);
        Assert.Same(Sprite.White, image.Sprite);
        Manager<SpriteManager>().SetChestSprite("Tin", image);
        // Read without a frame in between, so an unknown name has to clear the image within the
        // call itself.
        Assert.Null(image.Sprite);
    }

    [Fact]
    public void Rewards_are_merged_and_sorted_and_a_shorter_list_leaves_nothing_stale()
    {
        var view = Show(() => Ui.Rewards()).Require<LootContainerView>();
        // Equal rewards are added up, 12,000 + 345 = 12,345, shown as 12.3k, and the None entry
        // gets no view. The 3 gems added below make 5 + 3 = 8, and gems come before coins whatever
        // the order of the list.
        view.SetLootList([new(EarnedReward.Coins, 12_000), new(EarnedReward.None, 1), new(EarnedReward.Gems, 5), new(EarnedReward.Coins, 345)]);
        view.UpdateRewardViewLootCount(EarnedReward.Gems, 3);
        Assert.Equal(["8", "12.3k"], Amounts());

        view.SetLootList([new(EarnedReward.Trophy, 2)]);
        Assert.Equal(["2"], Amounts());
        Assert.Null(view.GetRewardViewOrNull(EarnedReward.Coins));

        IEnumerable<string> Amounts() => view.AllInChildren<RewardView>().Select(reward => reward.Text.Text);
    }

    [Fact]
    public void Gems_of_a_task_count_up_only_when_their_feedback_has_ended()
    {
        var panel = Show(() => Ui.Row(Ui.Label()));
        var text = panel.InChildren<Label>()!;
        var feedback = panel.Add(new FeedbackPlayer(new AlphaFeedback { Seconds = 1 }));
        var binder = panel.Add(new TaskRewardsBinder
        {
            Binders = [new() { Reward = EarnedReward.Gems, RewardText = text, DisableParent = true }],
            GemsRoot = panel.Transform,
        });
        binder.Initialize();
        binder.SetReward(EarnedReward.Gems, 7, result: true);
        // The gem entries make 3 + 4 = 7, the same as the amount given to SetReward, and the 9
        // coins must not reach the gem text. The feedback lasts one second, so the text still
        // reads 0 after the first Play.
        binder.SetAnimatedReward(EarnedReward.Gems, [new(EarnedReward.Gems, 3), new(EarnedReward.Coins, 9), new(EarnedReward.Gems, 4)], feedback);
        Play(1);
        Assert.Equal("0", text.Text);
        Play(0.5f);
        Assert.Equal("+7", text.Text);
    }

    /// <summary>
    /// Five cells in three columns leave one place open in the second row, which a placeholder
    /// fills. While the grid is inactive no placeholder is expected.
    /// </summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void A_grid_refilled_within_a_frame_has_its_cells_and_a_full_last_row(bool active, int placeholders)
    {
        var group = new GridFillableGroup<GridFillableGroupElement>();
        var grid = Show(() => Ui.Cells(group, columns: 3, new(200), Cell));
        grid.Active = active;
        group.FillElements(7);
        Play(0.1f);
        // No frame passes between these refills, so cells dropped by one must not linger beside
        // those of the next. The last count, 5, decides.
        foreach (int count in new[] { 5, 3, 5 }) group.FillElements(count);
        Play(0.1f);
        Assert.Equal(5 + placeholders, grid.Children.Count);
        // The cells come first and in the order of Elements, so a placeholder can only stand
        // behind them.
        Assert.Equal(group.Elements.Select(cell => cell.Object), grid.Children.Take(5));

        List<GridFillableGroupElement> tapped = [];
        group.OnAnyElementClicked.Add(tapped.Add);
        grid.Active = true;
        group.Elements[0].CanClick = false;
        foreach (var cell in group.Elements.Take(2)) Press(cell.BackgroundButton);
        Assert.Equal([group.Elements[1]], tapped);
    }

    [Fact]
    public void A_last_row_stays_full_when_the_window_changes_its_columns_even_out_of_sight()
    {
        var group = new GridFillableGroup<GridFillableGroupElement>();
        var grid = Show(() => Ui.Cells(group, columns: 3, new(200), Cell));
        group.FillElements(7);
        // Seven cells are rounded up to full rows: 9 places in 3 columns, 10 in 10, 8 in 4 and 10
        // in 5. The third case changes the columns while the grid is hidden, and its places must
        // be right once it is shown again.
        foreach (var (columns, isHidden, places) in new[] { (3, false, 9), (10, false, 10), (4, true, 8), (5, false, 10) })
        {
            grid.Active = !isHidden;
            group.GridLayout.Columns = columns;
            Play(0.1f);
            grid.Active = true;
            Play(0.1f);
            Assert.Equal(places, grid.Children.Count);
        }
    }

    [Fact]
    public void The_shortest_tap_presses_a_pop_button_all_the_way_before_it_springs_back()
    {
        var target = new PopButtonTarget { ScaleFactor = new(0.9f, 0.9f, 1) };
        var button = Show(() => Ui.Box().Sized(200).Scaled(2).With(target).With(new PopButton { Target = target }));
        Press(button.Require<Button>());
        // The factor multiplies the button's own scale of 2, giving 1.8 by 1.8 by 2. The
        // comparison is exact, so the press has to reach its full depth and not merely come near
        // it.
        PlayUntil(() => button.Transform.LocalScale == new Vector3(1.8f, 1.8f, 2), mostSeconds: 0.2f);
        Play(0.2f);
        Assert.Equal(new Vector3(2), button.Transform.LocalScale);
    }

    [Fact]
    public void The_scroll_button_brings_its_target_into_sight_and_then_gets_out_of_the_way()
    {
        var jump = new ScrollButtonToContent();
        // The list is 4100 high in a view of 600, which leaves 3500 to scroll. The target's middle
        // lies at 2050, so centring it takes 2050 - 300 = 1750, half of the way.
        Show(() => Ui.Box().Sized(600).Holding(
            Ui.List(gap: 0, Ui.Box().High(2000), Ui.Box().High(100).As(out jump.ScrollTarget), Ui.Box().High(2000))
                .Stretched().As(out jump.ScrollView),
            Ui.Button("ok", Theme.Blue).With(new UiGroup()).As(out jump.Group).As(out jump.Button).With(jump)));
        Play(0.5f);
        Press(jump.Button);
        Play(1);
        Assert.Equal(0.5f, jump.ScrollView.VerticalPosition, tolerance: 0.01f);
        Assert.False(jump.Button.IsReachable);
    }

    [Fact]
    public void A_lying_eight_passes_its_middle_twice_and_ends_where_it_began()
    {
        // Five points lie a quarter of the round apart, at the right end, the middle, the left
        // end, the middle and the right end again, all at height zero.
        var points = new InfinitySignPathStrategy { Scale = 100, PointsAmount = 5 }.GetPath();
        Assert.Equal([100, 0, -100, 0, 100], points.Select(point => MathF.Round(point.X)));
        Assert.All(points, point => Assert.Equal(0, point.Y, tolerance: 0.01f));
        // Compared without tolerance, so the path must close on exactly the same point.
        Assert.Equal(points[0], points[^1]);
    }

    [Fact]
    public void A_star_stops_blinking_when_it_is_won_and_only_a_won_one_sparkles()
    {
        var (star, calls) = (new StarUIElement(), 0);
        Show(() => Ui.Box().Holding(
            Ui.Image().As(out star.StarImage), Ui.Box().Inactive().As(out star.SparkleRoot), Ui.Box().As(out star.SparkleStar)).With(star));
        star.PingEffect();
        star.PlayStarEffect(() => calls++);
        Play(0.4f);
        // A star not yet won calls back without sparkling, and the effect must not end its
        // blinking.
        Assert.Equal((1, false, true), (calls, star.SparkleRoot.Active, star.StarImage.Alpha < 1));

        star.SetStarState(true);
        star.PlayStarEffect(() => calls++);
        Play(0.2f);
        // For a won star the callback waits: after 0.2 seconds the count is still 1 while the
        // sparkle shows, and it reaches 2 only by the check at 0.8 seconds.
        Assert.Equal((1, true, 1f), (calls, star.SparkleRoot.Active, star.StarImage.Alpha));
        Play(0.6f);
        Assert.Equal((2, false, Vector3.One), (calls, star.SparkleRoot.Active, star.StarImage.Transform.LocalScale));
    }

    [Fact]
    public void The_cells_of_an_expanding_grid_share_its_width_and_keep_their_shape()
    {
        var expand = new GridLayoutAutoExpand();
        Show(() => Ui.Box().Sized(640, 400).With(new Grid { Columns = 3, CellSize = new(100, 50), Spacing = new(20) })
            .As(out expand.GridLayout).With(expand));
        Step(3);
        // Two gaps of 20 leave 600 of the 640 for three cells, so each is 200 wide. The shape of
        // 100 by 50 then makes it 100 high.
        Assert.Equal(new Vector2(200, 100), expand.GridLayout.CellSize);
    }

    /// <summary>
    /// The out argument is filled before the element is created further along the chain, so the
    /// element gets this card's own button.
    /// </summary>
    static SceneObject Cell() =>
        Ui.Card(Theme.Slate).As(out Button button).With(new GridFillableGroupElement { BackgroundButton = button });

    /// <summary>
    /// Takes a delegate so that the widget is made inside Objects.Build, and returns the widget
    /// rather than the canvas around it.
    /// </summary>
    static SceneObject Show(Func<SceneObject> build) => Objects.Build(() => Ui.Canvas("Test", order: 50).Holding(build())).Children[0];
}
