using System.Runtime.InteropServices;

namespace Stage;

/// <summary>
/// Finds colliders, triggers among them, at a point, along a ray or in an area. Answers go into the caller's buffer, which drops what it
/// has no room for; the result is their number. Layers are a mask, see <see cref="ObjectLayers.Mask"/>. Colliders on a canvas that lies
/// over everything are not in the world, so not found.
/// </summary>
public static class ColliderQuery
{
    private static ColliderWorld World => Host.Current.Colliders;

    /// <summary>All at a point, the topmost drawn first.</summary>
    public static int OverlapPoint(Vector2 point, Span<Collider> found, int layers = ObjectLayers.Everything) =>
        World.At(point, found, layers);

    /// <summary>The one drawn over all others at a point.</summary>
    public static Collider? Topmost(Vector2 point, int layers = ObjectLayers.Everything)
    {
        Collider found = null!;
        return World.At(point, new Span<Collider>(ref found), layers) > 0 ? found : null;
    }

    /// <summary>What a ray meets, nearest first. Without a direction it finds what lies at its origin.</summary>
    public static int Raycast(
        Vector2 origin, Vector2 direction, Span<ColliderHit> hits, float length = float.PositiveInfinity,
        int layers = ObjectLayers.Everything) =>
        CircleCast(origin, 0, direction, hits, length, layers);

    /// <summary>The first thing that a ray meets.</summary>
    public static bool Raycast(
        Vector2 origin, Vector2 direction, out ColliderHit hit, float length = float.PositiveInfinity,
        int layers = ObjectLayers.Everything) =>
        CircleCast(origin, 0, direction, out hit, length, layers);

    /// <summary>What a circle meets on its way, nearest first.</summary>
    public static int CircleCast(
        Vector2 center, float radius, Vector2 direction, Span<ColliderHit> hits, float length = float.PositiveInfinity,
        int layers = ObjectLayers.Everything) =>
        World.Cast(new Sweep(center, direction.Normalized, radius, length), hits, layers);

    /// <summary>The first thing that a circle meets on its way.</summary>
    public static bool CircleCast(
        Vector2 center, float radius, Vector2 direction, out ColliderHit hit, float length = float.PositiveInfinity,
        int layers = ObjectLayers.Everything)
    {
        hit = default;
        return CircleCast(center, radius, direction, MemoryMarshal.CreateSpan(ref hit, 1), length, layers) > 0;
    }

    /// <summary>
    /// Which meshes a ray through space meets, each at its nearest point, nearest first. What lies behind the ray's origin isn't
    /// found, though a flat camera shows it.
    /// </summary>
    public static int RaycastMeshes(Ray ray, Span<MeshHit> hits, float length = float.PositiveInfinity,
        int layers = ObjectLayers.Everything) =>
        World.Cast(ray, hits, length, layers);

    /// <summary>All that a collider overlaps, itself left out, the topmost drawn first.</summary>
    public static int Overlap(Collider with, Span<Collider> found, int layers = ObjectLayers.Everything) =>
        World.Overlap(with, found, layers);

    public static int Overlap(Rect area, Span<Collider> found, int layers = ObjectLayers.Everything) =>
        World.Overlap(area, found, layers);

    public static int Overlap(Vector2 center, float radius, Span<Collider> found, int layers = ObjectLayers.Everything) =>
        World.Overlap(center, radius, found, layers);
}
