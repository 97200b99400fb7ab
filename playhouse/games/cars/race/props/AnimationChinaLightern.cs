namespace Playhouse.Games.Cars;

/// <summary>A lantern that bobs on its string, each in a time of its own.</summary>
public sealed class AnimationChinaLightern : Component
{
    // Units a second, and so as many units up and down.
    private const float Speed = 1.2f;

    private float _phase;

    protected override void OnStart() => _phase = Chance.Range(1f, 10);

    protected override void OnFrame() =>
        Transform.LocalPosition += new Vector3(0, MathF.Sin(Clock.Time + _phase) * Speed * Clock.FrameTime);
}
