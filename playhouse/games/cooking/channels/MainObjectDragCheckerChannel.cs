namespace Playhouse.Games.Cooking;

/// <summary>Lets anyone ask whether the room's main object is being carried.</summary>
public sealed class MainObjectDragCheckerChannel : BaseChannel
{
    /// <summary>Asks whether the main object is being carried, with the object that asks.</summary>
    public sealed class CheckDrag : ASignal<SceneObject>;

    /// <summary>The answer, with the one who asked.</summary>
    public sealed class IsDragging : ASignal<SceneObject, bool>;
}
