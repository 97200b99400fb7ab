using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Remembers a number under several names. Each of them writes the disk.</summary>
internal sealed class MultipleFloatPrefsSetter : Component, IValueSetter<float>
{
    internal PrefsKeySelector[] _prefsKeySelectors = [];

    public void SetValue(float value)
    {
        foreach (var key in _prefsKeySelectors)
            key.Save(value);
    }
}
