/*
 * Moves nine pieces of road along with the plane instead of making new ones. A Runway hands itself
 * to AddToPool once it is more than 52 units from the plane, and OnFrame then lays it at the other
 * end. The two edge positions hold the X of the outermost pieces and move together, so the road
 * keeps its length. OnWake must fill _pieces before LayAround first places them.
 */
namespace Playhouse.Games.Planes;

/// <summary>Keeps a road below the plane, wherever it flies: the piece farthest behind comes in again ahead.</summary>
public sealed class RunwayManager : Component
{
    internal Template _runwayTemplate = null!;

    private const int _runwayCount = 9;
    private const float _runwayLenght = 9.54f;

    // Between them the next piece is due.
    private const float _trippleLenght = 2 * _runwayLenght;
    private const float _ultraLenght = 3 * _runwayLenght;

    private const int HalfCount = _runwayCount / 2;

    private readonly Stack<Runway> _runwayList = new();
    private readonly Runway[] _pieces = new Runway[_runwayCount];
    private Transform? viewer;
    private float _lastPositionLeft;
    private float _lastPositionRight;

    protected override void OnWake()
    {
        for (var i = 0; i < _runwayCount; i++)
            _pieces[i] = _runwayTemplate.Make(SceneObject).Get<Runway>()!;
        LayAround(0);
    }

    protected override void OnStart()
    {
        viewer = PlaneData.instance?.currentPlaneBehaviour?.Transform;
        ListenUntilDestroyed(PlaneTakeoffController.onTakeoffCompleteAction, SetPositionAfterPlaneTakeoff);
    }

    protected override void OnFrame()
    {
        // Without a spare piece nothing can be laid. A leap past an end provides some, as the
        // pieces at the other end are then over 52 units away.
        if (_runwayList.Count == 0 || viewer.Alive() is not { } plane)
            return;
        var x = plane.Position.X;
        if (x < _lastPositionLeft || x > _lastPositionRight)
            LayAround(x);
        else if (NeedPasteRight(x))
            Lay(1);
        else if (NeedPasteLeft(x))
            Lay(-1);
    }

    public void AddToPool(Runway runway)
    {
        _runwayList.Push(runway);
        runway.SceneObject.Active = false;
    }

    public bool NeedPasteRight(float viewerPositionX) => IsDue(_lastPositionRight - viewerPositionX);

    public bool NeedPasteLeft(float viewerPositionX) => IsDue(viewerPositionX - _lastPositionLeft);

    /// <summary>Lowers the road to where the plane will land.</summary>
    public void SetPositionAfterPlaneTakeoff() => Transform.SetPositionY(ConstantsPlanes.roadNewPositionY);

    /// <summary>
    /// Laid around 0, the road has its right end at 4 * 9.54 = 38.16. At X = 14 that is 24.16 away,
    /// between 19.08 and 28.62, so a piece is due; at X = 5 it is 33.16 away, and none is.
    /// </summary>
    private static bool IsDue(float left) => left is > _trippleLenght and < _ultraLenght;

    private void Lay(int side)
    {
        _lastPositionLeft += side * _runwayLenght;
        _lastPositionRight += side * _runwayLenght;
        Place(_runwayList.Pop(), side > 0 ? _lastPositionRight : _lastPositionLeft);
    }

    /// <summary>The whole road, for a plane that came through the air in one leap.</summary>
    private void LayAround(float x)
    {
        var middle = MathF.Round(x / _runwayLenght) * _runwayLenght;
        (_lastPositionLeft, _lastPositionRight) = (middle - HalfCount * _runwayLenght, middle + HalfCount * _runwayLenght);
        // The loop below places all pieces, so none may stay in the stack: Lay would pull it out
        // of the road.
        _runwayList.Clear();
        for (var i = 0; i < _runwayCount; i++)
            Place(_pieces[i], _lastPositionLeft + i * _runwayLenght);
    }

    private static void Place(Runway piece, float x)
    {
        piece.SceneObject.Active = true;
        piece.Transform.LocalPosition = piece.Transform.LocalPosition with { X = x };
    }
}
