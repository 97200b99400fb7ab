namespace Playhouse.Gameplay;

/// <summary>A clip that is there or on its way.</summary>
internal sealed class ClipLoad(Task<SoundClip?> clip)
{
    public Task<SoundClip?> Clip => clip;

    /// <summary>Requests whose clip has not come back.</summary>
    public int Users { get; set; }

    public bool Gave(SoundClip loaded) => clip.IsCompletedSuccessfully && clip.Result == loaded;
}
