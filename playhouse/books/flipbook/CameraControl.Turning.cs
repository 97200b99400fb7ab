namespace Playhouse.Books.FlipBook;

// How a finger turns the view from the front, and how the view would follow a device that is tilted.
public sealed partial class CameraControl
{
    /// <summary>How the device lies in its hands. A desktop's screen stands still, which reads as level.</summary>
    private static readonly Vector3 _level = default;

    /// <summary>Nothing turns the view while something lies over the page.</summary>
    internal bool accelerometerEnabled = true;

    internal bool moveByHandEnabled = true;

    /// <summary>The rotator's angles, in degrees.</summary>
    internal Vector3 cameraRotaion;

    /// <summary>The angles that a drag adds, in degrees. They return to zero by themselves.</summary>
    internal Vector3 cameraTargetRotation;

    internal Vector3 targetAcc;
    internal Vector3 currentAcc;

    /// <summary>How far the view can tilt, in degrees.</summary>
    internal float accCurAngle;

    internal float accTargetAngle;

    /// <summary>From 0 to 1, how much of a tilt or a drag the view takes over.</summary>
    internal float accelerationValue;

    /// <summary>The finger that may turn the view; -1 for none.</summary>
    internal int rotDragFinger = -1;

    /// <summary>It has gone far enough to be no tap.</summary>
    internal bool isRotDraging;

    internal Vector2 rotDragPosition;
    internal Vector3 pressCameraTargetRotation;

    private readonly HashSet<object> _freezers = [];

    /// <summary>While it isn't 0, drags don't turn the view.</summary>
    internal int freezeMoveByHand => _freezers.Count;

    private bool TurnsByHand => moveByHandEnabled && accelerometerEnabled && cameraMoving == 0 && _cameraView == CameraView.Front;

    /// <summary>Keeps fingers from turning the view until the same caller calls <see cref="UnFreeze"/>.</summary>
    internal void Freeze(object who) => _freezers.Add(who);

    internal void UnFreeze(object who) => _freezers.Remove(who);

    private void FollowFinger()
    {
        cameraTargetRotation -= cameraTargetRotation * Calc.Clamp01(Clock.FrameTime * 3);
        if (!TurnsByHand)
        {
            if (rotDragFinger >= 0)
                (rotDragFinger, cameraTargetRotation) = (-1, Vector3.Zero);
            return;
        }
        // One that has carried something doesn't turn the view afterwards either.
        if (freezeMoveByHand > 0 || Touches.Find(rotDragFinger) is not { HasEnded: false } touch)
            rotDragFinger = -1;
        else
            Drag((touch.Position - rotDragPosition) * 100 / Screen.Width);
        if (rotDragFinger < 0 && freezeMoveByHand == 0 && Touches.WentDown && Pointers.Enabled && !HudTouchBlocker.IsAt(Touches.Position))
            Press(Touches.All[0]);
    }

    private void Press(in Touch touch)
    {
        (rotDragFinger, isRotDraging) = (touch.Finger, false);
        rotDragPosition = touch.Position;
        pressCameraTargetRotation = cameraTargetRotation;
    }

    /// <param name="way">In hundredths of the screen's width.</param>
    private void Drag(Vector2 way)
    {
        isRotDraging |= way.LengthSquared > 10;
        if (isRotDraging)
            cameraTargetRotation = pressCameraTargetRotation + new Vector3(Calc.Clamp(-way.Y, -20, 25), Calc.Clamp(way.X, -35, 35));
    }

    private void Turn()
    {
        var time = Clock.FrameTime;
        targetAcc = accelerometerEnabled && cameraMoving == 0 ? Calc.Lerp(targetAcc, _level, 0.0767308f) : Vector3.Zero;
        if (MathF.Abs(targetAcc.X - currentAcc.X) + MathF.Abs(targetAcc.Y - currentAcc.Y) >= 0.01f)
            currentAcc = Calc.Lerp(currentAcc, targetAcc, time * 5);
        accCurAngle += (accTargetAngle - accCurAngle) * Calc.Clamp01(time * 2);

        var tilt = Calc.Clamp(accCurAngle * (0.5f - currentAcc.X * accelerationValue), -13, 0);
        var to = new Vector3(
            Calc.Clamp(accelerationValue * cameraTargetRotation.X + tilt, -15, 11.5f),
            Calc.Clamp(accelerationValue * (accCurAngle * currentAcc.Y * 1.5f + cameraTargetRotation.Y), -20, 20));
        cameraRotaion = Calc.Lerp(cameraRotaion, to, time * 25);
        rotator.LocalAngles = cameraRotaion;
        rotator.LocalPosition = rotator.LocalPosition with { X = cover.bookCenter.X * 0.25f };
    }
}
