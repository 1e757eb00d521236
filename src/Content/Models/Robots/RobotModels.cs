using Game;

namespace Content;

/// <summary>The bare figure of each robot. Its animator knows the trigger "Salute" and raises "Land" in it.</summary>
public static class RobotModels
{
    public static SceneObject Of(RobotNameType robot) => robot switch
    {
        RobotNameType.Rocky => RockyModel.Build(),
        RobotNameType.Jackie => JackieModel.Build(),
        RobotNameType.Miner => MinerModel.Build(),
        RobotNameType.Dred => DredModel.Build(),
        RobotNameType.Spectre => SpectreModel.Build(),
        RobotNameType.Spider => SpiderBotModel.Build(),
        RobotNameType.Alfa => AlfaModel.Build(),
        _ => throw new ContentException($"Robot \"{robot}\": expected one that has a model."),
    };
}
