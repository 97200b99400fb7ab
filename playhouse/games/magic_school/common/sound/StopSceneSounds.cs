namespace Playhouse.Games.MagicSchool;

/// <summary>Tells what else must fall silent when a room goes.</summary>
public sealed class StopSceneSounds : Component
{
    internal readonly SceneEvent StopSceneSoundEffects = new();

    private MSScenesManager _scenesManager = null!;

    protected override void OnStart()
    {
        _scenesManager = MSScenesManager.instance!;
        _scenesManager.LoadSceneStarted.Add(StopSounds);
    }

    protected override void OnDestroy() => _scenesManager?.LoadSceneStarted.Remove(StopSounds);

    public void StopSounds() => StopSceneSoundEffects.Raise();
}
