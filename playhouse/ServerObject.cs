namespace Playhouse;

/// <summary>All that talks to the publisher's server. It outlives all scenes.</summary>
internal static class ServerObject
{
    public static SceneObject Make() => new("Server");
}
