using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>The sounds of a collection's pictures.</summary>
internal sealed record SoundCategory(int SelectedCollectionIndex, params ColoringSoundItem[] Sounds)
{
    /// <summary>The sound of a picture; null for one that has none.</summary>
    public ISoundIdentifier? GetSoundByIndex(int index) => Array.Find(Sounds, sound => sound.SelectedPaint == index)?.SoundIdentifier;
}
