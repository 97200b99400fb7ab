using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Scrolling;

/// <summary>An object of a scroll: a tap brings it to the center, and whoever lives on it says hello there.</summary>
internal sealed class Exhibit : Component, IContentView, IPointerClick
{
    internal Animator _inhabitant = null!;
    internal SoundClip _voice = null!;

    private ScrollToObject? _scrollTo;
    private int _id;
    private bool _isScrolling;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!_isScrolling)
            _scrollTo?.Invoke(_id, 0.5f, Ease.InOutSine, () => _voice.PlayOnce(0.6f));
    }

    public void SetIdOfObject(int id) => _id = id;

    public void OnStartScroll() => _isScrolling = true;

    public void OnEndScroll() => _isScrolling = false;

    public void OnCenterPosition() => _inhabitant.Set("hello");

    public void SubscribeToTap(ScrollToObject method) => _scrollTo = method;

    public Transform GetTransform() => Transform;
}
