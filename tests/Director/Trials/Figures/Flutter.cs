using Stage;

namespace Director.Trials;

/// <summary>Flies in wide loops around the middle of the picture.</summary>
internal sealed class Flutter : Component
{
    protected internal override void OnFrame()
    {
        var time = Clock.Time;
        var before = Transform.Position;
        Transform.Position = (7 * MathF.Sin(time * 0.55f), 0.4f + 2.6f * MathF.Sin(time * 0.9f) + 0.25f * MathF.Sin(time * 5));
        Transform.Angle = Calc.Clamp((before.X - Transform.Position.X) * 300, -25, 25);
    }
}
