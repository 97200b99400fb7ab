/*
 * Replies on the shared channel to each CheckDrag request with an IsDragging signal that carries
 * the requester along, so that listeners can tell whose question was answered. It hears requests
 * only while it is enabled.
 */
namespace Playhouse.Games.Cooking;

/// <summary>Answers whether the room's main object is being carried.</summary>
public sealed class DraggableMainObject : Component
{
    internal IDraggable _draggable = null!;

    private static MainObjectDragCheckerChannel Channel => Bus.GetChannel<MainObjectDragCheckerChannel>();

    protected override void OnEnable() =>
        ListenUntilDisabled(Channel.GetSignal<MainObjectDragCheckerChannel.CheckDrag>(), DispatchIsDragging);

    public void DispatchIsDragging(SceneObject requester) => DispatchIsDragging(requester, _draggable.IsDragging());

    public void DispatchIsDragging(SceneObject requester, bool isDragging) =>
        Channel.GetSignal<MainObjectDragCheckerChannel.IsDragging>().Dispatch(requester, isDragging);
}
