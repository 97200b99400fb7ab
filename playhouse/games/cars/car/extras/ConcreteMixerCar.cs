namespace Playhouse.Games.Cars;

/// <summary>The drum of a mixer rumbles under a finger.</summary>
public sealed class ConcreteMixerCar : Component, IPointerDown
{
    internal string _trigger = ConstantsCars.Tap;

    public void OnPointerDown(PointerEvent pointer)
    {
        Get<Animator>()?.Set(_trigger);
        Get<SoundSource>()?.Play();
    }
}
