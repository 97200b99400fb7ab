using static Stage.Clip;

namespace Playhouse.Shell;

/// <summary>The big wheel, which leads to the nook: heroes of its books ride in cabins that are books.</summary>
internal static class BigWheel
{
    private const float Radius = 2.44f;
    private static readonly Vector2 _hub = (0, 4.82f);

    private static readonly (string Cabin, string Hero, float Size, float Seat)[] _riders =
    [
        ("blue", "post-snail", 1, 0.2f),
        ("yellow", "wheel-pip", 0.85f, 0),
        ("red", "wheel-mouse", 0.9f, 0),
        ("mint", "post-mole", 0.93f, 0),
        ("orange", "wheel-owlet", 0.95f, 0),
    ];

    public static Ride Make()
    {
        var body = new SceneObject("BigWheel");
        body.Add(Content.Figure("wheel-stand"));
        var wheel = body.Add("wheel", at: _hub, new SpriteRenderer { Sprite = Content.Art("big-wheel") });
        var heroes = new List<Animator>();
        var cabins = new List<Transform>();
        foreach (var (i, rider) in _riders.Index())
        {
            var axle = wheel.Add("axle", at: Quaternion.AboutZ(-360f * i / _riders.Length) * new Vector3(0, Radius));
            var cabin = axle.Add(Content.Figure($"cabin-{rider.Cabin}"));
            var hero = Content.Figure(rider.Hero, rider.Size);
            cabin.Get<Figure>()!.Part("seat").Add(hero, at: (0, rider.Seat));
            heroes.Add(hero.Add(new Animator(_rider)));
            cabins.Add(axle.Transform);
        }
        var swing = wheel.Add(new Animator(_swing));
        wheel.Add(new TurningWheel { _part = swing, _cabins = [.. cabins], _halts = _riders.Length, _secondsPerRound = 16 });
        return new()
        {
            Body = body,
            Parts = [(swing, 0), .. heroes.Select(static hero => (hero, 0.4f))],
            Seconds = 16,
            Sound = Content.Sound("tap"),
            PlayButton = _hub,
        };
    }

    private static readonly AnimatorMachine _swing = new() { States = [new("swing", new Clip("swing", 2, Turn("cabin*", ToAndFro(2, 1, 0, 4))) { Loops = true })] };

    private static readonly AnimatorMachine _rider = new() { States = ["dance"] };
}
