namespace Playhouse.Games.Boats;

/// <summary>Tells when the boat comes into an area, and when it leaves it.</summary>
public sealed class OnBoatDetected : BoatDetection
{
    /// <summary>Its box grows while the boat is inside, so that a boat at the edge doesn't come and go.</summary>
    internal bool _boxSizing;
    internal readonly SceneEvent _onBoatEnter = new();
    internal readonly SceneEvent _onBoatExit = new();

    private const float Growth = 1.1f;

    private BoxCollider? _box;
    private float _sizeX;

    public bool boatIn { get; private set; }

    protected override void OnWake()
    {
        base.OnWake();
        _box = Get<BoxCollider>();
        _sizeX = _box?.Size.X ?? 0;
    }

    protected override void OnBoatEnter(BoatDrag boat)
    {
        Resize(_sizeX * Growth);
        boatIn = true;
        _onBoatEnter.Raise();
    }

    protected override void OnBoatExit(BoatDrag boat)
    {
        Resize(_sizeX / Growth);
        boatIn = false;
        _onBoatExit.Raise();
    }

    private void Resize(float width)
    {
        if (_boxSizing && _box != null)
            _box.Size = (width, _box.Size.Y);
    }
}
