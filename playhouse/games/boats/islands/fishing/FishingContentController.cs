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

    /// <summary>A pause stops the boat, and lets it turn.</summary>
    protected override void OnPause(bool paused)
    {
        if (!paused && fishingArea.SceneObject.Active)
            FreezeBoat();
    }

    /// <summary>The boat sails on in other scenes.</summary>
    protected override void OnDestroy()
    {
        if (!fishingArea.SceneObject.Active)
            return;
        GiveBackBoat();
        fishingArea.ResetDropToBoat();
    }

    public void EnableFishing()
    {
        fishingRod.SceneObject.Active = true;
        fishingArea.SceneObject.Active = true;
        fishingRod.Initialize();
        fishingArea.Initialize();
        fishingHook.SetDragBoundaries();
        RotateBoat(_boatRotation);
        BoatDrag.instance?.onDragEnd.Add(FreezeBoat);
        // A finger in the water is for the hook.
        BoatFloat.instance?.Stay();
        BoatFloat.instance?.Enabled = false;
    }

    public void DisableFishing()
    {
        fishingRod.ResetObject();
        fishingArea.ResetSlots();
        fishingHook.ResetObject();
        fishingRod.SceneObject.Active = false;
        fishingArea.SceneObject.Active = false;
        GiveBackBoat();
    }

    public void RotateBoat(Vector3 euler)
    {
        if (Boat is not { } boat)
            return;
        // Turned over, it would lie between a finger and its hold.
        var hold = boat.drop.objectsContainer.Transform;
        var depth = hold.Position.Z;
        boat.Transform.Angles = euler;
        hold.Position = hold.Position with { Z = depth };
        FreezeBoat();
    }

    public void FreezeBoat() => Boat?.IsRotationFrozen = true;

    private void GiveBackBoat()
    {
        RotateBoat(Vector3.Zero);
        Boat?.ResetRotation();
        BoatDrag.instance?.onDragEnd.Remove(FreezeBoat);
        BoatFloat.instance?.Enabled = true;
    }
}
