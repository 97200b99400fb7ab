namespace Playhouse.Games.MagicSchool;

/// <summary>
/// For the first state of a layer: while the layer's weight is 0, it waits. Else it would take triggers that are meant for the layer
/// that is seen.
/// </summary>
internal sealed class HiddenLayerPause : StateBehaviour
{
    internal string _layer = "";

    public override void OnEnter(Animator animator)
    {
        var layer = animator.LayerIndex(_layer);
        if (animator.Layers[layer].Weight == 0)
            animator.PlayFrom(HeroStateMachine.Waiting, 0, layer);
    }
}
