using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Boats;

// A finger takes it along.
public sealed partial class BoatDrag : IDragTouchable, IPointerDown
{
    private const int Nobody = -1;

    private int _touchId = Nobody;

    /// <summary>The way from the finger to the boat.</summary>
    private Vector2 _offset;

    /// <summary>The pixel at which a finger holds it.</summary>
    private Vector2 _finger;

    /// <summary>Where boat and finger were as it was tied to something.</summary>
    private (Vector2 Boat, Vector2 Finger)? _tie;
    private bool _wasTouchableBeforePause;

    protected override void OnPause(bool paused)
    {
        if (UserPreferences.Instance.onMove || !isBoatSelected)
            return;
        if (paused)
        {
            _wasTouchableBeforePause = isTouchable;
            StopBoatMove();
            SetTouchable(false);
        }
        else if (_wasTouchableBeforePause)
        {
            SetTouchable(true);
        }
    }

    public bool IsEnabled() => Enabled;

    public void OnTouchBegan(Vector3 screenPosition, int fingerId)
    {
        if (!isTouchable || isDraging)
            return;
        // Otherwise the end of a way would take the boat out of the hand.
        jointMoveRoutine?.Stop();
        _touchId = fingerId;
        _finger = screenPosition;
        _offset = rigid.Position - ToWorld(screenPosition);
        isDraging = true;
        HoldByJoint();
        IsRotationFrozen = true;
    }

    public void OnTouchMoved(Vector3 screenPosition, int fingerId)
    {
        if (!isTouchable || !isDraging || fingerId != _touchId)
            return;
        _finger = screenPosition;
        if (_tie is { } tie)
            _offset = tie.Boat - ToWorld(tie.Finger);
        var goal = IslandMooring.HoldBack(ToWorld(_finger) + _offset);
        joint.Target = (
            Calc.Lerp(joint.Target.X, goal.X, FrameEasing.ShareOf(_speed.X)),
            Calc.Lerp(joint.Target.Y, goal.Y, FrameEasing.ShareOf(_speed.Y)));
    }

    public void OnTouchEnded(Vector3 screenPosition, int fingerId)
    {
        if (!isTouchable || fingerId != _touchId)
            return;
        Get<BoatRotation>()?.ResetMass();
        LetGo();
        joint.Enabled = false;
        ResetRotation();
        onDragEnd.Raise();
    }

    public void OnClick() => _onClick.Raise();

    /// <summary>Whoever touches the boat doesn't touch what is seen behind it.</summary>
    public void OnPointerDown(PointerEvent pointer) { }

    /// <summary>
    /// From now on only the finger's own way pulls it. The camera goes along with a held boat, and would draw and draw at one that is tied.
    /// </summary>
    internal void Tie() => _tie = isDraging ? (rigid.Position, _finger) : null;

    internal void Untie() => _tie = null;

    /// <summary>It leans into its way while a finger leads it, and otherwise rocks on the waves.</summary>
    internal void ResetRotation() => IsRotationFrozen = isDraging || BoatFloat.instance is { Floating: true };

    private static Vector2 ToWorld(Vector3 screenPosition) => Camera.Main!.ToWorld((screenPosition.X, screenPosition.Y));

    private void LetGo() => (isDraging, _touchId, _tie) = (false, Nobody, null);

    /// <summary>A joint that was off still pulls to where it last did.</summary>
    private void HoldByJoint()
    {
        if (joint.Enabled)
            return;
        joint.Target = rigid.Position;
        joint.Enabled = true;
    }
}
