namespace ActionKit;

/// <summary>Who gets the frame first: those who decide, then those who move, then what follows from where everything stands.</summary>
public static class FrameOrder
{
    public const int UpdateService = -900;
    public const int Input = -800;
    public const int Brains = -700;
    public const int Abilities = -600;
    public const int Motors = -500;
    public const int Crowd = -400;
    public const int Weapons = -300;
    public const int Projectiles = -200;
    public const int TouchDamage = 100;
}
