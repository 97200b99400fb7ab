namespace Playhouse.Games.Boats;

/// <summary>Lets an animation hand the turn to another member of its <see cref="TurnAnimation"/>.</summary>
public sealed class TriggerSetter : Component
{
    public void PlayAnimationIdle() => TurnAnimation.instance?.NextAnimation();
}
