/*
 * From the first loaded track on, sets the animator's flag in each frame, true only while the car
 * brakes and goes forward faster than Quick: braking at 12 sets it, braking at -12 doesn't.
 */
namespace Playhouse.Games.Cars;

/// <summary>Opens when the car brakes at speed.</summary>
public sealed class Parachute : Component
{
    internal Animator animator = null!;

    private const float Quick = 10;

    private static readonly NameId _isStop = "isStop";

    private bool _isCurrentScene;

    protected override void OnEnable() => ListenUntilDisabled(ScenesManager.OnTrackLoaded, Begin);

    protected override void OnFrame()
    {
        if (_isCurrentScene && CarWheel.instance is { } car)
            animator.Set(_isStop, car.breaks && car.rb2d.Velocity.X > Quick);
    }

    private void Begin() => _isCurrentScene = true;
}
