using Stage;

namespace Director.Trials.Flight;

/// <summary>Answers a touch, near or far.</summary>
internal sealed class Tickled : Component, IPointerClick
{
    internal SoundClip _sound = null!;
    internal Action? _answer;

    public void OnPointerClick(PointerEvent pointer)
    {
        _sound.PlayOnce(0.5f);
        if (_answer == null)
            Transform.PunchScale((0.12f, -0.12f), 0.7f, swings: 5);
        else
            _answer();
    }
}
