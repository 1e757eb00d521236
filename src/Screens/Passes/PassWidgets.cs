namespace Screens;

/// <summary>One track of a pass: its name and its colours.</summary>
sealed record PassLane(string Term, Swatch Swatch, string Emblem)
{
    public static readonly PassLane Free = new("pass.free", Theme.Blue, "icons/gift"),
        Golden = new("pass.golden", Theme.Yellow, "icons/coins"), Epic = new("pass.epic", new(0x6CE8B0, 0x1F9C7C), "icons/gem-crate");
}

/// <summary>What the passes are made of.</summary>
static class PassWidgets
{
    /// <summary>The share of a pass's width that its rail has.</summary>
    public const float RailShare = 0.16f;

    public const float HeadingHeight = 80;

    /// <summary>The number of a level, dark until its mark is lit.</summary>
    public static SceneObject LevelBadge(out Label number, out SceneObject reachedMark)
    {
        const float Size = 116;
        reachedMark = Ui.Image(Plates.Tile(Theme.Orange, Size / 2)).Stretched();
        return Ui.Image(Plates.Tile(Theme.Night, Size / 2)).Named("Level").Sized(Size)
            .Holding(reachedMark, Ui.Label(size: Theme.ButtonText).Stretched(0, 0, 0, Theme.Lift).As(out number));
    }

    /// <summary>The bar towards the next level, between what fills it and the badge of a level.</summary>
    /// <param name="isGoal">That level is the next, and stands where the bar leads; otherwise it is the player's.</param>
    public static SceneObject Standing(
        AssetRef<Sprite> icon, out Label level, out Slider bar, out Label progress, [Dormant] bool isGoal = false)
    {
        var badge = LevelBadge(out level, out var reachedMark);
        reachedMark.Active = !isGoal;
        var track = Ui.Bar(Theme.Yellow, value: 0, height: 68).Wide(420).As(out bar)
            .Holding(Ui.Label(size: 40).Stretched().As(out progress));
        var filler = Ui.Icon(icon, 92);
        return Ui.Row(gap: Theme.Gap / 2, isGoal ? [filler, track, badge] : [badge, track, filler]);
    }

    /// <summary>The name of a track on a plate of its colour.</summary>
    public static SceneObject Heading(PassLane lane) => Ui.Plaque(HeadingHeight, Ui.Text(lane.Term), lane.Swatch.Bottom).Named("Heading");

    /// <summary>The faint band along which a track's rewards lie.</summary>
    public static SceneObject Band(PassLane lane) =>
        Ui.Image(Plates.Rounded(Theme.SmallRadius)).Named("Band").Tinted(lane.Swatch.Bottom.WithAlpha(0.24f));

    /// <summary>The place of a track beside the rail, as high as its parent.</summary>
    public static SceneObject Lane(int index, int count)
    {
        float share = (1 - RailShare) / count;
        return Strip(RailShare + index * share, RailShare + (index + 1) * share);
    }

    /// <summary>As high as its parent, between two shares of its width.</summary>
    public static SceneObject Strip(float from, float to)
    {
        var strip = Ui.Box("Strip").Stretched();
        strip.UiRect.SetAnchors(new(from, 0), new(to, 1));
        strip.UiRect.SetOffsets(Vector2.Zero, Vector2.Zero);
        return strip;
    }
}
