using Playhouse.Games.Vehicles;
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>The engine or the sails of a boat at sea, heard until it crosses the finish line.</summary>
public sealed class BoatSounds : EngineSounds
{
    /// <summary>Before, a boat with a motor doesn't obey.</summary>
    public bool startedEngine => _startedEngine;

    private protected override bool IsAccelerating => BoatFloat.instance is { accelerate: true };

    private protected override bool IsBraking => BoatFloat.instance is { breaks: true };

    private protected override float Push => BoatFloat.instance?.currentTouchPosition ?? 0;

    private protected override float BrakingSpeed => 4;

    private protected override float WindyHeight => 10;

    private protected override (float Start, float Run, float Obey) Times => (0, 1, 1);

    protected override void OnEnable()
    {
        ListenUntilDisabled(SceneTransition.OnBoatsLoaded, EnableAudio);
        ListenUntilDisabled(SceneTransition.OnMiniGameLoadStart, DisableAudio);
        ListenUntilDisabled(Finish.onFinish, OnFinish);
    }

    protected override void OnDisable() => DisableAudio();

    /// <summary>The brakes are heard to their end.</summary>
    public void OnFinish()
    {
        Brakes.PlayOnce(breaks);
        if (Brakes.IsPlaying)
            Delay(StopEngine, breaks!.Seconds);
    }

    public void StopEngine()
    {
        Brakes.Enabled = false;
        StopRoutine();
    }
}
