namespace Playhouse.Games.Dressing;

/// <summary>
/// Each room has its own tune, in the playlist of its name below this object. All other sounds end when a room goes.
/// </summary>
public sealed class DressingSceneMusicPlayer : Component
{
    private ScenesManagerDressing _scenesManager = null!;

    protected override void OnStart()
    {
        _scenesManager = ScenesManagerDressing.instance!;
        ListenUntilDestroyed(_scenesManager.LoadSceneStart, SoundSet.StopAll);
        ListenUntilDestroyed(_scenesManager.LoadSceneComplete, PlayTune);
    }

    /// <summary>Not by its name alone: the magic school has rooms of the same names, and its playlists outlive it.</summary>
    private void PlayTune() => SceneObject.Child($"{_scenesManager.CurrentSceneName}")!.Get<Playlist>()!.Play();
}
