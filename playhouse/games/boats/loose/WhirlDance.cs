namespace Playhouse.Games.Boats;

/// <summary>What a waterspout holds dances around it.</summary>
public sealed class WhirlDance : Component
{
    internal float _width = 1.15f;
    internal float _rounds = 0.45f;

    private const float Lowest = 0.9f;
    private const float Step = 0.95f;
    private const int Steps = 4;
    private const float Rise = 0.18f;

    /// <summary>The share of the way to its place that a thing makes in a frame.</summary>
    private const float Easing = 0.12f;

    protected override void OnFrame()
    {
        var place = 0;
        foreach (var thing in Get<ObjectDragPhysicsDisabler>()!.Parked)
            if (thing.Alive() != null)
                Lead(thing, place++);
    }

    private void Lead(ObjectDrag thing, int place)
    {
        var (sin, cos) = MathF.SinCos((_rounds * Clock.Time + 0.37f * place) * MathF.Tau);
        var goal = (Vector2)Transform.Position + new Vector2(_width * cos, Lowest + Step * (place % Steps) + Rise * sin);
        var (x, y) = Calc.Lerp((Vector2)thing.Transform.Position, goal, FrameEasing.ShareOf(Easing));
        thing.Transform.SetPositionXY(x, y);
        thing.SetOrder(sin < 0 ? Whirl.Order + 1 : Whirl.Order - 1);
    }
}
