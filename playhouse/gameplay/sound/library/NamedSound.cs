namespace Playhouse.Gameplay;

/// <summary>A sound's id and its clip, which has the same name unless a scene says otherwise: <c>("wrong", "boing")</c>.</summary>
public readonly record struct NamedSound(string Id, string Clip)
{
    public static implicit operator NamedSound(string name) => new(name, name);

    public static implicit operator NamedSound((string Id, string Clip) sound) => new(sound.Id, sound.Clip);
}
