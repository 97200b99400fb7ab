namespace Playhouse.Games.Boats;

/// <summary>A finger that holds something.</summary>
internal sealed record Fingered(IDragTouchable Obj, int FingerId, Vector3 StartPos)
{
    private readonly float _startTime = Clock.Time;

    public Vector3 Pos { get; set; } = StartPos;

    public bool IsClick => Press.IsClick(_startTime, StartPos, Pos);
}
