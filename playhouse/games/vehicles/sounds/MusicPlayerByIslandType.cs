namespace Playhouse.Games.Vehicles;

/// <summary>Plays the songs of the world to which the kept vehicle belongs, or travels.</summary>
public sealed class MusicPlayerByIslandType : MusicPlayer
{
    internal MusicData[] _musicData = [];

    private TemplateInstance? _musicOperationHandle;

    protected override void OnAwaken()
    {
        if (VehicleHolder.Current is { } vehicle && Array.Find(_musicData, data => data.IslandType == vehicle.IslandType) is { } songs)
            LoadMusicContainer(songs.MusicContainer);
    }

    /// <summary>Songs that are on their way begin once they are there.</summary>
    protected override void OnStart()
    {
        if (_musicOperationHandle == null)
            base.OnStart();
    }

    protected override void OnDestroy()
    {
        musicSongs = [];
        _musicOperationHandle?.Release();
    }

    /// <param name="reference">Makes an object with <see cref="LocationMusicData"/>.</param>
    public void LoadMusicContainer(Template reference)
    {
        _musicOperationHandle?.Release();
        _musicOperationHandle = Templates.Request(reference, asker: this);
        _musicOperationHandle.Completed += handle =>
        {
            if (handle == _musicOperationHandle && handle.Result?.Get<LocationMusicData>() is { } songs)
            {
                musicSongs = songs.MusicClips;
                Init();
            }
        };
    }
}
