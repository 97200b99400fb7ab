using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>A plane in its open hangar: chosen, it is made, kept, and brought to be painted.</summary>
public sealed class PlaneListItem : Component, IPointerClick
{
    /// <summary>Raised as soon as the plane is chosen.</summary>
    internal readonly SceneEvent _chosen = new();

    /// <summary>Seconds from the tap until the plane is fetched, in which it is seen to answer.</summary>
    internal float _farewellTime;

    private const string Folder = "Planes/";

    /// <summary>The name of the object above it.</summary>
    private string vehicleName = "";

    protected override void OnWake() => vehicleName = SceneObject.Parent?.Name ?? "";

    /// <summary>A drag that moves the row ends without a click.</summary>
    public void OnPointerClick(PointerEvent pointer) => OnClick();

    public void OnClick()
    {
        if (PlaneData.instance is not { IsClick: false } holder || GlobalSceneManager.IsChangingScenes)
            return;
        Log.Info("Clicked");
        holder.IsClick = true;
        _chosen.Raise();
        if (_farewellTime > 0)
            Delay(Fetch, _farewellTime);
        else
            Fetch();
    }

    /// <summary>The address of a plane's template.</summary>
    internal static string AddressOf(IslandType world, string plane) => $"{Folder}{FolderOf(world)}{plane}";

    private static string FolderOf(IslandType world) => world switch
    {
        IslandType.PlaneStandart => "Standart/",
        IslandType.PlaneHelicopter => "Helicopters_New/",
        IslandType.PlaneFuture => "Future_new/",
        IslandType.PlaneSuperhero => "Sup_H_planes_NEW/",
        IslandType.PlaneWonderPlane => "Jolly_Jets/",
        _ => "",
    };

    private void Fetch()
    {
        if (PlaneData.instance is { } holder)
            holder.SetVehicleInMemoryAddress(AddressOf(holder.IslandType, vehicleName));
    }
}
