using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Plays the sound of the chosen picture.</summary>
internal sealed class PaintSoundPlayer : Component
{
    internal IPaintIndexProvider _indexProvider = null!;
    internal ColoringSoundsData _soundsData = null!;
    internal SoundPlayer _soundPlayer = null!;

    /// <summary>
    /// Raised when the sound was heard to its end, or there is none. It isn't raised if the sound was stopped or replaced.
    /// </summary>
    internal readonly SceneEvent _played = new();

    public void PlaySelected() => Play().Forget();

    /// <summary>Plays the sound. The task ends with it, however that happens.</summary>
    public async Task Play()
    {
        var sound = _soundsData.GetSound(_indexProvider.GetCollectionIndex(), _indexProvider.GetPaintIndex());
        if (sound != null)
            await _soundPlayer.Play(sound);
        if (!IsGone && (sound == null || _soundPlayer.PlayingSound == sound))
            _played.Raise();
    }
}
