using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>
/// A constellation that appears whenever it is switched on, and disappears while the camera is too low for stars,
/// or something near needs the sky for itself.
/// </summary>
public sealed class ConstellarFade : ConstellationFade
{
    /// <summary>The lowest height of the camera at which it is shown.</summary>
    internal float _lowest = float.MinValue;

    /// <summary>The distance from the camera within which something else has the sky for itself.</summary>
    private const float Room = 38;

    private bool _isShown;

    protected override void OnEnable() => Appear();

    protected override void OnFrame()
    {
        var hasSky = Camera.Main?.Transform.Position is { } camera && camera.Y >= _lowest
            && !SkyObjectRegistry.Current.IsTaken((Vector2)camera, Room);
        if (hasSky == _isShown)
            return;
        if (hasSky)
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
