using Playhouse.Gameplay;

using static Playhouse.Games.AnimalMixing.DragController;

namespace Playhouse.Games.AnimalMixing;

/// <summary>A thing that one finger at a time carries. Dropped on the zone of its name it is pasted; anywhere else it returns.</summary>
internal abstract class DragToZone : Component, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>Seconds of nearly every movement.</summary>
    public const float TimeTween = 0.3f;

    /// <summary>What feels the fingers; by default the collider on its own object.</summary>
    internal Collider? _collider2D;
    internal readonly SceneEvent DragStarted = new();

    /// <summary>The finger has taken it on to the <see cref="DropPoint"/>.</summary>
    internal readonly SceneEvent Carried = new();
    internal readonly SceneEvent Pasted = new();
    internal readonly SceneEvent Missed = new();

    /// <summary>The finger only slipped as it tapped: the thing goes back to where it waits.</summary>
    internal readonly SceneEvent Slipped = new();

    private const float JumpHeight = 3;

    public Collider Collider => _collider2D ??= Get<Collider>()!;

    public bool IsHeld { get; private set; }

    /// <summary>Whether the thing waits for a finger.</summary>
    public bool IsOnOffer => IsRunning && Collider.Enabled && !IsHeld;

    /// <summary>Where in the world the thing belongs. The hand points there.</summary>
    public abstract Vector3 Goal { get; }

    /// <summary>Where in the world a finger last held it, or let go of it.</summary>
    public Vector2 DropPoint { get; private set; }

    protected abstract string DropName { get; }

    protected int Order { get => Get<SortingGroup>()!.Order; set => Get<SortingGroup>()!.Order = value; }

    public void OnBeginDrag(PointerEvent pointer)
    {
        // Another finger was quicker: it holds the thing, or has put it away already.
        if (!IsOnOffer)
        {
            pointer.DragTarget = null;
            return;
        }
        IsHeld = true;
        BeginDrag();
        DragStarted.Raise();
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!IsHeld)
            return;
        FollowTouchOffset(Transform, pointer);
        Carry(pointer);
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (!IsHeld)
            return;
        Carry(pointer);
        LetGo();
        var isRight = RaycastDetect(DropName, DropPoint, out _);
        EndDrag();
        if (isRight)
        {
            PasteObject();
            Pasted.Raise();
        }
        else if (pointer.IsTap)
        {
            Slip();
            Slipped.Raise();
        }
        else
        {
            ReturnAction();
            Missed.Raise();
        }
    }

    protected abstract void BeginDrag();

    /// <summary>Called at the end of every drag, whether the thing was dropped on its own zone or not.</summary>
    protected virtual void EndDrag() { }

    public abstract void PasteObject();

    protected abstract void ReturnAction();

    /// <summary>Called in place of <see cref="ReturnAction"/> when the finger only tapped.</summary>
    protected abstract void Slip();

    private void Carry(PointerEvent pointer)
    {
        DropPoint = GetTouchWorldPosition(pointer);
        Carried.Raise();
    }

    /// <summary>Takes it out of the finger that holds it, whose drag then ends without a drop.</summary>
    protected void LetGo()
    {
        IsHeld = false;
        Get<SmoothDisplacement>()?.Stop();
    }

    /// <summary>When it has appeared. The first turn of the first play leaves its collider to the template.</summary>
    protected void AllowDrag(bool isFirst, SceneController controller)
    {
        if (!isFirst || controller.IsOnRestart)
            Collider.Enabled = true;
    }

    protected Tween FlyTo(Vector3 place, PasteTweenType way) =>
        way == PasteTweenType.Jump ? Transform.JumpTo(place, JumpHeight, count: 1, TimeTween) : Transform.MoveTo(place, TimeTween);

    /// <summary>Shakes its head, then goes back to a place in the world.</summary>
    protected Sequence ShakeAndReturn(Vector3 place) => new Sequence()
        .Append(Transform.Shake(0.5f, TimeTween, swings: 30, randomness: 0))
        .Append(Transform.MoveTo(place, TimeTween).Ease(Ease.InBack));

    /// <summary>Goes back to a place in the world as if nothing had happened.</summary>
    protected Sequence Return(Vector3 place) => new Sequence().Append(Transform.MoveTo(place, TimeTween));
}
