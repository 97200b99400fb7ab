/*
 * Makes one moon in OnWake and uses it again for each night, placed ahead of the viewer at this
 * object's own height.
 */
namespace Playhouse.Games.Boats;

/// <summary>Brings the moon to wherever night falls.</summary>
public sealed class PoolingMoon : Component
{
    internal Template _moonTemplate = null!;

    /// <summary>Units ahead of the camera.</summary>
    internal float _interval = 10;

    private MoonController? _moon;

    protected override void OnWake() => _moon = _moonTemplate.Make(SceneObject).Get<MoonController>();

    public void ActivateMoon()
    {
        if (_moon is not { } moon || BoatsManager.instance?.viewer is not { } viewer)
            return;
        // Only activation moves the moon, so DeactivateMoon lets it set where it last rose.
        moon.Transform.SetPositionXY(viewer.Position.X + _interval, Transform.Position.Y);
        moon.ActivateMoon();
    }

    public void DeactivateMoon() => _moon?.DeactivateMoon();
}
