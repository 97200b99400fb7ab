/*
 * Sends a question over the channel and gets the answer back as a signal, not as a return value.
 * Answers meant for other requesters arrive here too and are dropped.
 */
namespace Playhouse.Games.Cooking;

/// <summary>Asks whether the room's main object is being carried.</summary>
public sealed class DraggableMainObjectListener : Component
{
    /// <summary>The answer turned round: true while it rests.</summary>
    internal readonly SceneEvent<bool> _isDragging = new();

    private static MainObjectDragCheckerChannel Channel => Bus.GetChannel<MainObjectDragCheckerChannel>();

    protected override void OnEnable() =>
        ListenUntilDisabled(Channel.GetSignal<MainObjectDragCheckerChannel.IsDragging>(), OnMainObjectDrag);

    public void CheckDrag() => CheckDrag(SceneObject);

    /// <summary>
    /// With another object as requester, the answer is raised by the listener on that object, not
    /// here.
    /// </summary>
    public void CheckDrag(SceneObject requester) => Channel.GetSignal<MainObjectDragCheckerChannel.CheckDrag>().Dispatch(requester);

    public void OnMainObjectDrag(SceneObject requester, bool isMainObjectDragging)
    {
        if (requester == SceneObject)
            _isDragging.Raise(!isMainObjectDragging);
    }
}
