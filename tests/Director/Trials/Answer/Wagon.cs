using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Answer;

/// <summary>Keeps balloons in a bunch, and names the place of the next one. When it has all, they lift it.</summary>
internal sealed class Wagon : Component, IProvider<Transform>
{
    internal Vector2[] _places = [];

    /// <summary>In its own heights.</summary>
    private const float Height = 0.34f;

    private static readonly Clip _rise = Flight("rise", (0, 0), (0.3f, -0.02f), (1.8f, Height), (2.4f, Height - 0.04f));
    private static readonly Clip _hover = Flight("hover", (0, Height - 0.04f), (1.5f, Height), (3, Height - 0.04f));
    private static readonly Clip _land = Flight("land", (0, Height - 0.04f), (0.6f, 0), (0.75f, 0.03f), (0.9f, 0));

    private static readonly AnimatorMachine _flight = new()
    {
        States =
        [
            new("stand", Movements.Still),
            new("rise", _rise) { Transitions = [new("hover")] },
            new("hover", _hover),
            new("land", _land) { Transitions = [new("stand")] },
        ],
    };

    private readonly List<Balloon> _balloons = [];
    private Animator _animator = null!;
    private SceneObject _tie = null!;

    public int Count => _balloons.Count;

    protected internal override void OnWake()
    {
        _tie = Get<Figure>()!.Part("tie");
        foreach (var place in _places)
            _tie.Add("Place", at: place);
        _animator = SceneObject.Add(new Animator(_flight));
    }

    public Transform Get() => _tie.Transform.Children[_balloons.Count];

    public void Tie(Balloon balloon)
    {
        _balloons.Add(balloon);
        balloon.TieTo(_tie.Transform);
        balloon.Transform.ScaleTo(0.72f, 0.6f);
    }

    public void LiftOff() => _animator.Play("rise");

    public void Land()
    {
        _animator.Play("land");
        foreach (var balloon in _balloons)
        {
            // Their way leads through the corner of the home button.
            balloon.Get<Collider>()!.Enabled = false;
            balloon.FlyAway();
        }
        _balloons.Clear();
    }

    /// <summary>The shadow stays on the ground. What ends as it began goes on.</summary>
    private static Clip Flight(string name, params Key[] heights) => new(name, heights[^1].Time,
        Clip.Lift("body", heights),
        Clip.Lift("wheel*", heights),
        Clip.Scale("shadow", [.. heights.Select(static key => (Key)(key.Time, 1 - 0.8f * key.Y))]))
    { ForFigures = true, Loops = heights[0].Y == heights[^1].Y };
}
