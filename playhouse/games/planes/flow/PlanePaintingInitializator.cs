using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Readies the kept plane for paint.</summary>
// The garage's arrows start first.
[HookOrder(1)]
public sealed class PlanePaintingInitializator : PaintingInitializator<PlaneData>
{
    internal string _sortingLayerName = "Default";
    internal int _sortingOrder = 200;

    protected override VehicleView? SetVehicleView() => vehicleData?.currentPlaneView;

    protected override void OnStarted()
    {
        vehicleData!.TogglePlaneComponents(newState: true, isTakeOffEnabled: false);
        vehicleData.ShowPlane();
    }

    protected override void SetupVehicle()
    {
        Signals.Get<PlanesPaintingSceneLoadedSignal>().Dispatch();
        vehicleData!.ShowPlane();
        vehicleData.Park();
        vehicleData.ResetRotatingBodyTransform();
        PlaceView(vehicleData.currentPlaneView!);
        AddCollider(vehicleData);
    }

    /// <summary>Makes the plane look as it does in the sky.</summary>
    protected override void OnDisabled()
    {
        DisableMagicPaint();
        vehicleData?.planeBodyCollider.Alive()?.Enabled = false;
        vehicleData?.currentPlaneController?.SetLayerPlanes();
        if (currentVehicleView.Alive() is { } view)
        {
            view.ShowNear(false);
            view.ShowPaintFromAfar(view._hull.Scale.X);
        }
        HeroPlanes.instance?.ExitFromColoring();
    }

    private void PlaceView(PlaneView view)
    {
        view.ShowNear(true);
        view.Transform.SetPositionXY(view.paintingScenePosition);
        view.Transform.Scale = Vector3.One;
        view.Transform.Rotation = Quaternion.Identity;
        if (view.Get<SortingGroup>() is { } group)
            (group.SortingLayer, group.Order) = (_sortingLayerName, _sortingOrder);
    }

    /// <summary>Gives the painted body a collider of its shape. A second visit takes the one of the first.</summary>
    private static void AddCollider(PlaneData plane)
    {
        var body = plane.currentPlaneView!.BodySprite;
        body.SceneObject.Tag = ConstantsPlanes.bodySpriteTag;
        plane.planeBodyCollider ??= body.Get<PolygonCollider>() ?? body.SceneObject.Add(new PolygonCollider());
        plane.planeBodyCollider.Enabled = true;
    }
}
