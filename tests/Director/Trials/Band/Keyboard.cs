using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Band;

/// <summary>Parts of an instrument, side by side, that sound where a finger lands, and wherever it is drawn from there.</summary>
internal sealed class Keyboard : Component
{
    internal (Transform Place, SoundItem Sound)[] _keys = [];
    internal Action<SoundItem> _play = null!;

    /// <summary>How far above its keys it feels a finger.</summary>
    internal float _reach = float.PositiveInfinity;

    private SoundItem? _last;

    /// <summary>False when no key is there.</summary>
    public bool Press(Vector2 at)
    {
        _last = null;
        Cross(at);
        return _last != null;
    }

    /// <summary>Plays a key only when the finger comes from another one.</summary>
    public void Cross(Vector2 at)
    {
        var (place, sound) = _keys[0];
        foreach (var key in _keys)
            if (MathF.Abs(key.Place.Position.X - at.X) < MathF.Abs(place.Position.X - at.X))
                (place, sound) = key;
        if (sound == _last || at.Y > place.Position.Y + _reach)
            return;
        _last = sound;
        _play(sound);
    }
}
