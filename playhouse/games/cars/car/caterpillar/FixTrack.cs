namespace Playhouse.Games.Cars;

/// <summary>Holds both ends of a belt in the middle between two of its points, so that it is closed.</summary>
[HookOrder(1)] // Behind those who place its points.
public sealed class FixTrack : Component
{
    internal bool isLocal;
    internal Transform point1 = null!;
    internal Transform point2 = null!;
    internal Transform startPoint = null!;
    internal Transform endPoint = null!;

    protected override void OnLateFrame()
    {
        if (isLocal)
            startPoint.LocalPosition = endPoint.LocalPosition = (point1.LocalPosition + point2.LocalPosition) / 2;
        else
            startPoint.Position = endPoint.Position = (point1.Position + point2.Position) / 2;
    }
}
