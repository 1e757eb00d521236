namespace Screens;

/// <summary>The look of a <see cref="NoticePopup"/>: a picture, a few sentences and a way out.</summary>
static class NoticeDialogs
{
    const float Picture = 230, Glow = 460, Mark = 96;

    /// <summary>How something works.</summary>
    public static SceneObject About(
        PopupType type, NoticePopup script, string name, AssetRef<Sprite> icon, Swatch light, Swatch? ribbon = null) =>
        Notice(type, script, name, Lit(icon, light), ribbon ?? Theme.Blue);

    /// <summary>Why something cannot be done.</summary>
    /// <param name="name">Its texts are "notice.NAME.title" and "notice.NAME.text".</param>
    /// <param name="wayOn">A second button, beside the one that closes it.</param>
    public static SceneObject Refusal(
        PopupType type, NoticePopup script, string name, AssetRef<Sprite> icon, Swatch light, SceneObject? wayOn = null)
    {
        var mark = Ui.Tile(Theme.Red, Mark, Ui.Label("!", Theme.TitleText)).Pinned(Alignment.BottomRight, -Theme.Lift, Theme.Margin);
        return Notice(type, script, name, Lit(icon, light).Holding(mark), Theme.Orange, wayOn).Sounded("sounds/denied");
    }

    /// <summary>An icon in the glow of its colour.</summary>
    public static SceneObject Lit(AssetRef<Sprite> icon, Swatch light) => Ui.Box("Picture").Sized(Picture).Holding(
        Ui.Image(Lights.Glow).Tinted(light.Top.WithAlpha(0.6f)).Sized(Glow), Ui.Icon(icon, Picture));

    static SceneObject Notice(
        PopupType type, NoticePopup script, string name, SceneObject picture, Swatch ribbon, SceneObject? wayOn = null)
    {
        var ok = (wayOn is null ? Ui.Button("notice.ok", Theme.Blue) : Ui.Button("close", Theme.Slate)).Named("Ok")
            .Calls<NoticePopup>(popup => popup.OnBackButtonClicked());
        var content = Ui.Column(gap: Theme.Margin,
            picture,
            Ui.Paragraph($"notice.{name}.text", Theme.LabelText).Filling(),
            Ui.Row(wayOn is null ? [ok] : [ok, wayOn]));
        script.TouchBlockerCanClose = true;
        return Ui.Popup(type, $"notice.{name}.title", content, script, ribbon).Focusing(ok.Require<Button>());
    }
}
