namespace Playhouse.Games.AnimalMixing;

/// <summary>Stops a figure's blinking once it falls asleep.</summary>
internal sealed class SetToSleep : StateBehaviour
{
    public const int BlinkingLayer = 1;

    public override void OnEnter(Animator animator) => animator.Layers[BlinkingLayer].Weight = 0;
}
