namespace Playhouse.Books;

/// <summary>Plays one sound at a time that goes on while pages turn, such as the music of a book.</summary>
public sealed partial class GlobalAudio : Component
{
    internal Player player = null!;
    internal SubAudio? currentAudio;

    public static GlobalAudio Make(Player player)
    {
        var made = player.project.SceneObject.Add("GlobalAudio").Add(new GlobalAudio { player = player });
        made.Initialize();
        return made;
    }

    public void Initialize()
    {
        player.audioManager.onChange += OnTagStateChange;
        player.audioManager.onAudioVolumeChange += OnVolumeChange;
    }

    /// <summary>One that plays already goes on, and its first caller hears of its end.</summary>
    /// <param name="onComplete">Comes when the sound ends by itself.</param>
    public SubAudio Play(string key, bool loop, float volume, float pitch, string? tag, Action? onComplete)
    {
        if (currentAudio.Alive() is { IsPlaying: true } current && current.audioKey == key)
            return current;
        Stop();
        currentAudio = SceneObject.Add(key).Add(new SubAudio { onComplete = onComplete });
        currentAudio.Play(player, key, loop, volume, pitch, tag);
        return currentAudio;
    }

    public void Stop()
    {
        currentAudio.Alive()?.Stop();
        currentAudio = null;
    }

    protected override void OnDestroy()
    {
        player.audioManager.onChange -= OnTagStateChange;
        player.audioManager.onAudioVolumeChange -= OnVolumeChange;
    }

    private void OnTagStateChange(string tag, bool isOn) => currentAudio.Alive()?.FollowTag();

    private void OnVolumeChange() => currentAudio.Alive()?.FollowVolume();
}
