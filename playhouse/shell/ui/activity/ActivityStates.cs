namespace Playhouse.Shell;

/// <summary>What <see cref="PlayerActivity"/> announced last.</summary>
public enum ActivityStates
{
    Active,
    Inactive,
    LongInactivity,
}
