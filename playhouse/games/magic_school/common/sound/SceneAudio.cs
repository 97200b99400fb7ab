namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Each room has its own tune, in the playlist of its name. All other sounds end when a room goes, and with the school the music too:
/// the playlists outlive it.
/// </summary>
public sealed class SceneAudio : Component
{
    private MSScenesManager _scenesManager = null!;

    protected override void OnStart()
    {
        _scenesManager = MSScenesManager.instance!;
        ListenUntilDestroyed(_scenesManager.LoadSceneCompleted, AudioBasedOnCurrentScene);
        ListenUntilDestroyed(_scenesManager.LoadSceneStarted, StopGroupSoundOnLoadScene);
    }

    protected override void OnDestroy()
    {
        StopGroupSoundOnLoadScene();
        Playlist.StopAll();
    }

    public void AudioBasedOnCurrentScene() => Playlist.Play($"{_scenesManager.CurrentSceneName}");

    public void StopGroupSoundOnLoadScene() => SoundSet.StopAll();
}
