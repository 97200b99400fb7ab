/*
 * Turns eyes toward the hero while one flag, shared by all instances in a run, is set.
 * StartStalking raises an event on which each awakened instance sets that flag, so with no
 * instance listening it does nothing.
 */
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>The eyes of somebody ashore, which follow the hero once he has sailed out.</summary>
public sealed class StalkingEyes : Component
{
    internal float eyeSpeed = 5;
    internal Eye[] eyes = [];

    private static readonly PerRun<bool> _canStalk = new();
    private static readonly PerRun<SceneEvent> _onStartStalking = new(static () => new());

    public static IEventSource<Action> OnStartStalking => _onStartStalking.Value;

    protected override void OnWake()
    {
        // This clears the flag for the others too, so StartStalking has to come after the last of
        // them has woken.
        _canStalk.Value = false;
        ListenUntilDestroyed(OnStartStalking, EnableStalking);
    }

    protected override void OnFrame()
    {
        if (!_canStalk.Value || Hero.instance is not { } hero)
            return;
        foreach (var eye in eyes)
            eye.LookAt(hero.Transform.Position, Calc.Clamp01(Clock.FrameTime * eyeSpeed));
    }

    public static void StartStalking() => _onStartStalking.Value.Raise();

    /// <summary>Lets the eyes of everybody ashore follow the hero.</summary>
    public static void EnableStalking() => _canStalk.Value = true;

    public void EnableStalkFromAnimator() => _canStalk.Value = true;

    /// <summary>
    /// The flag is shared, so one instance stops the eyes of all.
    /// </summary>
    public void DisableStalkFromAnimator() => _canStalk.Value = false;
}
