namespace Playhouse.Games.MagicSchool;

/// <summary>
/// On the first state of a layer: while the layer isn't seen, it waits. Else it would take triggers that are meant for the layer that is.
/// </summary>
internal sealed class WaitsUnseen : StateBehaviour
{
    internal string _layer = "";

    public override void OnEnter(Animator animator)
    {
        var layer = animator.LayerIndex(_layer);
        if (animator.Layers[layer].Weight == 0)
            animator.PlayFrom(HeroMachine.Waiting, 0, layer);
    }
}
