namespace Playhouse.Games.Vehicles;

/// <summary>The songs of a place.</summary>
public sealed class LocationMusicData : Component
{
    internal SoundClip[] _musicClips = [];

    public SoundClip[] MusicClips => _musicClips;
}
