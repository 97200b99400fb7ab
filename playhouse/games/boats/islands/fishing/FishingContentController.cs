namespace Playhouse.Games.Boats;

/// <summary>Starts and ends the fishing. Meanwhile the boat faces the raccoon on the jetty.</summary>
public sealed class FishingContentController : Component
{
    internal FishingRod fishingRod = null!;
    internal FishingDraggableHook fishingHook = null!;
    internal FishingAreaController fishingArea = null!;

    /// <summary>The boat's angles while the raccoon fishes, in degrees.</summary>
    internal Vector3 _boatRotation = (0, 180, 0);

    private static BoatDrag? Boat => BoatData.instance?.CurrentBoatDrag;

    private bool IsFishing => fishingArea.SceneObject.Active;

    protected override void OnStart() => DisableFishing();

    /// <summary>A pause lets go of the boat, which may turn from then on.</summary>
    protected override void OnPause(bool paused)
    {
        if (!paused && IsFishing)
            FreezeBoat();
    }

    /// <summary>The boat outlives the scene.</summary>
    protected override void OnDestroy()
    {
        if (IsFishing)
            GiveBackBoat();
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
        fishingArea.ResetDropToBoat();
    }
}
