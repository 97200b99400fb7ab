using Playhouse.Services;

namespace Playhouse;

/// <summary>All that talks to the publisher's server. It outlives all scenes.</summary>
internal static class ServerObject
{
    // Each finds those before it as it wakes. The content link listens before the first answer is there.
    public static SceneObject Make() => new("Server",
        new KelvoServerRequestCall(),
        new KelvoCustomData(),
        new KelvoServerUserData(),
        new KelvoServerGetContentLink(),
        new KelvoServerAuthorization(),
        new KelvoServerActions(),
        new KelvoUserIdentification());
}
