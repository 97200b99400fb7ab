using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Speaks the value of a paint.</summary>
internal sealed class AnswerSoundPlayer : Component
{
    internal SoundPlayer _player = null!;
    internal List<AnswerSoundData> _answersSoundData = [];

    private ISoundIdentifier? _currentSound;

    /// <summary>Chooses what <see cref="PlaySound"/> plays.</summary>
    public void CacheButtonSound(ColoringButtonRichText button) =>
        _currentSound = GetSoundIdentifierByName(button.ColorButtonValueType.PaintColorButtonValue);

    /// <summary>The sound of a value. For one that has none: null, and an error in the log.</summary>
    public ISoundIdentifier? GetSoundIdentifierByName(string name)
    {
        foreach (var answer in _answersSoundData)
            if (answer.SoundName == name)
                return answer.SoundIdentifier;
        Log.Error(name + " Key not found");
        return null;
    }

    public void PlaySound()
    {
        if (_currentSound != null)
            _player.Play(_currentSound).Forget();
    }
}
