using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Answer;

/// <summary>A balloon on a string. Its origin is the knot.</summary>
internal sealed class Balloon : Component
{
    internal string _color = "";
    internal SpriteRenderer _paint = null!;
    internal BalloonString _string = null!;

    private const float OutOfSight = 7;

    private static readonly AnimatorMachine _life = AnimatorMachine.Reactions("float", "squash", "wobble");

    public string Color => _color;
    public Color Tint => _paint.Color;

    public static Balloon Make(string color, Color tint)
    {
        var balloon = Content.Figure("party-balloon", scale: 0.9f);
        var paint = balloon.Get<Figure>()!.Part("paint");
        paint.Get<SpriteRenderer>()!.Color = tint;
        var cord = balloon.Add(BalloonString.Make(paint));
        balloon.Add(new CircleCollider { Radius = 0.95f, Offset = (0, 1.2f), IsTrigger = true });
        balloon.Add(new Animator(_life));
        return balloon.Ticklish("squash", "bubble")
            .Add(new Balloon { _color = color, _paint = paint.Get<SpriteRenderer>()!, _string = cord.Get<BalloonString>()! });
    }

    public void Wobble() => Get<Animator>()!.PlayFrom("wobble", 0, blend: 0.06f);

    /// <summary>Null lets the string go.</summary>
    public void TieTo(Transform? holder) => _string._holder = holder;

    public void FlyAway()
    {
        TieTo(null);
        Transform.MoveYTo(OutOfSight, Chance.Range(1.2f, 1.6f)).Ease(Ease.InQuad).OnDone(SceneObject.Destroy);
    }
}
