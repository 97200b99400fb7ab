namespace Playhouse.Games.Cars;

/// <summary>A house whose toys dance one after the other as the car passes, each on a layer of its animator.</summary>
public sealed class ToysHomeController : Component
{
    private const float Seconds = 0.75f;

    private Animator _animator = null!;

    // A quick car is beside the second toy before the first has come out.
    private Tween?[] _tweens = [];

    protected override void OnWake()
    {
        _animator = Get<Animator>()!;
        _tweens = new Tween[_animator.Layers.Count];
    }

    public void TriggerEnter(int layerIndex) => Blend(layerIndex, 1);

    public void TriggerExit(int layerIndex) => Blend(layerIndex, 0);

    private void Blend(int layer, float weight)
    {
        _tweens[layer]?.Kill();
        _tweens[layer] = _animator.Layers[layer].WeightTo(weight, Seconds);
    }
}
