namespace Playhouse.Games.Cars;

/// <summary>The collider beside it is for the car alone: fingers reach what lies behind.</summary>
internal sealed class CarOnlyFilter : Component, IPointerFilter
{
    public bool LetsThrough(Vector3 point) => true;
}
