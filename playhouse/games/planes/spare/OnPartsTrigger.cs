namespace Playhouse.Games.Planes;

/// <summary>Knows whether a part of a rocket is in its object.</summary>
public sealed class OnPartsTrigger : Component, ITriggerEnter, ITriggerExit
{
    public bool check { get; private set; }

    public void OnTriggerEnter(Collider other) => Note(other, true);

    public void OnTriggerExit(Collider other) => Note(other, false);

    private void Note(Collider other, bool isIn)
    {
        if (other.Alive()?.SceneObject.Tag == ConstantsPlanes.rocketGameBody)
            check = isIn;
    }
}
