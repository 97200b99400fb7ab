namespace Playhouse.Games.Cooking;

/// <summary>Lies below a thing that stands on the worktop, and fades as the thing leaves its place.</summary>
internal sealed class StandingShadow : Component
{
    internal SpriteRenderer _picture = null!;

    /// <summary>Distance in units from the thing's place at which its shadow has faded.</summary>
    private const float Reach = 0.35f;

    /// <summary>Sorting order below all parts of the thing.</summary>
    private const int Order = -100;

    /// <summary>Width of the drawing in units.</summary>
    private const float DrawnWidth = 2;

    private Vector2 _place;

    private Transform Owner => Transform.Parent!;

    /// <param name="width">Width of the shadow in units.</param>
    /// <param name="foot">Where the thing touches the worktop, counted from its own position.</param>
    public static void AddTo(SceneObject thing, float width, Vector2 foot = default)
    {
        var picture = new SpriteRenderer { Sprite = Content.Art("worktop-shadow"), Order = Order };
        var shadow = thing.Add("Shadow", at: foot, picture, new StandingShadow { _picture = picture });
        shadow.Transform.Scale = (width / DrawnWidth, 1, 1);
    }

    protected override void OnStart() => _place = Owner.Position;

    protected override void OnLateFrame() =>
        _picture.Color = Color.White with { A = Calc.Clamp01(1 - Vector2.Distance(Owner.Position, _place) / Reach) };
}
