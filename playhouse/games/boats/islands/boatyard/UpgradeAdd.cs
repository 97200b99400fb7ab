namespace Playhouse.Games.Boats;

/// <summary>The air over the small boat, where a balloon is tied to it.</summary>
public sealed class UpgradeAdd : Component, ITriggerEnter, ITriggerExit
{
    public void OnTriggerEnter(Collider other) => Note(other, isIn: true);

    public void OnTriggerExit(Collider other) => Note(other, isIn: false);

    private static void Note(Collider other, bool isIn)
    {
        if (other.Alive()?.SceneObject.Tag == ConstantsBoat.miniBoatTag)
            ConstuctorManager.instance?.isPosToUpgrade = isIn;
    }
}
