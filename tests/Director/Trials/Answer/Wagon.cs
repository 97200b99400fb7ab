using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Answer;

/// <summary>Keeps balloons in a bunch, and names the place of the next one. When it has all, they lift it.</summary>
internal sealed class Wagon : Component, IProvider<Transform>
{
    internal Vector2[] _places = [];

    /// <summary>How high the balloons lift it, in shares of its own height.</summary>
    private const float Height = 0.34f;

    private static readonly Clip _rise = Flight("rise", (0, 0), (0.3f, -0.02f), (1.8f, Height), (2.4f, Height - 0.04f));
    private static readonly Clip _hover = Flight("hover", (0, Height - 0.04f), (1.5f, Height), (3, Height - 0.04f));
    private static readonly Clip _land = Flight("land", (0, Height - 0.04f), (0.6f, 0), (0.75f, 0.03f), (0.9f, 0));

    private static readonly Clip _jolt = new("jolt", 1.1f,
        Clip.Turn("wheel*", (0, 0), (0.5f, -300), (0.9f, -360), (1.1f, -360)),
        Clip.Stretch(Clip.Whole, (0, 1), (0.1f, 0.88f), (0.28f, 1.06f), (0.45f, 0.97f), (0.62f, 1.01f), (0.8f, 1)),
        Clip.Turn(Clip.Whole, (0, 0), (0.26f, 2.5f), (0.5f, -2), (0.75f, 1), (1.1f, 0)))
    { ForFigures = true };

    private static readonly AnimatorMachine _machine = new()
    {
        States =
        [
            new("stand", Movements.Still),
            new("rise", _rise) { Transitions = [new("hover")] },
            new("hover", _hover),
            new("land", _land) { Transitions = [new("stand")] },
        ],
        Above = [new("Jolts", new("rest", Movements.Still), new("jolt", _jolt) { Transitions = [new("rest")] })],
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
        _animator = SceneObject.Add(new Animator(_machine));
        SceneObject.Add(new TouchReaction { _sound = Content.Sound("boing"), _reaction = Jolt });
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

    private void Jolt()
    {
        _animator.PlayFrom("jolt", 0, blend: 0.06f);
        foreach (var balloon in _balloons)
            balloon.Sway();
    }

    /// <summary>The shadow stays on the ground. What ends as it began goes on.</summary>
    private static Clip Flight(string name, params Key[] heights) => new(name, heights[^1].Time,
        Clip.Lift("body", heights),
        Clip.Lift("wheel*", heights),
        Clip.Scale("shadow", [.. heights.Select(static key => (Key)(key.Time, 1 - 0.8f * key.Y))]))
    { ForFigures = true, Loops = heights[0].Y == heights[^1].Y };
}
