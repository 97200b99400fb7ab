namespace Playhouse.Gameplay;

/// <summary>Learns where it came from, and can go back there.</summary>
public interface ISpawnableObject<in T> : IValueSetter<T>, IResettableBehaviour;
