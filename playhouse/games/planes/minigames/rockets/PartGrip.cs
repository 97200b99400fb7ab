using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>Lets a finger take a part: it drags it, or only touches it. A part whose collider is off can't be taken.</summary>
internal sealed class PartGrip : Component
{
    internal DragGesture _drag = null!;
    internal TouchGesture _touch = null!;

    /// <summary>Raised when a finger drags it. <see cref="_dragEnded"/> follows each time.</summary>
    internal readonly SceneEvent _dragStarted = new();
    internal readonly SceneEvent _dragEnded = new();

    /// <summary>Raised when it is touched and let go where it is, however long that took.</summary>
    internal readonly SceneEvent _tapped = new();

    private Collider _collider = null!;
    private bool _isHeld;

    /// <summary>Whether a finger can take it now.</summary>
    public bool IsLoose
    {
        get => SceneObject.ActiveInTree && _collider.Enabled;
        set => _collider.Enabled = value;
    }

    /// <summary>Adds a grip with all that it needs to a part whose picture is there already.</summary>
    public static PartGrip AddTo(SceneObject part)
    {
        part.Layer = Layers.SkyGames;
        // Measured now, as parts are hidden by their scale.
        var collider = part.Add(new BoxCollider { IsTrigger = true });
        collider.Size = Vector2.Max(collider.Size, (TouchArea.Fingertip, TouchArea.Fingertip));
        return part.Add(new PartGrip { _drag = part.Add(new DragGesture()), _touch = part.Add(new TouchGesture()) });
    }

    protected override void OnWake()
    {
        _collider = Get<Collider>()!;
        _drag.Began.Add(OnBegan);
        _drag.Ended.Add(OnEnded);
        _touch.Released.Add(OnReleased);
    }

    /// <summary>Takes the part out of the hand, unheard.</summary>
    public void Drop()
    {
        _isHeld = false;
        Release();
    }

    /// <summary>Takes the part out of the hand, as if the finger had been lifted.</summary>
    public void Release()
    {
        _drag.Enabled = false;
        _drag.Enabled = true;
    }

    private void OnBegan()
    {
        if (!_collider.Enabled)
        {
            // This finger came down before another one took a part.
            Drop();
            return;
        }
        _isHeld = true;
        _dragStarted.Raise();
    }

    private void OnEnded()
    {
        if (!_isHeld)
            return;
        _isHeld = false;
        _dragEnded.Raise();
    }

    private void OnReleased()
    {
        if (!_isHeld && _collider.Enabled)
            _tapped.Raise();
    }
}
