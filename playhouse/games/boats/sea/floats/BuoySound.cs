using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>The bell of a buoy, which a boat rings as it passes.</summary>
public sealed class BuoySound : Component, ITriggerEnter
{
    /// <summary>Seconds before it can ring again.</summary>
    internal float _ResetDelay = 5;

    internal readonly SceneEvent _onRing = new();

    private bool isPlaybackAllowed = true;

    public void OnTriggerEnter(Collider other)
    {
        if (!isPlaybackAllowed || !other.IsBoat())
            return;
        isPlaybackAllowed = false;
        Get<Sound>()?.PlaySound();
        _onRing.Raise();
        Delay(PlaybackReset, _ResetDelay);
    }

    public void PlaybackReset() => isPlaybackAllowed = true;
}
