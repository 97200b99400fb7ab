using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>Creates a plane with its pilot when a scene is opened directly, without a choice on the airfield.</summary>
internal sealed class DefaultPlane : Component
{
    private static readonly PerRun<PlaneModel?> _chosen = new();

    /// <summary>Chooses the plane for the scene that opens next.</summary>
    public static void Choose(string plane = "Propeller") => _chosen.Value = PlaneTemplates.All.Single(model => model.Name == plane);

    /// <summary>The world of the plane that is there, or that comes with the next scene.</summary>
    public static IslandType World => _chosen.Value?.World ?? VehicleHolder.Current?.IslandType ?? IslandType.PlaneStandart;

    protected override void OnWake()
    {
        if (_chosen.Value is { } model && PlaneData.instance is { planeInMemory: null } holder)
        {
            holder.IslandType = model.World;
            holder.SetPlaneInMemory(Templates.Find(model.Key)!.MakeWithArt(Scenes.Permanent.Root));
            holder.ShowPlane();
        }
        _chosen.Value = null;
    }
}
