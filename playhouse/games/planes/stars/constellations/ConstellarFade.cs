using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>A constellation that appears whenever it is switched on, and disappears while the camera is too low for stars.</summary>
public sealed class ConstellarFade : ConstellationFade
{
    /// <summary>Of the camera.</summary>
    internal float _lowest = float.MinValue;

    private bool _isShown;

    protected override void OnEnable() => Appear();

    protected override void OnFrame()
    {
        var isHigh = Camera.Main?.Transform.Position.Y >= _lowest;
        if (isHigh == _isShown)
            return;
        if (isHigh)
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
