namespace Stage;

/// <summary>What a component can listen to, such as a <see cref="SceneEvent"/>.</summary>
public interface IEventSource<TCall> where TCall : Delegate
{
    void Add(TCall listener);

    void Remove(TCall listener);
}
