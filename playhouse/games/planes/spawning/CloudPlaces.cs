namespace Playhouse.Games.Planes;

/// <summary>
/// Clouds above the horizon belong to the sky: the sun and what stands on the land are before them. Those before the plane keep below it.
/// </summary>
internal sealed class CloudPlaces : Component
{
    internal Transform _camera = null!;
    internal List<CloudSpawnedObject> _clouds = [];

    /// <summary>From the plane's middle down to that of a cloud, at the plane's depth.</summary>
    private const float BelowPlane = 2.5f;

    /// <summary>From the plane's middle to both sides, where a cloud may be seen before it.</summary>
    private const float BesidePlane = 4.5f;

    /// <summary>By how much a cloud may be higher for each unit farther away.</summary>
    private const float Slope = 0.7f;

    /// <summary>The height of the plane below which these clouds sink out of the picture: none may lie on the land.</summary>
    private const float NearLand = 9;

    protected override void OnLateFrame()
    {
        var camera = _camera.Position;
        var plane = PlaneData.instance?.currentPlaneBehaviour.Alive()?.Transform.Position;
        var horizon = (FarLand.Ground - camera.Y) / (FarLand.End - camera.Z);
        foreach (var cloud in _clouds)
        {
            var place = cloud.Transform.Position;
            var distance = place.Z - camera.Z;
            if (place.Z > 0)
                cloud.meshRenderer.Order = place.Y - camera.Y > horizon * distance ? FlightSky.CloudOrder : 0;
            else if (plane is { } flying)
                KeepBelow(flying, cloud.Transform, nearness: -camera.Z / distance);
        }

        void KeepBelow(Vector3 plane, Transform cloud, float nearness)
        {
            var place = cloud.Position;
            var away = MathF.Abs(camera.X + (place.X - camera.X) * nearness - plane.X);
            var highest = MathF.Min(plane.Y, 2 * plane.Y - NearLand) - BelowPlane + MathF.Max(0, away - BesidePlane) * Slope;
            cloud.SetPositionY(MathF.Min(place.Y, camera.Y + (highest - camera.Y) / nearness));
        }
    }
}
