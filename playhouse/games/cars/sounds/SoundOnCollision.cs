namespace Playhouse.Games.Cars;

/// <summary>Sounds a little different each time that the car bumps into it.</summary>
public sealed class SoundOnCollision : Component, IContactEnter
{
    internal float pitchLow = 1;
    internal float pitchTop = 1;

    public void OnContactEnter(Contact contact)
    {
        var other = contact.Other.SceneObject;
        if (other.Tag != ConstantsCars.Car && !other.IsWheel())
            return;
        var source = Get<SoundSource>()!;
        // Its wheels follow at once.
        if (source.IsPlaying)
            return;
        source.Pitch = Chance.Range(pitchLow, pitchTop);
        source.Play();
    }
}
