namespace Playhouse.Games.Boats;

/// <summary>The water on a whale's back. It carries a boat just above the back, and as high as it is seen while the whale blows.</summary>
public sealed class WhaleSpout : Component
{
    /// <summary>The box that carries the boat. The back is at its object's height.</summary>
    internal BoxCollider _column = null!;
    internal ParticleSystemEmission _water = null!;
    internal Animator _whale = null!;
    internal SoundClip? _sound;

    // How high it blows above the back: for a boat that comes, and for a finger.
    internal float _greetingHeight = 1.4f;
    internal float _greatestHeight = 3.4f;

    private const float GreetingSeconds = 0.8f;
    private const float GreatestSeconds = 1.8f;
    private const float SoundReach = 20;

    /// <summary>How far the box reaches below the back.</summary>
    private const float Depth = 3;

    /// <summary>The share of the way to its height that the water covers in a step.</summary>
    private const float Easing = 0.08f;

    /// <summary>Nearer to its height than this it rests.</summary>
    private const float Tolerance = 0.01f;

    private static readonly NameId _blows = "Blows";

    private float _blowingHeight;
    private float _blowsUntil;
    private float _height;

    protected override void OnStep()
    {
        var goal = Clock.Time < _blowsUntil ? _blowingHeight : 0;
        if (MathF.Abs(goal - _height) < Tolerance)
            return;
        _height = Calc.Lerp(_height, goal, Easing);
        _column.Size = (_column.Size.X, Depth + _height);
        _column.Offset = (0, (_height - Depth) / 2);
    }

    /// <summary>Blows a little, unless it already blows.</summary>
    public void Greet()
    {
        if (Clock.Time >= _blowsUntil)
            Blow(_greetingHeight, GreetingSeconds);
    }

    /// <summary>Blows as strongly as it can.</summary>
    public void Blow() => Blow(_greatestHeight, GreatestSeconds);

    private void Blow(float height, float seconds)
    {
        _blowingHeight = height;
        _blowsUntil = Clock.Time + seconds;
        _water.SetFor(seconds);
        _whale.Set(_blows);
        _sound?.PlayOnceAt(Transform.Position, SoundReach);
    }
}
