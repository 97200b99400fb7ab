using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>Lets the sea's music step back while the boat is at an island.</summary>
public sealed class IslandMusicPlayer : Component
{
    internal float transitionDuration = 1;
    internal float normalVolume = 1;
    internal float onBoatVolume = 0.5f;

    private Tween? _tweener;

    public void BoatEnter() => Fade(onBoatVolume);

    public void BoatExit() => Fade(normalVolume);

    private void Fade(float volume)
    {
        _tweener?.Kill();
        _tweener = CommonMusicPlayer.instance?.musicPlayer.VolumeTo(volume, transitionDuration).Ease(Ease.InOutSine);
    }
}
