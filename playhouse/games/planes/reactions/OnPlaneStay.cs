namespace Playhouse.Games.Planes;

/// <summary>Tells its scene in every physics step that the plane is in its object, and when it leaves.</summary>
public sealed class OnPlaneStay : Component, ITriggerEnter, ITriggerStay, ITriggerExit
{
    internal SceneEvent _onPlaneStay = new();
    internal SceneEvent _onPlaneExit = new();

    public void OnTriggerEnter(Collider other) => OnTriggerStay(other);

    public void OnTriggerStay(Collider other)
    {
        if (other.IsPlane())
            _onPlaneStay.Raise();
    }

    public void OnTriggerExit(Collider other)
    {
        if (other.IsPlane())
            _onPlaneExit.Raise();
    }
}
