using Playhouse.Services;

namespace Playhouse.Games.Cars;

/// <summary>Reports that the child looks at the map.</summary>
public sealed class MapScene : Component
{
    protected override void OnStart() => AppTrackQ7.Current?.SendEventVehicle(ConstantsAnalyticsQ7.VehiclesSceneOpen, "Map");
}
