/*
 * Watches each frame whether the boat counts as under water and the hero is below the water level,
 * and glides the low-pass filter's frequency when the answer changes. The filter is switched off
 * when a scene starts to load.
 */
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>Muffles the whole sea while the hero is under water.</summary>
public sealed class LowPassFilterController : Component
{
    internal float transitionDuration = 1;
    internal float normalFrequency = LowPass.Open;
    internal float underWaterFrequency = 2200;

    private const float _waterLevel = -2;

    private LowPass _lowPassFilter = null!;
    private Tween? _effectTween;
    private bool _isEffectApplied;

    protected override void OnStart()
    {
        _lowPassFilter = Get<LowPass>()!;
        ListenUntilDestroyed(SceneTransition.OnSceneLoadStart, Clear);
    }

    protected override void OnFrame()
    {
        // Without a hero the comparison with null is false, which counts as above water.
        var isUnderWater = BoatDrag.instance is { isUnderWater: true } && Hero.instance?.Transform.Position.Y < _waterLevel;
        // Lets a tween start just on a change; otherwise it would begin anew every frame.
        if (isUnderWater == _isEffectApplied)
            return;
        _isEffectApplied = isUnderWater;
        // A hero who surfaces in mid-glide would otherwise have two tweens pulling at the same
        // frequency.
        _effectTween?.Kill();
        _effectTween = _lowPassFilter.FrequencyTo(isUnderWater ? underWaterFrequency : normalFrequency, transitionDuration)
            .Ease(Ease.InOutSine);
    }

    // The loading screen isn't under water.
    private void Clear() => _lowPassFilter.Enabled = false;
}
