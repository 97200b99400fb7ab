using Playhouse.Shell;

namespace Playhouse.Games.AnimalMixing;

/// <summary>A card dips under the very touch. The first one that is tapped has a moment of joy, and then it alone opens.</summary>
internal sealed class CardPress : Component, IPointerDown
{
    /// <summary>Seconds between the tap and the loading screen.</summary>
    public const float OpenDelay = 0.3f;

    /// <summary>The part that dips: a child that nothing else scales.</summary>
    internal Transform _dipped = null!;
    internal SoundClip _touchSound = null!;
    internal SoundClip _joySound = null!;
    internal ParticleEmitter _stars = null!;

    /// <summary>Raised when the card was touched or chosen.</summary>
    internal readonly SceneEvent _marked = new();
    internal readonly SceneEvent _opened = new();

    private const float Dip = 0.9f;

    private Tween? _spring;

    public void OnPointerDown(PointerEvent pointer)
    {
        _touchSound.PlayOnce();
        _spring?.Kill();
        _dipped.Scale = (Dip, Dip, 1);
        _spring = _dipped.ScaleTo(1, 0.35f).Ease(Ease.OutBack).Delay(0.06f);
        _marked.Raise();
    }

    public void Choose()
    {
        if (!Pointers.Enabled || GlobalSceneManager.IsChangingScenes)
            return;
        // The next scene switches them on again.
        Pointers.Enabled = false;
        _joySound.PlayOnce();
        _stars.Play();
        _marked.Raise();
        // As a tween, so that the back key's load ends it.
        Tweens.Call(OpenDelay, Open).InRealTime().BoundTo(this);
    }

    private void Open()
    {
        _opened.Raise();
        // A card whose pack is missing opens nothing.
        if (!GlobalSceneManager.IsChangingScenes)
            Pointers.Enabled = true;
    }
}
