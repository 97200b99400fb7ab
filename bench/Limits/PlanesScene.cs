using Playhouse.Games.Planes;
using Stage;

namespace Bench.Limits;

/// <summary>The planes' sky under a finger.</summary>
internal sealed class PlanesScene() : PlayedScene(PlanesGame.Module, ConstantsPlanes.KeyOf(ConstantsPlanes.planesScene))
{
    protected override float FrameTime => HostClock.SteadyFrame;

    /// <summary>The paint stays as it is.</summary>
    protected override Texture? Changing => null;

    /// <summary>Plays on until the plane has taken off and obeys.</summary>
    public void TakeOff()
    {
        while (PlaneData.instance is not { currentPlaneManualModeController.CanControl: true })
        {
            Play(1);
            Tap((960, 700));
        }
    }
}
