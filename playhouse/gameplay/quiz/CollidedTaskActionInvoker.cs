namespace Playhouse.Gameplay;

/// <summary>Makes its object an answer that counts by what it touches when it is chosen.</summary>
public sealed class CollidedTaskActionInvoker : Component, IActionInvoker, IResettableBehaviour
{
    private IObjectIdentifier? _identifier;

    public event Action ActionComplete = static () => { };

    /// <summary>What it counts by, for its reaction to take part in. Forgotten once the answer was judged.</summary>
    public SceneObject? Touched => (_identifier.Alive() as Component)?.SceneObject;

    /// <summary>
    /// Notes what the answer touches, for a trigger to call. A collider without an <see cref="IObjectIdentifier"/> doesn't count.
    /// </summary>
    public void CacheIdentifier(Collider collider) => _identifier = collider.SceneObject.Get<IObjectIdentifier>() ?? _identifier;

    public void CacheIdentifier(IObjectIdentifier identifier) => _identifier = identifier;

    /// <summary>Chooses the answer, such as when the child lets go of it.</summary>
    public void DoAction()
    {
        Bus.GetChannel<QuizChannel>().GetSignal<QuizChannel.CacheIdentifierSignal>().Dispatch(_identifier.Alive());
        ActionComplete();
        ResetToDefault();
    }

    public void ResetToDefault() => _identifier = null;
}
