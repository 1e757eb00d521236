namespace Screens;

/// <summary>
/// Those of a group of enemies who fell most, the first of them in front, and a number that counts up to the group's kills. A group that
/// is yet to be beaten is a shadow.
/// </summary>
public sealed class KillCountView : Component
{
    internal const int MostFaces = 3;

    const float CountDelay = 0.3f, CountSeconds = 0.9f;

    /// <summary>From the middle of the card, and the size, of each of one, two or three faces.</summary>
    static readonly (float X, float Y, float Size)[][] Places =
        [[(0, 30, 136)], [(-38, 18, 112), (42, 44, 104)], [(0, 10, 108), (-50, 50, 92), (50, 50, 92)]];

    internal Label KillCountText = null!;
    internal Image Icon = null!;

    /// <summary>The icon, and those who stand behind it.</summary>
    internal Image[] Faces = [];

    Tween? counting;

    public static SceneObject Build()
    {
        var view = new KillCountView();
        var third = Ui.Icon().As(out Image thirdFace);
        var second = Ui.Icon().As(out Image secondFace);
        var first = Ui.Icon().As(out view.Icon);
        view.Faces = [view.Icon, secondFace, thirdFace];
        return Ui.Image(Plates.Well()).Named("Kills").Sized(200, 220).Holding(
                third, second, first,
                Ui.Label(size: Theme.ButtonText).Across(Alignment.Bottom, 64, y: 8, margin: 12).As(out view.KillCountText))
            .With(view);
    }

    /// <param name="portraits">At most <see cref="MostFaces"/>; without any, the icon stands for the group.</param>
    public void SetKillCount(Sprite icon, IReadOnlyList<AssetRef<Sprite>> portraits, int killCount)
    {
        Icon.Sprite = icon;
        var places = Places[Math.Max(0, portraits.Count - 1)];
        foreach (var (index, face) in Faces.Index())
        {
            face.Object.Active = index < places.Length;
            if (index < portraits.Count) portraits[index].SetLoadedSprite(face, LifeToken);
            if (index < places.Length) face.Object.Sized(places[index].Size).Pinned(Alignment.Centre, places[index].X, places[index].Y);
        }
        Icon.Colour = killCount > 0 ? Colour.White : Theme.Ink;
        KillCountText.Alpha = killCount > 0 ? 1 : 0.4f;
        KillCountText.SetNumber(0);
        counting?.Kill();
        counting = Tweens.Number(0, killCount, CountSeconds, count => KillCountText.SetNumber(Maths.RoundToInt(count)))
            .Delayed(CountDelay).Eased(Ease.OutCubic).BindTo(this);
    }
}
