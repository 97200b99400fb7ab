namespace Playhouse.Games.Boats;

/// <summary>Passes on its turn to the next of a <see cref="TurnAnimation"/>.</summary>
public sealed class TriggerSetter : Component
{
    public void PlayAnimationIdle() => TurnAnimation.instance?.NextAnimation();
}
