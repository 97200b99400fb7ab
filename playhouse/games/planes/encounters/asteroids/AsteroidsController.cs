namespace Playhouse.Games.Planes;

/// <summary>A field of asteroids, of other sizes each time, which the plane knocks about.</summary>
public sealed class AsteroidsController : Component, ITriggerEnter
{
    internal List<Body> asteroids = [];
    internal SceneObject[] asteroidsArray = [];

    // Each appears in a size between these, with a torque of up to the last.
    private const float Smallest = 0.5f;
    private const float Largest = 1.2f;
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

    /// <summary>Pushes the asteroids here, as it has no effect before their own bodies are switched on.</summary>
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
            var scale = Chance.Range(Smallest, Largest);
            asteroid.Transform.Scale = (scale, scale, 1);
        }
        _isStill = true;
        col?.Enabled = true;
    }
}
