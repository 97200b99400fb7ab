namespace Playhouse.Shell;

/// <summary>Whether a scene takes the place of the others, or stands beside them.</summary>
public enum LoadSceneMode
{
    Single,
    Additive,
}
