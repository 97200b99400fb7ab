namespace Playhouse.Games.AnimalMixing;

/// <summary>Answers a touch with a sound and a state of its animator.</summary>
internal sealed class PlaysOnTouch : Component, IPointerDown
{
    public const string State = "Touch";

    internal SoundSource _voice = null!;

    public void OnPointerDown(PointerEvent pointer) => Answer();

    public void Answer()
    {
        Get<Animator>()!.PlayFrom(State, 0, blend: 0.06f);
        _voice.Play();
    }
}
