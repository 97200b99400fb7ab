namespace Playhouse.Games.AnimalMixing;

/// <summary>Sounds, and gives its animator the trigger "Touch", as soon as a finger lands: long before that is a tap or a drag.</summary>
internal sealed class AnswersTouch : Component, IPointerDown
{
    internal SoundSource _sound = null!;

    public void OnPointerDown(PointerEvent pointer)
    {
        Get<Animator>()!.Set("Touch");
        _sound.Play();
    }
}
