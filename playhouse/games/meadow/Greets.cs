namespace Playhouse.Games.Meadow;

/// <summary>Says hello to whoever taps.</summary>
internal sealed class Greets : Component, IPointerClick
{
    internal Action _greet = () => { };
    internal SoundClip? _voice;

    public void OnPointerClick(PointerEvent pointer)
    {
        _greet();
        _voice?.PlayOnce();
    }
}
