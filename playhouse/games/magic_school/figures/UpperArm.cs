namespace Playhouse.Games.MagicSchool;

/// <summary>
/// An arm from its shoulder to where it bends, seen only while it does. Without it the sleeve of a costume in two colors would begin in
/// the middle of the belly.
/// </summary>
internal sealed class UpperArm : Component
{
    /// <summary>Less than this way from its shoulder, an arm only swings.</summary>
    private const float Bent = 0.4f;

    private const float Length = 1.1f;

    /// <summary>From where a sleeve hangs to straight down, in degrees.</summary>
    private const float Hangs = 26;

    internal required SpriteRenderer _arm;
    internal required SpriteRenderer _sleeve;

    public static void AddTo(Figure hero, string arm, bool isLeft)
    {
        var (lower, body) = (hero.Part(arm), hero.Part("body"));
        var picture = lower.Get<SpriteRenderer>()!;
        var upper = body.Add($"upper-{arm}", at: body.Transform.ToLocal(lower.Transform.Position));
        var sleeve = upper.Add("sleeve", new SpriteRenderer { Sprite = picture.Sprite, Enabled = false });
        sleeve.Transform.Angle = isLeft ? Hangs : -Hangs;
        upper.Add(new UpperArm { _arm = picture, _sleeve = sleeve.Get<SpriteRenderer>()! });
    }

    protected override void OnLateFrame()
    {
        var way = Transform.LocalPosition.Y - Transform.Parent!.ToLocal(_arm.Transform.Position).Y;
        _sleeve.Enabled = way > Bent;
        _sleeve.Color = _arm.Color;
        Transform.Scale = (1, way > Bent ? MathF.Min(1, way / Length) : 1, 1);
    }
}
