namespace Playhouse.Games.Shapes;

/// <summary>Evens out clips that are louder than others.</summary>
public sealed class AudioSettings : AssetSortedList<SoundClip?, AudioData>;
