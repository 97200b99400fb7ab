using Stage;

namespace Director.Trials;

/// <summary>Waves for a while after a tap, whatever else it does.</summary>
internal sealed class WaveOnTap : Component, IPointerClick
{
    internal float _time = 1.8f;

    public void OnPointerClick(PointerEvent pointer)
    {
        Fade(1);
        CancelDelays();
        Delay(() => Fade(0), _time);
        Content.Sound("meadow/giggle")?.PlayOnce();
    }

    private void Fade(float weight)
    {
        var animator = Get<Animator>()!;
        var layer = animator.Layers[animator.LayerIndex("Wave")];
        Tweens.Kill(layer);
        layer.WeightTo(weight, 0.35f).Ease(Ease.InOutSine);
    }
}
