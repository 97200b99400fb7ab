namespace Playhouse.Games.Cars;

/// <summary>The points of a belt around one place of a wheel.</summary>
/// <param name="oneSidePoints">They lie on the belt.</param>
/// <param name="pointsParent">The pivot about which they are scaled.</param>
/// <param name="wheel">Null between the wheels.</param>
/// <param name="isMiddleWheel">They lie between the front and the rear wheel.</param>
internal sealed record TrackAttributes(
    WheelPosition position, Transform[] oneSidePoints, Transform pointsParent, Transform? wheel = null, bool isMiddleWheel = false);
