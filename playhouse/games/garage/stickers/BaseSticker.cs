using Playhouse.Gameplay;
using Playhouse.Painting;

namespace Playhouse.Games.Garage;

/// <summary>A sticker that a finger carries from its platform to the vehicle, where it becomes paint.</summary>
public abstract class BaseSticker : Component, IBeginDrag, IDrag, IEndDrag
{
    internal Sprite stickerTexture = null!;

    /// <summary>Its name.</summary>
    internal string key = "";

    /// <summary>That of its platform, which sets it.</summary>
    internal string type = "";

    /// <summary>Of the colliders on which it sticks.</summary>
    internal string _vehicleTag = "";

    /// <summary>How far above the finger it hovers.</summary>
    internal float yOffset = 1;

    /// <summary>Seconds by which it trails the finger.</summary>
    internal float _followTime = 0.3f;

    private const int CarriedOrder = 10;
    private const float FloorBelowPicture = -11;

    private SmoothDisplacement _toFinger = null!;
    private StickerPlatform? _stickerPlatform;
    private bool _canDrag;

    /// <summary>How large it becomes when it is taken, and in how many seconds.</summary>
    private protected abstract (float Scale, float Seconds) ScaleOnDrag { get; }

    /// <summary>Then, as it sticks, how it gives way and springs back. The paint is as large as it is at the end.</summary>
    private protected abstract (float Scale, float Seconds)[] ScalesOnSticking { get; }

    protected override void OnWake() => _toFinger = SceneObject.Add(new SmoothDisplacement { _speed = _followTime });

    protected override void OnStart() => _stickerPlatform = StickerDepartment.Instance?.GetStickerPlatform(type);

    /// <summary>A drag can end without a word, as when the garage moves on.</summary>
    protected override void OnFrame()
    {
        if (_canDrag && !Touches.IsDown)
            DropDown();
    }

    protected override void OnFocus(bool focused)
    {
        if (_canDrag && !focused)
            DropDown();
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (Touches.Count != 1)
            return;
        _canDrag = true;
        _stickerPlatform?.CreateNextSticker();
        var picture = Get<SpriteRenderer>()!;
        (picture.Order, picture.Masking) = (CarriedOrder, Masking.None);
        SceneObject.SetParent(null);
        Tweens.Kill(Transform);
        Transform.ScaleTo(ScaleOnDrag.Scale, ScaleOnDrag.Seconds);
        Get<Sound>()?.PlaySoundClip(0);
        Signals.Get<StickerDragBeginSignal>().Dispatch(Transform);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (_canDrag)
            _toFinger.SetPosition(pointer.PointAt() + Vector3.Up * yOffset);
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        // A finger that the system took away didn't choose this place.
        if (!_canDrag || Touches.Find(pointer.Finger) is { Phase: TouchPhase.Cancelled })
            return;
        // It trails a quick finger, and belongs where that led it.
        _toFinger.Finish();
        LetGo();
        if (IsOnVehicle())
            Stick(FindPaint(pointer));
        else
            Fall();
    }

    /// <summary>The painter of the vehicle over which it was let go.</summary>
    private protected abstract MagicPaint? FindPaint(PointerEvent pointer);

    private protected virtual void OnPasted() { }

    private protected virtual void OnStuck() { }

    private void LetGo()
    {
        _canDrag = false;
        Tweens.Kill(Transform);
        Signals.Get<StickerDragEndSignal>().Dispatch();
    }

    private void DropDown()
    {
        LetGo();
        Fall();
    }

    private void Fall()
    {
        Transform.MoveYTo(FloorBelowPicture, 1.3f).Ease(Ease.InCubic);
        DestroyComponent();
        SceneObject.Destroy(2);
    }

    private bool IsOnVehicle()
    {
        Span<Collider> below = new Collider[16];
        foreach (var collider in below[..Probe.At(Transform.Position, below)])
            if (collider.SceneObject.Tag == _vehicleTag)
                return true;
        return false;
    }

    private void Stick(MagicPaint? paint)
    {
        Get<Collider>()!.Enabled = false;
        if (paint == null)
            Log.Error("Vizav Erazo is null!");
        else
            PasteOn(paint);
        OnPasted();

        var motion = new Sequence();
        foreach (var (scale, seconds) in ScalesOnSticking)
            motion.Append(Transform.ScaleTo(scale, seconds));
        motion.OnDone(() =>
        {
            Get<Sound>()?.PlaySoundClip(1);
            OnStuck();
            SceneObject.Destroy(0.05f);
        });
    }

    /// <summary>The paint gets the size that the sticker has in the end, and until then the sticker goes along with the vehicle.</summary>
    private void PasteOn(MagicPaint paint)
    {
        var size = stickerTexture.Shape.Size * (ScalesOnSticking[^1].Scale * Screen.PixelsPerUnit / paint.Transform.WorldScale.X);
        using var picture = Bitmap.Of(stickerTexture);
        using var stamp = picture.Scaled((int)MathF.Round(size.X), (int)MathF.Round(size.Y));
        paint.UsePaster(new Sprite(stamp), autoPaster: false);
        paint.Paster(Transform.Position);
        Transform.Rotation = paint.Transform.Rotation;
        SceneObject.Add(new Constraint()).Hold(paint.Transform);
    }
}
