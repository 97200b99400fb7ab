/*
 * Makes its pieces once, on waking, and from then on only moves them. Each frame measures how far
 * the camera is from the current place; past the margin, that place shifts by one and MovePiece
 * sets a single piece one place further in the plane's direction. HideRunWay lasts until the next
 * such shift.
 */
namespace Playhouse.Games.Planes.Old;

/// <summary>Moves a ring of road pieces ahead of the camera.</summary>
public sealed class RunWayManagerNew : Component
{
    internal int _runWayCount = 5;
    internal Template _runWayAtIsland = null!;
    internal float _lenghtRunWay = 9.54f;

    /// <summary>The camera that it follows, by default the main one.</summary>
    internal Transform? _camera;

    private readonly List<SceneObject> _runWayPool = [];
    private int _currentBlockPosition;
    private int _direction = 1;
    private bool _isHideRunWay;
    private float _halfLenghtRunway;

    protected override void OnWake()
    {
        var place = 1;
        for (var i = 0; i < _runWayCount; i++)
        {
            var piece = _runWayAtIsland.Make(SceneObject);
            piece.Transform.SetPositionX(place * _lenghtRunWay);
            _runWayPool.Add(piece);
            // Five pieces get the places 1, 2, -2, -1 and 0, so road lies on both sides of x = 0.
            place = i == 1 ? -2 : place + 1;
        }
    }

    protected override void OnStart()
    {
        _camera ??= Camera.Main?.Transform;
        // An eighth of a piece: a length of 9.54 gives a margin of 1.1925.
        _halfLenghtRunway = _lenghtRunWay * 0.125f;
    }

    protected override void OnFrame()
    {
        if (_camera.Alive() is not { } camera || _runWayPool.Count == 0)
            return;
        var way = camera.Position.X - _lenghtRunWay * _currentBlockPosition;
        if (way >= _halfLenghtRunway)
            _currentBlockPosition++;
        else if (way < -_halfLenghtRunway)
            _currentBlockPosition--;
        else
            return;
        MovePiece();
    }

    public void HideRunWay()
    {
        if (_isHideRunWay)
            return;
        foreach (var piece in _runWayPool)
            piece.Active = false;
        _isHideRunWay = true;
    }

    private void MovePiece()
    {
        // Without a plane, the last direction holds.
        _direction = PlaneData.instance?.currentPlaneBehaviour?.GetPlaneDirection() ?? _direction;
        foreach (var piece in _runWayPool)
            piece.Active = true;
        var place = _currentBlockPosition + _direction;
        // With five pieces, place 7 takes piece 2 and sets it at 66.78.
        _runWayPool[Math.Abs(place % _runWayPool.Count)].Transform.SetPositionX(_lenghtRunWay * place);
        _isHideRunWay = false;
    }
}
