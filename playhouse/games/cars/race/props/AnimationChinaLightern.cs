namespace Playhouse.Games.Cars;

/// <summary>A lantern that bobs on its string, each in a time of its own.</summary>
public sealed class AnimationChinaLightern : Component
{
    // Up and down from where it hangs.
    private const float Reach = 1.2f;

    private float _phase;
    private float _middle;

    protected override void OnStart() => (_phase, _middle) = (Chance.Range(1f, 10), Transform.LocalPosition.Y);

    protected override void OnFrame() =>
        Transform.LocalPosition = Transform.LocalPosition with { Y = _middle + MathF.Sin(Clock.Time + _phase) * Reach };
}
