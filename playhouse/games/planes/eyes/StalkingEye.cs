using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Eyes that follow the pilot, each for itself: always, or only while something is in their object's trigger.</summary>
public sealed class StalkingEye : Component, ITriggerStay
{
    /// <summary>How fast a pupil follows, as a share of the way, a second.</summary>
    internal float eyeSpeed = 1;
    internal Eye[] eyes = [];

    /// <summary>Whether they always follow, whatever is in the trigger.</summary>
    internal bool _onUpdate;

    protected override void OnFrame()
    {
        if (_onUpdate)
            Stalk();
    }

    public void OnTriggerStay(Collider other)
    {
        if (!_onUpdate)
            Stalk();
    }

    private void Stalk()
    {
        if (HeroPlanes.instance is not { } pilot)
            return;
        foreach (var eye in eyes)
            eye.LookAt(pilot.heroFocusPoint.Position, Calc.Clamp01(Clock.FrameTime * eyeSpeed));
    }
}
