using Game;

namespace Content;

/// <summary>The bare figure of each robot. Its animator knows the trigger "Salute" and raises "Land" in it.</summary>
public static class RobotModels
{
    public static SceneObject Of(RobotNameType robot) => RockyModel.Build();
}
