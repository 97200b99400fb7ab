namespace Playhouse.Gameplay;

/// <summary>Takes a value from whoever has one.</summary>
public interface IValueSetter<in T>
{
    void SetValue(T value);
}
