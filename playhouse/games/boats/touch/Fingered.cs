namespace Playhouse.Games.Boats;

/// <summary>A finger that holds something.</summary>
internal sealed class Fingered(IDragTouchable obj, int fingerId, Vector2 startPos) : HeldFinger(fingerId, startPos)
{
    public IDragTouchable Obj => obj;
}
