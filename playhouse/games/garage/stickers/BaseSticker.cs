using Playhouse.Painting;

namespace Playhouse.Games.Garage;

/// <summary>A sticker that becomes paint where it is let go on the vehicle.</summary>
public abstract class BaseSticker : DraggablePart
{
    internal Sprite stickerTexture = null!;

    /// <summary>Its name.</summary>
    internal string key = "";

    /// <summary>The type of its platform, which sets it.</summary>
    internal string type = "";

    /// <summary>The tag of the colliders on which it sticks.</summary>
    internal string _vehicleTag = "";

    private const int CarriedOrder = 10;
    private const float BelowPicture = -11;

    private StickerPlatform? _stickerPlatform;

    /// <summary>How large it becomes when it is taken, and in how many seconds.</summary>
    private protected abstract (float Scale, float Seconds) ScaleOnDrag { get; }

    /// <summary>Then, as it sticks, how it gives way and springs back. The paint is as large as it is at the end.</summary>
    private protected abstract (float Scale, float Seconds)[] ScalesOnSticking { get; }

    protected override void OnStart() => _stickerPlatform = StickerDepartment.Instance?.GetStickerPlatform(type);

    private protected override void Take(PointerEvent pointer)
    {
        _stickerPlatform?.CreateNextSticker();
        var picture = Get<SpriteRenderer>()!;
        (picture.Order, picture.Masking) = (CarriedOrder, Masking.None);
        Transform.ScaleTo(ScaleOnDrag.Scale, ScaleOnDrag.Seconds);
        Get<Sound>()?.PlaySoundClip(0);
        Signals.Get<StickerDragBeginSignal>().Dispatch(Transform);
    }

    private protected override void Release(Vector3 place)
    {
        if (!IsVehicleAt(place))
        {
            DropDown();
            return;
        }
        Transform.Position = place;
        EndDrag();
        Stick(FindPaint(place));
    }

    private protected override void DropDown()
    {
        EndDrag();
        Fly(BelowPicture);
    }

    /// <summary>The painter of the vehicle over which it was let go.</summary>
    private protected abstract MagicPaint? FindPaint(Vector3 place);

    private protected virtual void OnPasted() { }

    private protected virtual void OnStuck() { }

    private void EndDrag()
    {
        Tweens.Kill(Transform);
        Signals.Get<StickerDragEndSignal>().Dispatch();
    }

    private bool IsVehicleAt(Vector3 place)
    {
        Span<Collider> below = new Collider[16];
        foreach (var collider in below[..ColliderQuery.OverlapPoint(place, below)])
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
