namespace Playhouse.Shell;

/// <summary>Its scene counts as a game that was entered.</summary>
public sealed class SessionIncrementProxy : Component
{
    protected override void OnStart() => Tweens.Call(0.3f, static () => RateUs.Instance?.EnterGame()).InRealTime();
}
