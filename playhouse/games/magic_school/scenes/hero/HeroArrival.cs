namespace Playhouse.Games.MagicSchool;

/// <summary>Lets the raccoon arrive as soon as it is shown on its first visit, when its animator's layer for that is switched on.</summary>
internal sealed class HeroArrival : Component
{
    protected override void OnEnable()
    {
        var animator = Get<Animator>()!;
        var layer = animator.LayerIndex(HeroMachine.ArrivalLayer);
        if (animator.Layers[layer].Weight > 0)
            animator.Play(HeroMachine.Arriving, layer, blend: 0);
    }
}
