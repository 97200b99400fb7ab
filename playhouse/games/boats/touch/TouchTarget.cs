/*
 * Registers a component with the dispatcher when it is enabled and asks for its removal when it is
 * disabled. Subclasses must give a priority and decide in TouchBegan whether to take a finger; the
 * other callbacks do nothing unless overridden.
 */
namespace Playhouse.Games.Boats;

/// <summary>A component that the dispatcher knows while it is switched on.</summary>
public abstract class TouchTarget : Component, ITouchTarget
{
    /// <summary>Lower ones are asked first.</summary>
    private protected abstract int Priority { get; }

    private protected virtual bool SwallowsTouches => false;

    public virtual float ClickSeconds => HeldFinger.ClickDelayMax;

    protected override void OnEnable() => TouchTargetDispatcher.Instance?.AddTargetedDelegate(this, Priority, SwallowsTouches);

    /// <summary>
    /// The dispatcher only queues the removal, and enabling the target again before the queue is
    /// worked off cancels it.
    /// </summary>
    protected override void OnDisable() => TouchTargetDispatcher.Instance?.RemoveDelegate(this);

    public abstract bool TouchBegan(Vector2 screenPosition, int fingerId);

    public virtual void TouchMoved(Vector2 screenPosition, int fingerId) { }

    public virtual void TouchEnded(Vector2 screenPosition, int fingerId) { }

    /// <summary>
    /// A cancelled touch ends like a lifted one, unless a subclass tells them apart.
    /// </summary>
    public virtual void TouchCanceled(Vector2 screenPosition, int fingerId) => TouchEnded(screenPosition, fingerId);

    public virtual void TouchClick(Vector2 screenPosition, int fingerId) { }

    private protected static Vector2 ToWorld(Vector2 screenPosition) => Camera.Main!.ToWorld(screenPosition);
}
