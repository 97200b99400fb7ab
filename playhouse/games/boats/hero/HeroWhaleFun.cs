namespace Playhouse.Games.Boats;

/// <summary>An animal of the sea that amuses the hero while his boat is with it.</summary>
public sealed class HeroWhaleFun : Component, ITriggerEnter, ITriggerExit
{
    internal string _boatTag = ConstantsBoat.boatTag;

    public void OnTriggerEnter(Collider other)
    {
        if (other.Alive()?.SceneObject.Tag == _boatTag)
            Hero.instance?.EnableWhaleFun();
    }

    public void OnTriggerExit(Collider other)
    {
        if (other.Alive()?.SceneObject.Tag == _boatTag)
            Hero.instance?.DisableWhaleFun();
    }
}
