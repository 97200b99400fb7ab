namespace Playhouse.Games.MagicSchool;

/// <summary>What a hero thinks of a cloth. Chance decides once where the scene doesn't.</summary>
/// <typeparam name="T">The game's emotions, of which the default one means none.</typeparam>
public abstract class ClothEmotion<T> : Component where T : struct, Enum
{
    internal T _defaultEmotion;

    public T GetRandomEmotion()
    {
        while (_defaultEmotion.Equals(default(T)))
            _defaultEmotion = Chance.Pick(Enum.GetValues<T>());
        return _defaultEmotion;
    }
}
