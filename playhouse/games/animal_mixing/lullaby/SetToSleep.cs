namespace Playhouse.Games.AnimalMixing;

/// <summary>One who falls asleep stops blinking.</summary>
internal sealed class SetToSleep : StateBehaviour
{
    public const int BlinkingLayer = 1;

    public override void OnEnter(Animator animator) => animator.Layers[BlinkingLayer].Weight = 0;
}
