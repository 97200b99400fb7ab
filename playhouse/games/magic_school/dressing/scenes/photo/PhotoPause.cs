using Playhouse.Shell;

namespace Playhouse.Games.Dressing;

/// <summary>A child that looks at its photo doesn't rest: no hint comes over it. In the end the photo leaves by itself.</summary>
internal sealed class PhotoPause : Component
{
    private const float LookingSeconds = 12;

    internal PlayerActivity _rest = null!;

    private PhotoSession _photos = null!;
    private float _looked;

    protected override void OnStart() => _photos = Scenes.Find<PhotoSession>()!;

    protected override void OnFrame()
    {
        if (!_photos.IsShown)
        {
            _looked = 0;
            return;
        }
        _rest.UpdateTimer();
        _looked = Touches.Count > 0 ? 0 : _looked + Clock.FrameTime;
        if (_looked > LookingSeconds)
            _photos.PutAway();
    }
}
