namespace Playhouse.Games.AnimalMixing;

/// <summary>The hand shows where to press, whenever no finger has come for a while.</summary>
internal sealed class PressHint : Component
{
    internal Figure _hand = null!;

    private const float Patience = 3.5f;
    private const float FadeTime = 0.3f;

    private float _idleTime;

    protected override void OnStart() => _hand.Get<Animator>()!.Set("press");

    protected override void OnFrame()
    {
        _idleTime = Touches.Count > 0 ? 0 : _idleTime + Clock.FrameTime;
        _hand.Alpha = Calc.MoveTowards(_hand.Alpha, _idleTime > Patience ? 1 : 0, Clock.FrameTime / FadeTime);
    }
}
