namespace Playhouse.Games.Planes;

/// <summary>A stretch of land on which a road has room.</summary>
public sealed class RegionForRunWay : Component
{
    /// <summary>The middle of the stretch, from its object along x.</summary>
    internal float _center;
    internal float _width;

    public bool IsOverEarht(float position)
    {
        var left = Transform.Position.X + _center - _width / 2;
        return position >= left && position < left + _width;
    }
}
