namespace Content;

/// <summary>Everything authored, under the addresses by which the game asks for it.</summary>
public static class GameContent
{
    public static Catalogue Catalogue()
    {
        var catalogue = new Catalogue();
        GameSounds.Register(catalogue);
        return catalogue;
    }
}
