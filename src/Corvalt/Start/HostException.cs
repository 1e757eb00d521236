namespace Corvalt;

/// <summary>The command line or the machine does not allow what was asked. The message alone tells the player what to do.</summary>
public class HostException(string message, Exception? cause = null) : Exception(message, cause);
