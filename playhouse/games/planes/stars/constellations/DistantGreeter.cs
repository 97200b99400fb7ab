using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>Answers the plane that passes it in the picture, however far behind the plane it is.</summary>
internal sealed class DistantGreeter : Component
{
    // Pixels from the plane: at the first it answers, and beyond the second it is ready for the next time.
    private const float Near = 430;
    private const float Far = 700;

    private bool _hasGreeted;

    protected override void OnDisable() => _hasGreeted = false;

    protected override void OnFrame()
    {
        if (PlaneData.instance?.currentPlaneBehaviour is not { } plane || Camera.Main is not { } camera)
            return;
        var distance = (camera.ToScreen(Transform.Position) - camera.ToScreen(plane.Transform.Position)).Length;
        if (distance > Far)
            _hasGreeted = false;
        if (distance > Near || _hasGreeted)
            return;
        _hasGreeted = true;
        SceneObject.GetBelow<TouchReaction>()?.React();
    }
}
