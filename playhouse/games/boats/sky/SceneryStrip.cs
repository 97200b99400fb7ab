/*
 * Lays out a row of scene objects from randomly picked templates and keeps it around the viewer by
 * reusing them. Build places the row and records the starting positions that OnFrame measures
 * from, so it has to come first. OnFrame then waits until the viewer has gone more than one
 * interval and lets Recycle carry one piece to the other end. Recycle finishes with Moved, where a
 * subclass can adjust that piece.
 */
namespace Playhouse.Games.Boats;

/// <summary>Repeats a few pictures along the whole way: the one farthest behind moves to the front.</summary>
public abstract class SceneryStrip : Component
{
    internal Template[] _templates = [];
    internal int count = 3;
    internal float interval = 50;

    private protected SceneObject[] _pieces = [];

    private float _tInitPosX;
    private float _cInitPosX;
    private float _lastPositionX;

    protected override void OnFrame()
    {
        // The viewer's travel since Build less the strip's own, so a strip that drifts along with
        // the viewer recycles less often.
        var way = BoatsManager.ViewerX - _cInitPosX - (Transform.Position.X - _tInitPosX);
        if (MathF.Abs(way - _lastPositionX) <= interval)
            return;
        var goesRight = way > _lastPositionX;
        _lastPositionX = way;
        // Empty before Build and when there are no templates; Recycle reads the first piece and
        // would fail then.
        if (_pieces.Length > 0)
            Recycle(goesRight);
    }

    private protected void Build()
    {
        _tInitPosX = Transform.Position.X;
        _cInitPosX = BoatsManager.ViewerX;
        if (_templates.Length == 0)
            return;
        _pieces = new SceneObject[count];
        // Centers the row on the viewer: 3 pieces 50 apart start 50 to the left, at offsets -50, 0
        // and 50.
        var first = _cInitPosX - interval * (count * 0.5f - 0.5f);
        for (var i = 0; i < count; i++)
            _pieces[i] = Chance.Pick(_templates).Make(Transform.Position with { X = first + i * interval }, parent: SceneObject);
    }

    /// <summary>Called when a picture has come to its new place.</summary>
    private protected virtual void Moved(SceneObject piece) { }

    private void Recycle(bool goesRight)
    {
        var (leftmost, rightmost) = (_pieces[0], _pieces[0]);
        foreach (var piece in _pieces)
        {
            if (piece.Transform.Position.X < leftmost.Transform.Position.X)
                leftmost = piece;
            if (piece.Transform.Position.X > rightmost.Transform.Position.X)
                rightmost = piece;
        }
        var (moved, end) = goesRight ? (leftmost, rightmost) : (rightmost, leftmost);
        // Going right, pieces at -50, 0 and 50 become 0, 50 and 100; the height stays.
        moved.Transform.SetPositionXY(end.Transform.Position.X + (goesRight ? interval : -interval), moved.Transform.Position.Y);
        Moved(moved);
    }
}
