using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Lets one finger at a time drag something.</summary>
public sealed class TouchManager : SoleComponent<TouchManager>
{
    private const int None = int.MinValue;

    /// <summary>How far from the point that is told a finger still touches, in units.</summary>
    private const float FingerRadius = 0.3f;

    internal Camera mCamera = null!;
    internal int mTouchLayers;

    private readonly HashSet<int> _fingers = [];
    private readonly Collider[] _near = new Collider[1];
    private ITouchEntity? _activeEntity;
    private int _activeFinger = None;
    private Vector2 _activePosition;
    private bool _isTap;

    /// <summary>No finger moves or lets go of anything.</summary>
    public bool isPause { get; set; }

    protected override void OnWake()
    {
        Publish();
        // Told before the frame in which the finger is found to be gone.
        ListenUntilDestroyed(Gestures.SimpleTap, tap => _isTap |= tap.Finger == _activeFinger);
    }

    protected override void OnFrame() => UpdateTouchEntities();

    public void UpdateTouchEntities()
    {
        ForgetLifted();
        if (isPause)
            return;
        foreach (var touch in Touches.All)
            if (!touch.HasEnded)
                PointerProcessing(touch.Finger, touch.Position);
        if (_activeEntity == null)
            return;
        if (_activeFinger != None)
        {
            _activeEntity.OnPointerDrag(_activePosition);
            return;
        }
        var entity = _activeEntity;
        _activeEntity = null;
        if (_isTap)
            entity.OnPointerTap(_activePosition);
        else
            entity.OnPointerUp(_activePosition);
    }

    // Also during a pause: the next finger has the same number.
    private void ForgetLifted()
    {
        foreach (var finger in _fingers)
        {
            if (Touches.Find(finger) is { HasEnded: false })
                continue;
            _fingers.Remove(finger);
            if (finger == _activeFinger)
                _activeFinger = None;
        }
    }

    /// <summary>Follows a finger. Only one that has just come down can take hold of something, and only while no other one does.</summary>
    public void PointerProcessing(int finger, Vector2 position)
    {
        if (finger == _activeFinger)
            _activePosition = position;
        if (!_fingers.Add(finger) || _activeEntity != null || GetTouchEntity(position) is not { } entity)
            return;
        _activeEntity = entity;
        _activeFinger = finger;
        _activePosition = position;
        _isTap = false;
        entity.OnPointerDown(position);
    }

    /// <summary>What lies there, or else at the finger's edge. Null when nothing that can be dragged does.</summary>
    public ITouchEntity? GetTouchEntity(Vector2 position)
    {
        var at = mCamera.ToWorld(position);
        var found = ColliderQuery.Topmost(at, mTouchLayers)
            ?? (ColliderQuery.Overlap(at, FingerRadius, _near, mTouchLayers) > 0 ? _near[0] : null);
        return found?.SceneObject.Get<ITouchEntity>();
    }
}
