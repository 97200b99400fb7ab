namespace Playhouse.Games.Planes;

/// <summary>A field of asteroids, of other sizes each time, which the plane knocks about.</summary>
public sealed class AsteroidsController : Component, ITriggerEnter
{
    internal List<Body> asteroids = [];
    internal SceneObject[] asteroidsArray = [];

    // Of an asteroid, as it appears.
    private static readonly Vector2 _scales = (0.5f, 1.2f);
    private const float Spin = 100;

    private Collider? col;
    private bool _isStill;

    protected override void OnWake() => col = Get<Collider>();

    protected override void OnStart()
    {
        foreach (var asteroid in asteroidsArray)
            asteroid.Add(new AsteroidPart());
    }

    protected override void OnEnable() => ActivateAsteroids();

    /// <summary>They can't be pushed before they are there themselves.</summary>
    protected override void OnStep()
    {
        if (!_isStill)
            return;
        _isStill = false;
        foreach (var asteroid in asteroids)
            asteroid.AddTorque(Chance.Range(-Spin, Spin));
    }

    public void OnTriggerEnter(Collider other) => col?.Enabled = false;

    public void ActivateAsteroids()
    {
        foreach (var asteroid in asteroids)
        {
            var scale = Chance.Range(_scales.X, _scales.Y);
            asteroid.Transform.Scale = (scale, scale, 1);
        }
        _isStill = true;
        col?.Enabled = true;
    }
}
