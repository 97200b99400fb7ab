namespace Playhouse.Games.Boats;

/// <summary>
/// The water on a whale's back. It holds a boat just over the back, and higher while the whale blows: what carries the boat is as high as
/// the water is seen.
/// </summary>
public sealed class WhaleSpout : Component
{
    /// <summary>What carries the boat, with the whale's back at its own place.</summary>
    internal BoxCollider _column = null!;
    internal ParticleSystemEmission _water = null!;
    internal Animator _whale = null!;
    internal SoundClip? _sound;

    /// <summary>Above the back, for a boat that comes, and for a finger.</summary>
    internal float _greetingHeight = 1.4f;
    internal float _greatestHeight = 3.4f;

    private const float GreetingSeconds = 0.8f;
    private const float GreatestSeconds = 1.8f;
    private const float Depth = 3;
    private const float Easing = 0.08f;

    private static readonly NameId _blows = "Blows";

    private float _height;
    private float _blowsUntil;
    private float _top;

    protected override void OnStep()
    {
        var goal = Clock.Time < _blowsUntil ? _height : 0;
        if (MathF.Abs(goal - _top) < 0.01f)
            return;
        _top = Calc.Lerp(_top, goal, Easing);
        _column.Size = (_column.Size.X, Depth + _top);
        _column.Offset = (0, (_top - Depth) / 2);
    }

    public void Greet()
    {
        if (Clock.Time >= _blowsUntil)
            Blow(_greetingHeight, GreetingSeconds);
    }

    /// <summary>As strongly as it can.</summary>
    public void Blow() => Blow(_greatestHeight, GreatestSeconds);

    private void Blow(float height, float seconds)
    {
        (_height, _blowsUntil) = (height, Clock.Time + seconds);
        _water.SetFor(seconds);
        _whale.Set(_blows);
        _sound?.PlayOnceAt(Transform.Position, reach: 20);
    }
}
