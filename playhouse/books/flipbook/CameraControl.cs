using Playhouse.Gameplay;

namespace Playhouse.Books.FlipBook;

/// <summary>Flies the camera between the views of a book on the table. It is carried by the wrapper, and that one by the rotator.</summary>
public sealed partial class CameraControl : Component
{
    /// <summary>The camera flies in circles around this point, and always beside the middle of the book.</summary>
    private static readonly Vector3 _center = (0, 3.75f, -1.7f);

    /// <summary>The camera, through which fingers reach the book too.</summary>
    internal Camera rayCamera = null!;

    internal Cover cover = null!;
    internal Transform cameraWrapper = null!;
    internal Transform cameraTransform = null!;
    internal Transform rotator = null!;

    /// <summary>How many movements of the camera run.</summary>
    internal int cameraMoving;

    /// <summary>Where the page wants the camera. It follows from <see cref="internalPosition"/>, softly.</summary>
    internal Vector3 targetPosition;

    internal Quaternion targetRotation = Quaternion.Identity;
    internal Vector3 internalPosition;
    internal Quaternion internalRotation = Quaternion.Identity;

    /// <summary>The point at which the wrapper looks.</summary>
    internal Vector3 lookAt = (0, 2, -3.31f);

    internal PhysicsRaycaster2D raycaster = null!;

    private CameraView _cameraView;
    private TweenUI.Base? _flight;

    /// <summary>Setting it also takes back where a page has led the camera.</summary>
    public CameraView cameraView
    {
        get => _cameraView;
        set
        {
            if (_cameraView == value && !IsLedAway)
                return;
            if (value == CameraView.Front)
                MoveCamera((0, 35.4f, -69.2f), (0, 11.2f, -2.4f), 20, 1);
            else if (value == CameraView.Top)
                MoveCamera((0, 71.7f, -2.9f), (0, 1.7f, -2.9f), 0, 0);
            _cameraView = value;
        }
    }

    private bool IsLedAway => cameraTransform.LocalPosition != Vector3.Zero || cameraTransform.LocalRotation != Quaternion.Identity;

    private bool IsLed => targetPosition != internalPosition || targetRotation != internalRotation;

    protected override void OnWake()
    {
        raycaster = rayCamera.SceneObject.Add<PhysicsRaycaster2D>();
        cameraView = CameraView.Top;
    }

    protected override void OnFrame()
    {
        // A page may lead it before it has arrived.
        if (IsLed && _flight?.stop != false)
            FollowPage();
        FollowFinger();
        Turn();
        if (!IsLed)
            StayHere();
    }

    protected override void OnDisable()
    {
        // Nothing would take it up again halfway.
        _flight?.Finish();
        cameraMoving = 0;
    }

    internal void EndMove() => cameraMoving = Math.Max(cameraMoving - 1, 0);

    /// <param name="targetAccAngle">How far the view can tilt, in degrees.</param>
    /// <param name="targetAccelerationValue">From 0 to 1, how much of a tilt or a drag the view takes over.</param>
    private void MoveCamera(Vector3 targetPosition, Vector3 targetLookAt, float targetAccAngle, float targetAccelerationValue)
    {
        _flight?.Stop();
        StayHere();
        var (from, to) = (cameraWrapper.LocalPosition - _center, targetPosition - _center);
        var (fromAngle, toAngle) = (MathF.Atan2(from.Y, from.Z), MathF.Atan2(to.Y, to.Z));
        var (fromLookAt, fromAccAngle, fromValue) = (lookAt, accTargetAngle, accelerationValue);
        var (ledTo, ledTurn) = (cameraTransform.LocalPosition, cameraTransform.LocalRotation);
        cameraMoving++;
        _flight = TweenUI.Value(_cameraView == CameraView.None ? 0 : 1).OnUpdate(Fly)
            .Ease(TweenUI.EaseType.easeInOutQuart).OnFinal(EndMove).Start(this);

        void Fly(float share)
        {
            accTargetAngle = Calc.Lerp(fromAccAngle, targetAccAngle, share);
            accCurAngle = Calc.Lerp(accCurAngle, accTargetAngle, share);
            accelerationValue = Calc.Lerp(fromValue, targetAccelerationValue, share);
            var (sin, cos) = MathF.SinCos(Calc.Lerp(fromAngle, toAngle, share));
            cameraWrapper.LocalPosition = _center + new Vector3(0, sin, cos) * Calc.Lerp(from.Length, to.Length, share);
            lookAt = Calc.Lerp(fromLookAt, targetLookAt, share);
            LookDown(lookAt - cameraWrapper.LocalPosition);
            cameraTransform.LocalPosition = Calc.Lerp(ledTo, Vector3.Zero, share);
            cameraTransform.LocalRotation = Quaternion.Slerp(ledTurn, Quaternion.Identity, share);
            if (IsLed)
                (internalPosition, internalRotation) = (cameraTransform.Position, cameraTransform.Rotation);
            else
                StayHere();
        }
    }

    /// <summary>
    /// By the angle alone: straight down, where a direction has no upper side, the top of the pages stays the top of the picture.
    /// </summary>
    private void LookDown(Vector3 way) => cameraWrapper.LocalAngles = (MathF.Atan2(-way.Y, way.Z) * Calc.ToDegrees, 0, 0);

    private void FollowPage()
    {
        var share = Clock.FrameTime * 10;
        internalPosition = Calc.Lerp(internalPosition, targetPosition, share);
        internalRotation = Quaternion.Slerp(internalRotation, targetRotation, share);
        if (Vector3.Distance(internalPosition, targetPosition) < 0.001f
            && MathF.Abs(Quaternion.Dot(internalRotation, targetRotation)) > 0.9999999f)
            (internalPosition, internalRotation) = (targetPosition, targetRotation);
        (cameraTransform.Position, cameraTransform.Rotation) = (internalPosition, internalRotation);
    }

    private void StayHere()
    {
        targetPosition = internalPosition = cameraTransform.Position;
        targetRotation = internalRotation = cameraTransform.Rotation;
    }
}
