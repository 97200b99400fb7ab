namespace Playhouse.Games.Boats;

/// <summary>What a waterspout holds dances around it.</summary>
public sealed class WaterspoutOrbit : Component
{
    private const float Radius = 1.15f;
    private const float RoundsPerSecond = 0.45f;

    /// <summary>The share of a round from one thing to the next.</summary>
    private const float Spacing = 0.37f;

    // They dance on steps, one above the other, and rise and sink a little.
    private const int Steps = 4;
    private const float LowestStep = 0.9f;
    private const float StepHeight = 0.95f;
    private const float Rise = 0.18f;

    /// <summary>The share of the way to its place that a thing makes in a frame.</summary>
    private const float Easing = 0.12f;

    private ObjectDragPhysicsDisabler _holder = null!;

    protected override void OnWake() => _holder = Get<ObjectDragPhysicsDisabler>()!;

    protected override void OnFrame()
    {
        var place = 0;
        foreach (var thing in _holder.Parked)
            if (thing.Alive() != null)
                Lead(thing, place++);
    }

    private void Lead(ObjectDrag thing, int place)
    {
        var (sin, cos) = MathF.SinCos((RoundsPerSecond * Clock.Time + Spacing * place) * MathF.Tau);
        var goal = (Vector2)Transform.Position + new Vector2(Radius * cos, LowestStep + StepHeight * (place % Steps) + Rise * sin);
        var (x, y) = Calc.Lerp((Vector2)thing.Transform.Position, goal, FrameEasing.ShareOf(Easing));
        thing.Transform.SetPositionXY(x, y);
        thing.SetOrder(sin < 0 ? Waterspout.Order + 1 : Waterspout.Order - 1);
    }
}
