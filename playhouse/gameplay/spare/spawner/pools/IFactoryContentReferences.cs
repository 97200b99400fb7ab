namespace Playhouse.Gameplay;

/// <summary>Makes things by the keys of their templates.</summary>
public interface IFactoryContentReferences<out T> : IFactory<T, string>, IDisposable;
