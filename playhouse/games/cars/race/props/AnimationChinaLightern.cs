namespace Playhouse.Games.Cars;

/// <summary>A lantern that bobs on its string, each in a time of its own.</summary>
public sealed class AnimationChinaLightern : Component
{
    private float _phase;

    protected override void OnStart() => _phase = Chance.Range(1f, 10);

    protected override void OnFrame() => Transform.LocalPosition += new Vector3(0, MathF.Sin(Clock.Time + _phase) / 50);
}
