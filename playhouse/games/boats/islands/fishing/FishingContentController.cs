namespace Playhouse.Games.Boats;

/// <summary>Starts and ends the fishing. Meanwhile the boat faces the one who fishes.</summary>
public sealed class FishingContentController : Component
{
    internal FishingRod fishingRod = null!;
    internal FishingDraggableHook fishingHook = null!;
    internal FishingAreaController fishingArea = null!;

    /// <summary>That of the boat, in degrees about all axes.</summary>
    internal Vector3 _boatRotation = (0, 180, 0);

    private static BoatDrag? Boat => BoatData.instance?.CurrentBoatDrag;

    protected override void OnStart() => DisableFishing();

    public void EnableFishing()
    {
        fishingRod.SceneObject.Active = true;
        fishingArea.SceneObject.Active = true;
        fishingRod.Initialize();
        fishingArea.Initialize();
        fishingHook.SetDragBoundaries();
        RotateBoat(_boatRotation);
        BoatDrag.instance?.onDragEnd.Add(FreezeBoat);
    }

    public void DisableFishing()
    {
        fishingRod.ResetObject();
        fishingArea.ResetSlots();
        fishingHook.ResetObject();
        fishingRod.SceneObject.Active = false;
        fishingArea.SceneObject.Active = false;
        RotateBoat(Vector3.Zero);
        BoatDrag.instance?.onDragEnd.Remove(FreezeBoat);
    }

    public void RotateBoat(Vector3 euler)
    {
        if (Boat is not { } boat)
            return;
        boat.Transform.Angles = euler;
        FreezeBoat();
    }

    public void FreezeBoat() => Boat?.IsRotationFrozen = true;
}
