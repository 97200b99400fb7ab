namespace Playhouse.Games.Planes;

internal static class PlaneContact
{
    /// <summary>Whether it is the collider of the child's plane. False for one that is gone.</summary>
    public static bool IsPlane(this Collider? collider) => collider.Alive()?.SceneObject.Tag == ConstantsPlanes.player;
}
