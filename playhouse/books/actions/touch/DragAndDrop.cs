namespace Playhouse.Books;

/// <summary>Lets one finger carry its node, for an action that judges where it is let go. Several actions may share a node.</summary>
public sealed class DragAndDrop : Component, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>The node's place in its action's list.</summary>
    internal int index;

    internal Node node = null!;
    internal DragAction dragAction = null!;

    /// <summary>Where it is at home, in the world.</summary>
    internal Vector3 startPosition;

    internal Vector3 endPosition;

    /// <summary>Keeps the node inside; null for no limit.</summary>
    internal TapZoneComponent? area;

    /// <summary>Keeps the node on a line; null for one that follows the finger freely.</summary>
    internal PathFollower? follower;

    /// <summary>From the node to the point by which it is held.</summary>
    internal Vector3 deltaPosition;

    /// <summary>The finger that carries it; -1 for none.</summary>
    internal int pointerId = -1;

    internal bool dragging { get; private set; }

    protected override void OnStart() => follower?.Begin(node);

    protected override void OnFrame()
    {
        if (dragging)
            follower?.Follow(node);
    }

    protected override void OnDestroy() => UnFreezeCamera();

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (node.scene.IsPaused || SceneObject.GetAll<DragAndDrop>().Exists(static other => other.dragging))
            return;
        (dragging, pointerId) = (true, pointer.Finger);
        FreezeCamera();
        deltaPosition = (pointer.PointOn(Transform, pointer.PressPosition) ?? Transform.Position) - Transform.Position;
        dragAction.DragStart(this, node);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!dragging || pointer.Finger != pointerId || node.scene.IsPaused)
            return;
        var place = PlaceUnder(pointer);
        if (area.Alive() == null || IsInside(ref place))
            dragAction.InvokeRelations("OnDrag");
        else if (CompleteDragging())
            return;
        if (follower != null)
            follower.PullTo(place);
        else
            Transform.Position = place;
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (pointer.Finger == pointerId)
            CompleteDragging();
    }

    /// <summary>Whoever finds the node at its target gets it; without such a one, its own action.</summary>
    /// <returns>Whether it is at a target.</returns>
    public bool CompleteDragging()
    {
        if (!dragging)
            return false;
        (dragging, pointerId) = (false, -1);
        UnFreezeCamera();
        follower?.LetGo();
        var place = Transform.Position;
        var taker = SceneObject.GetAll<DragAndDrop>().Find(other => other.dragAction.IsValidDropPosition(place));
        var judge = taker ?? this;
        judge.dragAction.DragComplete(judge, node, judge.startPosition, place);
        return taker != null;
    }

    /// <summary>What carries the node doesn't turn the view of a book on a table.</summary>
    public void FreezeCamera() => node.player.flipBook?.cameraControl.Freeze(this);

    public void UnFreezeCamera() => node.player.flipBook?.cameraControl.UnFreeze(this);

    /// <summary>On its way it comes nearer or goes farther, from the depth of its home to that of the target.</summary>
    private Vector3 PlaceUnder(PointerEvent pointer)
    {
        if (pointer.PressCamera is not { } camera)
            return pointer.PointAt() - deltaPosition;
        var (eye, ray) = (camera.Transform.Position, camera.RayThrough(pointer.Position));
        var (home, target) = (startPosition + deltaPosition - eye, endPosition + deltaPosition - eye);
        var ahead = ray.At(1) - eye;
        var (fromHome, fromTarget) = (Vector3.Distance(home.Normalized, ahead), Vector3.Distance(target.Normalized, ahead));
        var share = fromTarget == 0 ? 1 : fromHome / fromTarget;
        var place = ray.At(Calc.Lerp(home.Length, target.Length, share)) - deltaPosition;
        if (node.scene.type == Scene.Type.Scene3D)
            return AboveGround(place, ray, Calc.Lerp(startPosition.Y, endPosition.Y, share));
        return camera.IsPerspective ? new Ray(eye, place - eye).AtDepth(0) : place.WithZ(0);
    }

    /// <summary>A finger that points lower than the paper pulls the node nearer, and not into the book.</summary>
    private Vector3 AboveGround(Vector3 place, Ray ray, float ground) =>
        place.Y < ground && Calc.RayHitsPlane(ray.Origin, ray.Direction, (0, ground + deltaPosition.Y), Vector3.Up, out var distance)
            ? ray.At(distance) - deltaPosition
            : place;

    /// <summary>Brings the place back to the edge of the area, if it lies outside.</summary>
    private bool IsInside(ref Vector3 place)
    {
        var zone = area!.Transform;
        var half = (Vector2)zone.WorldScale * (TapZoneComponent.Side / 2);
        half = (MathF.Abs(half.X), MathF.Abs(half.Y));
        var wanted = place;
        place = Calc.Clamp(place, (Vector2)zone.Position - half, (Vector2)zone.Position + half);
        return place == wanted;
    }
}
