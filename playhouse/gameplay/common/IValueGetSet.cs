/*
 * Joins reading and writing of one value, adding no member itself.
 */
namespace Playhouse.Gameplay;

public interface IValueGetSet<T> : IValueGetter<T>, IValueSetter<T>;
