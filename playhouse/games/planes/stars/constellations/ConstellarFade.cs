using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>
/// A constellation that appears whenever it is switched on, and disappears while the camera is too low for stars. Behind what needs the sky
/// for itself it sinks back: one drawing of stars over another would be a muddle.
/// </summary>
public sealed class ConstellarFade : ConstellationFade
{
    /// <summary>The lowest height of the camera at which it is shown.</summary>
    internal float _lowest;

    /// <summary>Fades all of it.</summary>
    internal UiGroup _group = null!;

    /// <summary>How near to it in the picture something else has the sky for itself, in units at the plane's distance.</summary>
    private const float Room = 11;

    /// <summary>The share of its strength that is left behind something else: enough to find it again.</summary>
    private const float Sunk = 0.25f;

    private const float SinkSeconds = 0.6f;
    private const float RiseSeconds = 1.5f;

    private bool _isShown;

    protected override void OnEnable() => Appear();

    protected override void OnFrame()
    {
        if (Camera.Main is not { } camera)
            return;
        var isCovered = SkyObjectRegistry.Current.IsTaken((Vector2)camera.ToWorld(camera.ToScreen(Transform.Position)), Room);
        _group.Alpha = isCovered
            ? Calc.MoveTowards(_group.Alpha, Sunk, Clock.FrameTime / SinkSeconds)
            : Calc.MoveTowards(_group.Alpha, 1, Clock.FrameTime / RiseSeconds);
        var isHighEnough = camera.Transform.Position.Y >= _lowest;
        if (isHighEnough == _isShown)
            return;
        if (isHighEnough)
            Appear();
        else
            ConstellarFadeOut();
    }

    public void ConstellarFadeOut()
    {
        _isShown = false;
        ConstellationFadeOut();
    }

    private void Appear()
    {
        _isShown = true;
        ConstellationFadeIn();
    }
}
