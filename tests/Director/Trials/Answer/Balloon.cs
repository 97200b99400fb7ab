using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Answer;

/// <summary>A balloon on a string. Its origin is the knot.</summary>
internal sealed class Balloon : Component
{
    internal string _color = "";
    internal SpriteRenderer _paint = null!;
    internal Sprite _mark = null!;
    internal BalloonString _string = null!;

    private const float OutOfSight = 7;

    /// <summary>A finger finds the string as well.</summary>
    private static readonly Vector2[] _touchArea =
        [(-0.65f, -1.5f), (0.65f, -1.5f), (0.65f, 0.3f), (0.95f, 1), (0.75f, 1.9f), (0, 2.2f), (-0.75f, 1.9f), (-0.95f, 1), (-0.65f, 0.3f)];

    private static readonly Clip _sway = new("sway", 1,
        Clip.Turn(Clip.Whole, (0, 0), (0.12f, 20), (0.34f, -22), (0.54f, 15), (0.72f, -9), (0.87f, 4), (1, 0)))
    { ForFigures = true };

    private static readonly AnimatorMachine _machine = AnimatorMachine.Reactions("float", "squash", new("sway", _sway));

    public string Color => _color;
    public Color Tint => _paint.Color;
    public Sprite Mark => _mark;
    public Vector3 Middle => _paint.WorldBounds.Center;

    public static Balloon Make(string color, Color tint, Sprite mark)
    {
        var balloon = Content.Figure("party-balloon", scale: 0.9f);
        var paint = balloon.Get<Figure>()!.Part("paint");
        paint.Get<SpriteRenderer>()!.Color = tint;
        paint.Add("Mark", at: (0.05f, 1.15f), new SpriteRenderer { Sprite = mark });
        var cord = balloon.Add(BalloonString.Make(paint));
        balloon.Add(new PolygonCollider { Points = _touchArea, IsTrigger = true });
        balloon.Add(new Animator(_machine));
        return balloon.WithTouchReaction("squash", "bubble")
            .Add(new Balloon { _color = color, _paint = paint.Get<SpriteRenderer>()!, _mark = mark, _string = cord.Get<BalloonString>()! });
    }

    public void Sway() => Get<Animator>()!.PlayFrom("sway", 0, blend: 0.06f);

    /// <summary>Null lets the string go.</summary>
    public void TieTo(Transform? holder) => _string._holder = holder;

    public void FlyAway()
    {
        TieTo(null);
        Transform.MoveYTo(OutOfSight, Chance.Range(1.2f, 1.6f)).Ease(Ease.InQuad).OnDone(SceneObject.Destroy);
    }
}
