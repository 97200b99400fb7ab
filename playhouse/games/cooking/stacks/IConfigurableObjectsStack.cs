using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A pile that takes pieces of one kind.</summary>
public interface IConfigurableObjectsStack<T> : IConfigurableObjectsStack, IValueSetter<T>, IResettableBehaviour
{
    /// <summary>The pieces themselves, the lowest first.</summary>
    IReadOnlyList<T> GetObjectsStack();
}
