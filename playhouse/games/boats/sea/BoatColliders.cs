namespace Playhouse.Games.Boats;

internal static class BoatColliders
{
    /// <summary>True for a collider of the child's boat, and false for one that is already destroyed.</summary>
    public static bool IsBoat(this Collider other) => other.Alive()?.SceneObject.Tag == ConstantsBoat.boatTag;
}
