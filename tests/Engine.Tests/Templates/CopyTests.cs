namespace Engine.Tests;

public class CopyTests : EngineTest
{
    sealed class Turret : Script
    {
        public readonly Signal Fired = new();
        public List<Transform> Muzzles = [];
        public SceneObject? Target;

        public int Shots { get; private set; }

        public void Count() => Shots++;
    }

    [Fact]
    public void A_copy_points_into_itself_and_has_its_own_handlers()
    {
        var target = Objects.New("Target");
        var original = Objects.Create<Turret>(new Template(() => Objects.New("Turret")
            .Holding(Objects.New("Muzzle").At(0, 1, 2).As(out Transform muzzle))
            .With(new Turret { Muzzles = [muzzle], Target = target })
            .Wire(root => root.Require<Turret>().Fired.AddFixed(root.Require<Turret>().Count))));
        original.Fired.Raise();
        original.Fired.Raise();

        var copy = Objects.Copy(original.Object).Require<Turret>();
        copy.Fired.Raise();

        Assert.Equal((2, 1), (original.Shots, copy.Shots));
        Assert.Same(copy.Object.Children[0].Transform, Assert.Single(copy.Muzzles));
        Assert.Equal(new Vector3(0, 1, 2), copy.Muzzles[0].Position);
        Assert.Same(target, copy.Target);
    }
}
