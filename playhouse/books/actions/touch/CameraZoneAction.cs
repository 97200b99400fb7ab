using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>A finger on its target node pulls the page along under the camera, which never looks past that node.</summary>
public sealed class CameraZoneAction : BaseAction
{
    internal bool isActive;

    /// <summary>The finger that pulls; -1 for none.</summary>
    internal int pointerId = -1;

    /// <summary>Where the camera was when the finger came down.</summary>
    internal Vector3 cameraPressPosition;

    public override void Start()
    {
        base.Start();
        if (isActive || targetNode.Alive()?.tapZoneComponent is not { } zone)
            return;
        isActive = true;
        zone.AddEvent(PointerEventType.Down, PointerDownEvent);
        zone.AddEvent(PointerEventType.Drag, DragEvent);
        zone.AddEvent(PointerEventType.Up, PointerUpEvent);
    }

    public override void StopPlaying()
    {
        if (!isActive)
            return;
        (isActive, pointerId) = (false, -1);
        if (targetNode.Alive()?.tapZoneComponent is not { } zone)
            return;
        zone.RemoveEvent(PointerEventType.Down, PointerDownEvent);
        zone.RemoveEvent(PointerEventType.Drag, DragEvent);
        zone.RemoveEvent(PointerEventType.Up, PointerUpEvent);
    }

    public void PointerDownEvent(PointerEvent pointer)
    {
        if (pointerId >= 0 || scene.sceneCamera is not { } camera)
            return;
        pointerId = pointer.Finger;
        cameraPressPosition = camera.Transform.Position;
    }

    public void DragEvent(PointerEvent pointer)
    {
        if (pointer.Finger != pointerId || scene.IsPaused
            || pointer.PressCamera is not { } view || targetNode!.tapZoneComponent!.GetCollider() is not { } zone)
            return;
        TakeCamera(scene.sceneCamera!);
        var eye = view.Transform.Position;
        var to = cameraPressPosition + view.RayThrough(pointer.PressPosition).Origin - view.RayThrough(pointer.Position).Origin;
        var half = eye - view.ToWorld(Vector2.Zero, zone.Transform.Position.Z);
        var (low, high) = (zone.WorldBounds.Min, zone.WorldBounds.Max);
        scene.sceneCamera!.Transform.Position =
            (Hold(to.X, low.X, high.X, MathF.Abs(half.X)), Hold(to.Y, low.Y, high.Y, MathF.Abs(half.Y)), to.Z);
    }

    public void PointerUpEvent(PointerEvent pointer)
    {
        if (pointer.Finger == pointerId)
            pointerId = -1;
    }

    /// <summary>Ends a movement of the camera, so that the finger takes over from where it has come to.</summary>
    private void TakeCamera(CameraComponent camera)
    {
        TweenUI.Iterate(camera.node, tween =>
        {
            if (tween is not TweenUI.TweenMove)
                return;
            tween.Stop();
            cameraPressPosition = camera.Transform.Position;
        });
    }

    /// <summary>As far from both sides as the view reaches, or in their middle when it reaches farther.</summary>
    private static float Hold(float place, float low, float high, float reach) =>
        high - low < 2 * reach ? (low + high) / 2 : Calc.Clamp(place, low + reach, high - reach);
}
