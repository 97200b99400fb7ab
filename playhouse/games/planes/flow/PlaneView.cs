using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>The plane's painted body, and where the plane stands in each scene.</summary>
public sealed class PlaneView : VehicleView
{
    internal Vector2 garageOffset;

    // These two have no effect: ParkedPlane says where a plane of the airfield stands, and how large it is.
    internal Vector2 outdoorAnchorPosition;
    internal float outdoorPlaneScale = 100;

    /// <summary>The place in the hangar from which it flies.</summary>
    internal Vector2 planesScenePosition;
    internal Vector2 paintingScenePosition;

    /// <summary>Has no effect: the camera follows all planes alike.</summary>
    internal float resetCameraYOffset;
}
