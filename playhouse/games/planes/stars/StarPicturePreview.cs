namespace Playhouse.Games.Planes;

/// <summary>Shows what a picture will be until it is revealed.</summary>
public sealed class StarPicturePreview : Component
{
    internal Figure _picture = null!;
    internal SceneObject _promise = null!;

    private const float Seconds = 0.15f;

    private Tween? _reveal;

    protected override void OnEnable()
    {
        _reveal?.Kill();
        _picture.Alpha = 0;
        _promise.Active = true;
    }

    public void Reveal()
    {
        // Behind a picture that is half there, it hides the seams.
        _reveal = _picture.FadeTo(1, Seconds).OnDone(() => _promise.Active = false);
    }
}
