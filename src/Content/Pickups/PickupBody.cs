using ActionKit;
using Game;
using static Content.Feedbacks;

namespace Content;

/// <summary>A thing that lies on the field, can be drawn to the robot and is picked by its touch.</summary>
public static class PickupBody
{
    const float Radius = 0.4f;

    /// <summary>How far it hops from where it was dropped.</summary>
    public const float Reach = 0.6f;

    public static SceneObject Crystal(PickableItem item)
    {
        var figure = CrystalModel.Build();
        return Build(figure, item, Colour.Hex(CrystalModel.Cyan), "pickup")
            .With(new PickupAging { Figure = figure, Dullness = CrystalModel.Dull });
    }

    /// <param name="figure">Its animator, if it has one, gets the trigger "Drop" when a spawn is complete.</param>
    /// <param name="item">What picking it does.</param>
    public static SceneObject Build(SceneObject figure, PickableItem item, Colour colour, string sound, params Feedback[] more)
    {
        var pickup = Objects.New(figure.Name).OnLayer(GameLayers.Pickup).Holding(figure.Named("Figure"));
        item.PickedFeedback = pickup.Playing([Sound(sound), Burst(BattleEffects.Glint, colour, height: Radius), .. more]);
        return pickup
            .With(new SphereCollider { IsTrigger = true, Radius = Radius, Centre = new(0, Radius, Reach) })
            .With(new PooledObject())
            .With(new FollowTarget { Offset = Vector3.Up * Radius })
            .With(item)
            .With(new PickupHop { Figure = figure.Transform, Reach = Reach });
    }
}
