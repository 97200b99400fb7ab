using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>One promoted app, another each time, on a button that slides into view.</summary>
public sealed class AdButton : AdComponentBase
{
    internal AdPicture _picture = null!;
    internal ImagePropertyType _imageType = ImagePropertyType.iconbutton;
    internal Vector2 _showPosition;
    internal float _durationTween = 1;

    private Vector2 _hidePosition;
    private Tween? _move;

    /// <summary>Null until one is shown.</summary>
    public AdContainer? ADContainer { get; private set; }

    protected override void OnAwakened() => _hidePosition = SceneObject.Rect.AnchoredPosition;

    protected override void OnInit() => OnShow();

    protected override void OnShow()
    {
        AdContainers = AdContainers.FindAll(CanShow);
        if (AdContainers.Count == 0)
            return;
        ADContainer = AdContainers[Chance.Range(0, AdContainers.Count)];
        _picture.Show(AdPictures.FileOf(ADContainer, _imageType)).Forget();
        Move(_showPosition);
    }

    protected override void OnHide() => Move(_hidePosition);

    public void TryGoToStore()
    {
        if (ADContainer != null)
            Signals.Get<OpenAppStore>().Dispatch(ADContainer);
    }

    /// <summary>A button whose picture didn't come would be pressed by chance, as nobody sees it.</summary>
    private bool CanShow(AdContainer app) =>
        !AdvertisingInstallApps.GetAppIsWasBeenInstalled(app.UrlScheme) && File.Exists(AdPictures.FileOf(app, _imageType));

    private void Move(Vector2 position)
    {
        _move?.Kill();
        _move = SceneObject.Rect.MoveAnchoredTo(position, _durationTween).InRealTime();
    }
}
