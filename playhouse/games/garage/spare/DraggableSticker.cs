using Playhouse.Painting;

namespace Playhouse.Games.Garage;

/// <summary>A sticker for a place without departments: it looks for the painter where it is let go.</summary>
public sealed class DraggableSticker : BaseSticker
{
    /// <summary>A part of the keys of those that are pasted on what the camera sees, whether or not a vehicle carries it.</summary>
    private const string Large = "Lage";

    private protected override (float Scale, float Seconds) ScaleOnDrag => (1, 0.5f);

    private protected override (float Scale, float Seconds)[] ScalesOnSticking => [(1.1f, 0.2f), (1, 0.2f)];

    private protected override MagicPaint? FindPaint(Vector3 place) =>
        key.Contains(Large, StringComparison.Ordinal) ? FindSeen(place) : FindOnVehicle(place);

    private protected override void OnStuck() => Signals.Get<StickerPasteSignal>().Dispatch();

    private static MagicPaint? FindSeen(Vector3 place)
    {
        Span<MeshHit> hits = new MeshHit[1];
        var ray = new Ray(place.WithZ(Camera.Main!.Transform.Position.Z), Vector3.Forward);
        return ColliderQuery.RaycastMeshes(ray, hits) > 0 ? hits[0].Collider.Get<MagicPaint>() : null;
    }

    private MagicPaint? FindOnVehicle(Vector3 place)
    {
        Span<Collider> below = new Collider[16];
        foreach (var collider in below[..ColliderQuery.OverlapPoint(place, below)])
            if (collider.SceneObject.Tag == _vehicleTag && collider.SceneObject.GetBelow<MagicPaint>() is { } paint)
                return paint;
        return null;
    }
}
