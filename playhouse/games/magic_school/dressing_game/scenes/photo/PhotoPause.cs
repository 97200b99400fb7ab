using Playhouse.Shell;

namespace Playhouse.Games.Dressing;

/// <summary>A child that looks at its photo doesn't rest: no hint comes over it.</summary>
internal sealed class PhotoPause : Component
{
    internal PlayerActivity _rest = null!;

    private PhotoSession _photos = null!;

    protected override void OnStart() => _photos = Scenes.Find<PhotoSession>()!;

    protected override void OnFrame()
    {
        if (_photos.IsShown)
            _rest.UpdateTimer();
    }
}
