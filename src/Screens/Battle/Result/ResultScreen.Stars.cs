namespace Screens;

// The stars of an escort. The reward of a new one joins the others as it lights up.
public sealed partial class ResultScreen
{
    const float StarScale = 1.2f, StarBeat = 0.3f, BeatsOfStar = 3;

    /// <summary>By how much each star sounds higher than the one before, up a major chord.</summary>
    static readonly float[] StarPitches = [1, 1.26f, 1.498f];

    /// <summary>After an escort the first two show, and otherwise the kills.</summary>
    public SceneObject StarsRoot = null!, CargoPicture = null!, KillsRoot = null!;

    public List<EscortMissionGoalElement> GoalElements = [];
    public AssetRef<AudioClip> StarSound;

    static float SecondsOf(EscortStars? stars) =>
        stars is { NewlyWon: [_, ..] fresh } ? CountSeconds + fresh.Count * BeatsOfStar * StarBeat : 0;

    void ShowInitialStars(EscortStars stars)
    {
        StarsRoot.Active = true;
        CargoPicture.Active = true;
        KillsRoot.Active = false;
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
            show.Append(star.TweenScale(StarScale, StarBeat).Eased(Ease.OutQuad))
                .Call(() =>
                {
                    element.UpdateCompletedState(true);
                    view?.SetActive(true);
                    Audio.Play(StarSound, new() { Pitch = StarPitches[goal % StarPitches.Length] });
                })
                .Append(star.TweenScale(1, StarBeat).Eased(Ease.OutBounce))
                .Join(view?.TextTransform.TweenScale(StarScale, StarBeat).Eased(Ease.OutQuad))
                .Call(() => RewardsContainer.UpdateRewardViewLootCount(reward.Type, reward.Amount))
                .Append(view?.TextTransform.TweenScale(1, StarBeat).Eased(Ease.OutBounce));
        }
    }
}
