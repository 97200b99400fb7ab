namespace Playhouse.Games.Planes;

/// <summary>Tells its scene when the plane, or the pilot's face, comes into its object and leaves it.</summary>
public sealed class OnPlaneDetected : Component, ITriggerEnter, ITriggerExit
{
    internal SceneEvent _onPlaneEnter = new();
    internal SceneEvent _onPlaneExit = new();
    internal bool _collideWithFace;

    public void OnTriggerEnter(Collider other)
    {
        if (Counts(other))
            _onPlaneEnter.Raise();
    }

    public void OnTriggerExit(Collider other)
    {
        if (Counts(other))
            _onPlaneExit.Raise();
    }

    private bool Counts(Collider other) =>
        _collideWithFace ? other.Alive()?.SceneObject.Tag == ConstantsPlanes.playerFace : other.IsPlane();
}
