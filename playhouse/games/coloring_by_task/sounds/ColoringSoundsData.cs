using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>The sounds of all pictures, by their collections.</summary>
internal sealed class ColoringSoundsData(params SoundCategory[] sounds) : Asset
{
    internal SoundCategory[] _sounds = sounds;

    /// <summary>The sound of a picture; null for one that has none.</summary>
    /// <param name="category">Index of the collection.</param>
    /// <param name="sound">Index of the picture in it.</param>
    public ISoundIdentifier? GetSound(int category, int sound) =>
        Array.Find(_sounds, sounds => sounds.SelectedCollectionIndex == category)?.GetSoundByIndex(sound);
}
