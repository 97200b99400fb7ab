using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Tells where an island begins and ends.</summary>
public sealed class GetIslandInfo : SoleComponent<GetIslandInfo>
{
    internal Transform _startPoint = null!;
    internal Transform _endPoint = null!;

    // The ends as they were read last.
    public float startPozX { get; private set; }

    public float endPosX { get; private set; }

    protected override void OnWake() => PublishIfFirst();

    public float StartPosX() => startPozX = _startPoint.Position.X;

    public float EndPosX() => endPosX = _endPoint.Position.X;
}
