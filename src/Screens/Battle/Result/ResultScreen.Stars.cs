/*
 * Shows an escort's goals as a row of stars and plays the lighting of the newly won ones. Stars
 * builds the row, ShowInitialStars fills it in place of the kills, and LightUp appends the new
 * stars to the sequence that CountRewards is making. SecondsOf tells OnStarted how long the
 * buttons must wait for that, so its beats and the steps in LightUp have to agree.
 */
namespace Screens;

// The stars of an escort. The reward of a new one joins the others as it lights up.
public sealed partial class ResultScreen
{
    const float StarScale = 1.2f, StarBeat = 0.3f, BeatsOfStar = 3;

    /// <summary>By how much each star sounds higher than the one before, up a major chord.</summary>
    static readonly float[] StarPitches = [1, 1.26f, 1.498f];

    /// <summary>After an escort the first shows, and otherwise the kills.</summary>
    SceneObject starRow = null!, killsReport = null!;

    /// <summary>
    /// Filled by Stars from left to right; the position in this list is the goal's index in
    /// EscortStars.
    /// </summary>
    internal readonly List<EscortMissionGoalElement> GoalElements = [];

    /// <summary>
    /// Zero without a new star, as the buttons do not wait for a plain count. Two new stars give
    /// 0.9 + 2 * 3 * 0.3 = 2.7 seconds.
    /// </summary>
    static float SecondsOf(EscortStars? stars) =>
        stars is { NewlyWon: [_, ..] fresh } ? CountSeconds + fresh.Count * BeatsOfStar * StarBeat : 0;

    void ShowInitialStars(EscortStars stars)
    {
        (starRow.Active, killsReport.Active) = (true, false);
        landPicture.Sprite = Assets.Load<Sprite>("icons/cargo");
        landName.Text = Texts.Format("ui.stageWithNumber", stars.Route);
        foreach (var (index, element) in GoalElements.Take(stars.Goals.Count).Index())
            element.Initialize(stars.WasWon(index), stars.Goals[index], LifeToken);
    }

    void LightUp(EscortStars? stars, Sequence show)
    {
        foreach (int goal in stars?.NewlyWon ?? [])
        {
            if (GoalElements.ElementAtOrDefault(goal) is not { StarTransform: var star } element) continue;
            var reward = stars!.Goals[goal].Reward;
            var view = RewardsContainer.GetRewardViewOrNull(reward.Type);
            // Three beats, as BeatsOfStar says: the star grows, it settles while its reward's
            // number grows, and the number settles.
            show.Append(star.TweenScale(StarScale, StarBeat).Eased(Ease.OutQuad))
                .Call(() =>
                {
                    element.UpdateCompletedState(true);
                    view?.SetActive(true);
                    // The pitch goes by the goal's index, not by the order of lighting: goal 2
                    // sounds at 1.498 even if it alone is new.
                    Audio.Play("sounds/star", new() { Pitch = StarPitches[goal % StarPitches.Length] });
                })
                .Append(star.TweenScale(1, StarBeat).Eased(Ease.OutBounce))
                .Join(view?.TextTransform.TweenScale(StarScale, StarBeat).Eased(Ease.OutQuad))
                .Call(() => RewardsContainer.UpdateRewardViewLootCount(reward.Type, reward.Amount))
                .Append(view?.TextTransform.TweenScale(1, StarBeat).Eased(Ease.OutBounce));
        }
    }

    /// <summary>The goals of an escort, each star over its reward.</summary>
    SceneObject Stars()
    {
        const int Count = 3;
        const float Width = 280, Height = 340, Star = 134, Reward = 114, TextSize = 40, Tick = 48, UnderStar = -72;
        return Ui.Row(gap: 16, Enumerable.Range(0, Count).Select(_ =>
        {
            var goal = new EscortMissionGoalElement();
            GoalElements.Add(goal);
            var star = goal.Dress(Star, TextSize).Sized(Width, Star).Anchored(Alignment.Top, y: -TextSize / 2 - 12);
            goal.PercentageValueRoot.Pinned(Alignment.Centre, y: UnderStar);
            return Ui.Image(Plates.Face(Theme.Slate, Theme.SmallRadius, glossy: false)).Named("Goal").Sized(Width, Height).Holding(
                star.Holding(
                    Ui.Text("ui.result.wonEarlier", Theme.BodyText).Pinned(Alignment.Centre, y: UnderStar).As(out goal.EarlierMark)),
                Ui.Reward(Reward).Anchored(Alignment.Bottom, y: 20).Having(out goal.RewardView)
                    .Holding(Ui.Tile(Theme.Green, Tick, "icons/check").Pinned(Alignment.TopRight, Tick / 3, -Tick / 4)
                        .With(new Arrival { FromScale = 2 }).Inactive().As(out goal.CollectedRoot)));
        }));
    }
}
