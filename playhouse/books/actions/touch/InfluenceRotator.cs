namespace Playhouse.Books;

/// <summary>Makes its node a wheel: a finger turns it, and flings it.</summary>
public sealed class InfluenceRotator : Component, IBeforeDrag, IBeginDrag, IDrag
{
    /// <summary>The share of its speed that is left after a steady frame in which a finger holds it.</summary>
    private const float HeldShare = 0.8f;

    internal Node node = null!;
    internal InfluenceAction action = null!;

    /// <summary>In radians a steady frame, to the left.</summary>
    internal float angularVelocity;

    /// <summary>A finger has held it, and it has not come to rest since.</summary>
    internal bool dragged;

    /// <summary>The node's angle less that of the finger, in degrees.</summary>
    internal float startAngle;

    /// <summary>The finger's angle at its last move; null before the first.</summary>
    internal float? previousAngle;

    private PointerEvent? _finger;
    private bool _hasMoved;

    private bool IsHeld => _finger?.IsDown == true;

    private float Angle
    {
        get => Calc.Repeat(node.localRotation.Z, 360);
        set => node.localRotation = node.localRotation with { Z = Calc.Repeat(value, 360) };
    }

    protected override void OnStart() => angularVelocity = action.sleepVelocity;

    protected override void OnFrame()
    {
        if (node.scene.IsPaused)
            return;
        if (!IsHeld)
        {
            UnFreezeCamera();
            Run();
        }
        else if (!_hasMoved)
            angularVelocity *= FrameEasing.LeftOf(HeldShare);
        _hasMoved = false;
        // One half of a turn leads on, and the other back.
        action.UpdateSpinProgress((Angle > 180 ? 360 - Angle : Angle) / 180);
    }

    protected override void OnDestroy() => UnFreezeCamera();

    public void OnBeforeDrag(PointerEvent pointer)
    {
        if (node.scene.IsPaused || IsHeld)
            return;
        FreezeCamera();
        _finger = pointer;
        dragged = true;
        angularVelocity = 0;
        previousAngle = null;
        action.InvokeRelations("Start");
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (pointer == _finger)
            startAngle = Angle - GetHitAngle(pointer);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (pointer != _finger || node.scene.IsPaused)
            return;
        var angle = GetHitAngle(pointer);
        Angle = angle + startAngle;
        if (previousAngle is { } before)
        {
            var speed = SpeedOf(Calc.AngleBetween(before, angle)) / (1 - HeldShare);
            angularVelocity = Calc.Lerp(speed, angularVelocity, FrameEasing.LeftOf(HeldShare));
        }
        previousAngle = angle;
        _hasMoved = true;
    }

    /// <summary>What turns the node doesn't turn the view of a book on a table.</summary>
    public void FreezeCamera() => node.player.flipBook?.cameraControl.Freeze(this);

    public void UnFreezeCamera() => node.player.flipBook?.cameraControl.UnFreeze(this);

    /// <summary>Where the finger is around the node's middle, in degrees.</summary>
    private float GetHitAngle(PointerEvent pointer)
    {
        if (pointer.PointOn(Transform) is not { } point)
            return 0;
        // Without the node's own turn, which follows.
        var way = (Transform.Parent?.ToLocal(point) ?? point) - Transform.LocalPosition;
        return MathF.Atan2(way.Y, way.X) * Calc.ToDegrees;
    }

    private static float SpeedOf(float degrees) => 5 * degrees * Calc.ToRadians / (Clock.FrameTime * 1000);

    private void Run()
    {
        if (angularVelocity != 0)
            Angle += angularVelocity * FrameEasing.Frames * Calc.ToDegrees;
        if (angularVelocity != action.sleepVelocity && angularVelocity != 0)
            angularVelocity *= FrameEasing.LeftOf(action.friction);
        angularVelocity = MathF.Sign(angularVelocity) * Calc.Clamp(MathF.Abs(angularVelocity), action.minVelocity, action.maxVelocity);
        if (!dragged || MathF.Abs(angularVelocity) >= action.minForStop)
            return;
        dragged = false;
        angularVelocity = 0;
        action.InvokeRelations("Stop");
    }
}
