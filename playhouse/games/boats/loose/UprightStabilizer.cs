namespace Playhouse.Games.Boats;

/// <summary>On an open island a loose thing comes to stand as it is drawn, and doesn't roll away.</summary>
public sealed class UprightStabilizer : Component
{
    /// <summary>The share of its lean that it loses in a step.</summary>
    private const float Easing = 0.07f;

    /// <summary>Degrees of lean below which the thing may come to rest.</summary>
    private const float Straight = 0.5f;

    private ObjectDrag _thing = null!;

    private bool IsOnIsland => Island.opened is { } island && Transform.Parent == island.objects;

    protected override void OnWake() => _thing = Get<ObjectDrag>()!;

    protected override void OnStep()
    {
        if (_thing.rigid is not { Enabled: true, Kind: BodyKind.Dynamic } body)
            return;
        var frozen = IsOnIsland ? BodyAxes.Rotation : BodyAxes.None;
        if (body.Frozen != frozen)
            body.Frozen = frozen;
        if (frozen == BodyAxes.None)
            return;
        var lean = Calc.AngleBetween(0, body.Angle);
        if (MathF.Abs(lean) > Straight)
            body.Angle = lean * (1 - Easing);
    }
}
