/*
 * Eases a sound source toward a target pitch and volume that the mode methods choose. The source
 * is off from OnWake until the boats scene has loaded, and goes off again when a mini-game starts
 * to load. The modes just set targets; OnStep does the moving.
 */
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>Loops a sound at sea, higher and louder while the boat is fast.</summary>
public sealed class LoopSound : Component
{
    internal SoundSource _source = null!;
    internal float _normalPitch;
    internal float _normalVolume = 0.25f;
    internal float _fastPitch;
    internal float _fastVolume = 0.45f;

    private float _targetPitch = 1;
    /// <summary>
    /// Zero at first, so an enabled source stays silent until NormalMode or FastMode is called.
    /// </summary>
    private float _targetVolume;

    protected override void OnWake()
    {
        ListenUntilDestroyed(SceneTransition.OnMiniGameLoadStart, DisableSource);
        ListenUntilDestroyed(SceneTransition.OnBoatsLoaded, EnableSource);
        DisableSource();
    }

    protected override void OnStep()
    {
        if (!_source.Enabled)
            return;
        // Closes a share of the remaining gap, so it slows toward the end: a step of 0.02 seconds
        // takes 2 percent of it.
        _source.Pitch = Calc.Lerp(_source.Pitch, _targetPitch, Clock.FrameTime);
        _source.Volume = Calc.Lerp(_source.Volume, _targetVolume, Clock.FrameTime);
    }

    public void NormalMode() => (_targetPitch, _targetVolume) = (_normalPitch, _normalVolume);

    public void FastMode() => (_targetPitch, _targetVolume) = (_fastPitch, _fastVolume);

    /// <summary>
    /// Lets the sound die away with its pitch target unchanged, while the source stays enabled.
    /// </summary>
    public void DisabledMode() => _targetVolume = 0;

    public void EnableSource() => _source.Enabled = true;

    public void DisableSource()
    {
        // From zero, the sound swells up again after the next EnableSource instead of starting at
        // its old level.
        _source.Pitch = 0;
        _source.Volume = 0;
        _source.Enabled = false;
    }
}
