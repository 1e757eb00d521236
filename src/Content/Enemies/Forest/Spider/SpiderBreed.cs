using ActionKit;
using Game;

namespace Content;

/// <summary>Shows a spider's tier by its colour and size. Every tier needs one, since all come from the same pool.</summary>
public sealed class SpiderBreed : IAdditionalInitializer
{
    /// <summary>Which colour of the land's <see cref="Coat"/> its back has.</summary>
    public Dye Back;
    public float Size = 1;

    public enum Dye { Spider, Robe, Stone }

    public void Initialize(Character character)
    {
        var coat = Brood.Coat;
        var worn = Back == Dye.Spider ? coat : coat with { Spider = Back == Dye.Robe ? coat.Robe : coat.Stone };
        character.Object.Find("Body")!.Require<MeshView>().Mesh = SpiderModel.BodyIn(worn);
        character.Model!.Transform.LocalScale = new(Size);
    }
}
