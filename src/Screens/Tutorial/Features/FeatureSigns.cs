using static Content.Ui;

namespace Screens;

/// <summary>How a button says from which level of the player it opens, and what it opens.</summary>
public static class FeatureSigns
{
    /// <summary>Covers a button until the pilot's level opens the feature, and says which level that is.</summary>
    /// <param name="sign">From the middle of the button to that of the sign.</param>
    public static SceneObject LockedUntil(this SceneObject button, FeatureTutorialType feature, Vector2 sign, float scale)
    {
        var level = PilotLevel(62, out var number);
        number.Text = $"{feature.GetRequiredLevel()}";

        // The corner and the foot leave the button's own icon to be seen.
        var mark = Box().Sized(100).Holding(Icon("icons/lock", 68).Pinned(Alignment.TopRight, 4, -34), level.Pinned(Alignment.Bottom, y: 8))
            .Scaled(scale);
        foreach (var image in mark.AllInChildren<Image>(inactiveToo: true)) image.Material = ImageMaterial.Plain;
        return button.Holding(Pressable(mark.Pinned(Alignment.Centre, sign.X, sign.Y)).Named("Locked").Stretched()
            .With(new TutorialFeatureBlocker(feature, button.Require<Button>()))
            .Sounding("sounds/denied").Calls<TutorialFeatureBlocker>(it => it.OnLockedClick()));
    }

    extension(Ui)
    {
        /// <summary>Opens the explanation of a feature.</summary>
        public static SceneObject InfoButton(InfoType feature, AssetRef<Sprite> picture, float size = 72) =>
            TutorialInfoButton.Build(feature, picture, size);
    }
}
