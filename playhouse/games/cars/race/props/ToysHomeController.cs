namespace Playhouse.Games.Cars;

/// <summary>A house whose toys dance one after the other as the car passes, each on a layer of its animator.</summary>
public sealed class ToysHomeController : Component
{
    private const float Seconds = 0.75f;

    private Animator _animator = null!;
    private Tween? _sequence;

    protected override void OnWake() => _animator = Get<Animator>()!;

    public void TriggerEnter(int layerIndex) => Blend(layerIndex, 1);

    public void TriggerExit(int layerIndex) => Blend(layerIndex, 0);

    private void Blend(int layer, float weight)
    {
        _sequence?.Kill();
        _sequence = _animator.Layers[layer].WeightTo(weight, Seconds);
    }
}
