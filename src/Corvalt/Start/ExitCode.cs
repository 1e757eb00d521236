/*
 * Numbers the ways a run can end, for Launcher.Run to return.
 */
namespace Corvalt;

public static class ExitCode
{
    public const int Good = 0, Failed = 1, WrongOption = 2;
}
