/*
 * RangeI implements it by overwriting itself with the other value.
 */
namespace Playhouse.Gameplay;

public interface ICopyable<T>
{
    T Copy(T other);
}
