using Game;

namespace Content;

/// <param name="Points">What it takes to reach it.</param>
public sealed record Milestone(int Points, Prize? Prize, bool IsTaken);

/// <summary>A bar of points with prizes along it, at even distances whatever their points.</summary>
public sealed class MilestoneTrack : Component
{
    public Slider Bar = null!;
    public Label PointsText = null!;
    public SceneObject StopRoot = null!;

    /// <summary>Carries a <see cref="MilestoneStop"/>.</summary>
    public Template StopTemplate = null!;

    /// <summary>The prize of that index was pressed while it was ready.</summary>
    public Signal<int> Pressed { get; } = new();

    public IReadOnlyList<MilestoneStop> Stops { get; private set; } = [];

    /// <param name="milestones">By rising points.</param>
    public void Show(int points, IReadOnlyList<Milestone> milestones)
    {
        PointsText.SetConvertedValue(points);
        Stops = StopRoot.KeepChildren<MilestoneStop>(milestones.Count, StopTemplate);
        float passed = 0;
        for (int i = 0; i < milestones.Count; i++)
        {
            var (stop, milestone, index) = (Stops[i], milestones[i], i);
            var place = new Vector2((i + 1f) / milestones.Count, 0.5f);
            stop.UiRect.SetAnchors(place, place);
            stop.PointsText.SetConvertedValue(milestone.Points);
            stop.Claim.Show(milestone.Prize, ClaimView.StateOf(points >= milestone.Points, milestone.IsTaken));
            stop.Claim.Button.Clicked.RemoveAll();
            stop.Claim.Button.Clicked.Add(() => Pressed.Raise(index));

            int from = i == 0 ? 0 : milestones[i - 1].Points;
            passed += Maths.Clamp01((float)(points - from) / Math.Max(1, milestone.Points - from));
        }
        Bar.Fraction = passed / Math.Max(1, milestones.Count);
    }
}

public sealed class MilestoneStop : Component
{
    public ClaimView Claim = null!;
    public Label PointsText = null!;
}
