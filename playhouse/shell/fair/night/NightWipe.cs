namespace Playhouse.Shell;

/// <summary>
/// Keeps the colours of day and night from changing at once: a photo of the fair as it was lies over it, and vanishes in a growing circle.
/// </summary>
internal sealed class NightWipe : Component
{
    private const float Seconds = 0.9f;
    private const float Softness = 0.12f;

    /// <summary>What lies there is new at once.</summary>
    private const float FirstShare = 0.85f;

    // The mask is soft, so that it may be small.
    private const int MaskWidth = 192;
    private const int MaskHeight = 108;

    private static readonly NameId _maskValue = "_MaskValue";

    /// <summary>Takes the photo.</summary>
    internal Camera _camera = null!;

    /// <summary>Fills the picture, over all that changes.</summary>
    internal RawImage _photo = null!;

    /// <summary>The middle of the circle, in pixels of the picture.</summary>
    internal Vector2 _from;

    private readonly Material _curtain = Material.From("Curtain")!;
    private Bitmap? _mask;
    private Tween? _wipe;

    protected override void OnWake()
    {
        _mask = MakeMask();
        _curtain.SetColor("_TransitionColor", Color.White);
        _curtain.SetNumber("_MaskSpread", Softness);
        _curtain.SetTexture("_MaskTex", _mask);
        _photo.Material = _curtain;
        _photo.SceneObject.Active = false;
    }

    protected override void OnDestroy()
    {
        Forget();
        _mask?.Dispose();
    }

    /// <summary>Is called before the change. One that still goes on is part of the next photo.</summary>
    public void Begin()
    {
        var photo = new Texture(Screen.Width, Screen.Height) { Name = "the fair before", IsOpaque = true };
        _camera.DrawInto(photo);
        Forget();
        _photo.Texture = photo;
        _photo.SceneObject.Active = true;
        _curtain.SetNumber(_maskValue, FirstShare);
        _wipe = Tweens.Between(FirstShare, 0, Seconds, share => _curtain.SetNumber(_maskValue, share)).Ease(Ease.InSine).BoundTo(this);
        _wipe.OnDone(Forget);
    }

    private void Forget()
    {
        _wipe?.Kill();
        _wipe = null;
        _photo.Texture?.Dispose();
        _photo.Texture = null;
        _photo.SceneObject.Active = false;
    }

    /// <summary>Brightest where the circle begins.</summary>
    private Bitmap MakeMask()
    {
        var mask = new Bitmap(MaskWidth, MaskHeight) { Name = "wipe" };
        var scale = (float)MaskWidth / Screen.Width;
        var from = _from * scale;
        var farthest = new Vector2(MathF.Max(from.X, MaskWidth - from.X), MathF.Max(from.Y, MaskHeight - from.Y)).Length;
        for (var y = 0; y < MaskHeight; y++)
        {
            var row = mask.Edit(0, y, MaskWidth);
            for (var x = 0; x < MaskWidth; x++)
            {
                var grey = (byte)(255 * (1 - (new Vector2(x, y) - from).Length / farthest));
                row[x] = new Color32(grey, grey, grey, 255);
            }
        }
        return mask;
    }
}
