/*
 * Binds itself once, at start, to the plane in memory; without one then, no constraint is added.
 */
namespace Playhouse.Games.Planes;

/// <summary>Points wherever the plane points.</summary>
public sealed class RotateToPlanesDirection : Component
{
    protected override void OnStart()
    {
        if (PlaneData.instance?.planeInMemory is { } plane)
            SceneObject.Add(new Constraint(plane.Transform) { Moves = false });
    }
}
