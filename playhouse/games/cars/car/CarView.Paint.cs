using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

// The picture of its body, on which the child paints.
public sealed partial class CarView
{
    /// <summary>Narrower pictures are doubled, so that thin strokes are smooth.</summary>
    private const int FineWidth = 2048;

    private PaintThumbnail? _paintThumbnail;

    public SpriteRenderer BodySprite => field ??= Get<SpriteRenderer>()!;

    /// <inheritdoc/>
    public Bitmap? MainTexture { get; private set; }

    /// <inheritdoc/>
    public Bitmap? FirstLoadTexture { get; private set; }

    /// <summary>Shows the paintable copy of the body's picture, which is made once.</summary>
    public void SetMainTexture()
    {
        ShowPaintToWorkOn();
        if (MainTexture != null)
            return;
        var picture = Bitmap.Of(BodySprite.Sprite!);
        MainTexture = picture.Width < FineWidth ? Doubled(picture) : picture;
        FirstLoadTexture = TextureExtension.DeCompress(MainTexture);
        Show(MainTexture);
    }

    /// <summary>Each pixel becomes four of its color: shown as large as before, the picture is exactly the same.</summary>
    private static Bitmap Doubled(Bitmap picture)
    {
        var doubled = new Bitmap(picture.Width * 2, picture.Height * 2) { Name = picture.Name };
        var pixels = doubled.Edit();
        for (var i = 0; i < pixels.Length; i++)
        {
            var (y, x) = Math.DivRem(i, doubled.Width);
            pixels[i] = picture.Pixels[y / 2 * picture.Width + x / 2];
        }
        return doubled;
    }

    private void ShowPaintToWorkOn()
    {
        if (MainTexture != null)
            _paintThumbnail?.End(MainTexture);
    }

    /// <summary>The pixels of the body's own drawing are enough for a race.</summary>
    private void ShowPaintFromAfar()
    {
        if (MainTexture != null)
            (_paintThumbnail ??= new PaintThumbnail(BodySprite)).Show(MainTexture, BodySprite.Sprite!.Size);
    }

    private void Show(Texture paint) => BodySprite.Sprite = BodySprite.Sprite!.Repainted(paint);

    private void DisposePaint()
    {
        MainTexture?.Dispose();
        FirstLoadTexture?.Dispose();
        _paintThumbnail?.Dispose();
    }
}
