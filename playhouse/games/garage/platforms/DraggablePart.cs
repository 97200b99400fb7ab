using Playhouse.Gameplay;

namespace Playhouse.Games.Garage;

/// <summary>Something that a finger carries from its platform to the vehicle. Let go anywhere else, it falls out of the picture.</summary>
public abstract class DraggablePart : Component, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>How far above the finger it hovers.</summary>
    internal float yOffset = 1;

    private const float FollowSeconds = 0.3f;
    private const float FallSeconds = 1.3f;

    private SmoothDisplacement? _toFinger;

    private protected bool IsCarried { get; private set; }

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (Touches.Count != 1 || !CanBeTaken)
            return;
        IsCarried = true;
        Tweens.Finish(Transform);
        Take(pointer);
        // What is pulled off a vehicle that outlives the garage stays here.
        SceneObject.SetParent(Scenes.Active.Root);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!IsCarried)
            return;
        var place = PlaceAbove(pointer);
        _toFinger ??= SceneObject.Add(new SmoothDisplacement { _speed = FollowSeconds });
        _toFinger.SetPosition(place);
        Carry(place);
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (!IsCarried)
            return;
        IsCarried = false;
        _toFinger?.Stop();
        if (pointer.IsCancelled)
            DropDown();
        else
            Release(PlaceAbove(pointer));
    }

    private protected virtual bool CanBeTaken => true;

    private protected abstract void Take(PointerEvent pointer);

    /// <param name="place">Where the finger leads it: it trails a quick one.</param>
    private protected virtual void Carry(Vector3 place) { }

    private protected abstract void Release(Vector3 place);

    private protected abstract void DropDown();

    /// <summary>It leaves the picture, and can't be caught any more.</summary>
    private protected void Fly(float y)
    {
        DestroyComponent();
        foreach (var collider in SceneObject.GetAllBelow<Collider>())
            collider.Enabled = false;
        _toFinger?.Stop();
        Transform.MoveYTo(y, FallSeconds).Ease(Ease.InCubic).OnDone(SceneObject.Destroy);
    }

    private Vector3 PlaceAbove(PointerEvent pointer) => pointer.PointAt() + Vector3.Up * yOffset;
}
