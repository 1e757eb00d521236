namespace Game;

/// <summary>The screen of a battle.</summary>
public sealed class GameScreen : GUIScreen
{
    public Template RingTemplate = null!;
    public int NumberOfObjects = 20;
    public float Radius = 5;

    /// <summary>Lays a ring of objects around the middle of the world.</summary>
    public void spiderToxinElement()
    {
        for (int i = 0; i < NumberOfObjects; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / NumberOfObjects);
            Objects.Create(RingTemplate, null, new Vector3(cos, 0, sin) * Radius, Quaternion.Identity);
        }
    }
}
