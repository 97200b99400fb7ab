using Playhouse.Shell;

namespace Playhouse.Games.Dressing;

/// <summary>A child that looks at its photo doesn't rest: its hero isn't bored. In the end the photo leaves by itself.</summary>
internal sealed class PhotoPause : Component
{
    private const float LookingSeconds = 8;

    internal PlayerActivity _rest = null!;

    private PhotoSession _photos = null!;
    private float _looked;

    protected override void OnStart()
    {
        _photos = Scenes.Find<PhotoSession>()!;
        ListenUntilDestroyed(_photos._taken, () => _looked = 0);
    }

    protected override void OnFrame()
    {
        if (!_photos.IsShown)
            return;
        _rest.UpdateTimer();
        _looked += Clock.FrameTime;
        if (_looked > LookingSeconds)
            _photos.PutAway();
    }
}
