namespace Playhouse.Services;

/// <summary>The tests in which this version of the app takes part.</summary>
public sealed class AbTestConfiguration : Configuration
{
    /// <summary>For a line in the log about each request.</summary>
    internal bool EnableLog;
    internal AbTestProperty[] AbTests = [];
}
