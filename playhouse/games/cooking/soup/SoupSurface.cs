namespace Playhouse.Games.Cooking;

/// <summary>The surface of the soup: what bobs in it goes round with the spoon.</summary>
internal sealed class SoupSurface : Component
{
    internal Spoon _spoon = null!;

    /// <summary>Landing places for the next food.</summary>
    internal IngredientsPositionProvider _landings = null!;
    internal SoundSource _voice = null!;

    public const int Places = 5;

    private const float Width = 1.02f;
    private const float Depth = 0.19f;

    /// <summary>Height of the food above the surface, in units, so that the near rim hides no face.</summary>
    private const float Rise = 0.1f;

    /// <summary>Speed that a tap adds, in degrees a second.</summary>
    private const float Push = 420;
    private const float Fastest = 620;

    /// <summary>Seconds in which the soup loses most of its speed.</summary>
    private const float Rest = 0.9f;

    private readonly FloatingFood?[] _foods = new FloatingFood?[Places];
    private float _angle;
    private float _speed;

    /// <summary>Degrees turned since the last sound.</summary>
    private float _degreesSinceSound;

    protected override void OnWake() => _landings._positions = new Vector2[Places];

    protected override void OnFrame()
    {
        var seconds = Clock.FrameTime;
        _speed *= MathF.Exp(-seconds / Rest);
        _angle += _speed * seconds;
        _spoon.Drift(_speed * seconds);
        for (var i = 0; i < Places; i++)
        {
            var place = PlaceAt(_angle + i * 360f / Places);
            _landings._positions[i] = Transform.ToWorld(place);
            _foods[i]?.Float(place, MathF.Abs(_speed) / Fastest);
        }
        Swish(MathF.Abs(_speed) * seconds);
    }

    /// <summary>Turns the soup about once round.</summary>
    public void Stir() => Turn(_speed < 0 ? -Push : Push);

    /// <param name="speed">Degrees a second; positive to the left.</param>
    public void Turn(float speed) => _speed = Calc.Clamp(_speed + speed, -Fastest, Fastest);

    /// <summary>Takes a food that has fallen in, and gives it the nearest free place.</summary>
    public void Take(PantryFood food)
    {
        var nearest = Enumerable.Range(0, Places)
            .Where(i => _foods[i] == null)
            .MinBy(i => Vector2.Distance(_landings._positions[i], food.Transform.Position));
        // Fingers stir the soup.
        food.Get<Collider>()!.Enabled = false;
        _foods[nearest] = food.SceneObject.Add(new FloatingFood
        {
            _group = food._group,
            _waterline = WaterlineMask.AddTo(food.SceneObject),
        });
    }

    /// <summary>Sinks all food, which has become soup.</summary>
    public void Dissolve()
    {
        foreach (var food in _foods)
            food?.Sink();
        Array.Clear(_foods);
    }

    private static Vector2 PlaceAt(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * Calc.ToRadians);
        return (cos * Width, Rise + Depth + sin * Depth);
    }

    private void Swish(float turned)
    {
        _degreesSinceSound += turned;
        if (_degreesSinceSound < 330 || MathF.Abs(_speed) < 150)
            return;
        _degreesSinceSound = 0;
        _voice.Play();
    }
}
