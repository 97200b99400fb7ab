namespace Playhouse.Games.AnimalMixing;

/// <summary>The bed: a tap, or a drag upwards, covers the animal.</summary>
internal sealed class SleepAnimal : Component, IPointerClick, IBeginDrag, IDrag, IEndDrag
{
    internal Collider _bedCollider = null!;
    internal SoundClip _sleepClip = null!;
    internal LullabyController _lullabyController = null!;

    internal readonly SceneEvent _covered = new();

    /// <summary>Raised when the blanket was let go before it was up.</summary>
    internal readonly SceneEvent _slipped = new();

    private const string Cover = "Cover";
    private const string Hide = "Hide";

    // A finger has risen 2.7 units by then, in a window of any size.
    private const float CoveringStrength = 0.5f;

    private float _startDragY;
    private float _strength;
    private bool _isHeld;

    /// <summary>How far up the blanket is to be, from 0 to 1.</summary>
    public float Pull => _lullabyController is { IsCovered: true } ? 1 : Calc.Clamp01(_strength / CoveringStrength);

    public void OnPointerClick(PointerEvent pointer) => AnimalCover();

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (_isHeld)
        {
            pointer.DragTarget = null;
            return;
        }
        _isHeld = true;
        // Not where it is by now: a quick finger has gone much of its way before that counts as a drag.
        _startDragY = DragController.currentCamera!.ToWorld(pointer.PressPosition).Y;
    }

    public void OnDrag(PointerEvent pointer)
    {
        _strength = (DragController.GetTouchWorldPosition(pointer).Y - _startDragY) / Screen.Height * 200;
        if (_strength > CoveringStrength)
            AnimalCover();
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        (_isHeld, _strength) = (false, 0);
        // A tap covers by the click that follows.
        if (!_lullabyController.IsCovered && !pointer.IsTap)
            _slipped.Raise();
    }

    public void AnimalCover()
    {
        if (_lullabyController.IsCovered)
            return;
        _lullabyController.IsCovered = true;
        _lullabyController.AnimalAnimator.Set(Cover);
        var tutorial = LullabyTutorial.instance!;
        tutorial.bedHint.Set(Hide);
        tutorial.NextHintFinger();
        _bedCollider.Enabled = false;
        _covered.Raise();
    }

    public void PlayCoverSound() => LullabySoundsController.instance!.PlayCover();

    public void BeginSleep()
    {
        _lullabyController.EnableParticles();
        LullabySoundsController.instance!.PlaySleepSound(_sleepClip);
    }

    public void ResetAnimal() => _bedCollider.Enabled = true;
}
