namespace Playhouse.Gameplay;

/// <summary>Permits while its object is in the picture, or near its edge.</summary>
public sealed class OutOfCameraBoundsFilter : Component, IFilterBehaviour
{
    /// <summary>The radius of a circle around the object. The filter permits until all of that circle has left the picture.</summary>
    internal float _radius = 1;

    public bool IsPermitted()
    {
        var (screen, place) = (ScreenBounds.GetScreenBounds(), Transform.Position);
        return place.X + _radius >= screen.Min.X && place.X - _radius <= screen.Max.X
            && place.Y + _radius >= screen.Min.Y && place.Y - _radius <= screen.Max.Y;
    }
}
