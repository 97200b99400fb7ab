namespace Playhouse.Games.Cooking;

/// <summary>Tells when the app stands still, and when it goes on.</summary>
public sealed class ApplicationPauseProxy : Component
{
    internal readonly SceneEvent _onApplicationPaused = new();
    internal readonly SceneEvent _onApplicationUnPaused = new();

    protected override void OnPause(bool paused) => (paused ? _onApplicationPaused : _onApplicationUnPaused).Raise();
}
