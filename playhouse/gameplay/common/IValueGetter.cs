/*
 * Hands out a value; being covariant, it also serves as a getter of a base type.
 */
namespace Playhouse.Gameplay;

public interface IValueGetter<out T>
{
    T GetValue();
}
