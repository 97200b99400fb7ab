namespace Playhouse.Games.ColoringBook;

/// <summary>A sticker at the finger, with its middle there, until it is stamped. Beyond the paper it is lost.</summary>
internal sealed class StickerStroke(Sheet sheet, Vector2 at, Sprite? sticker, float scale, TexturePixels pixels) : FingerStroke
{
    private Vector2 _at = at;
    private bool _isOver;

    public override bool IsOver => _isOver;

    public override Sprite? Held => _isOver ? null : sticker;

    public override void Continue(Vector2 at, float seconds) => _at = at;

    public override void Lift()
    {
        if (_isOver)
            return;
        _isOver = true;
        if (sticker != null && new Rect(0, 0, sheet.Paint.Width, sheet.Paint.Height).Contains(_at))
            Stamp(Scaled(pixels.Of(sticker)));
    }

    private Bitmap Scaled(Bitmap picture) =>
        scale == 1 ? picture : picture.Scaled((int)MathF.Ceiling(picture.Width * scale), (int)MathF.Ceiling(picture.Height * scale));

    private void Stamp(Bitmap picture)
    {
        int left = (int)MathF.Round(_at.X - picture.Width / 2f), bottom = (int)MathF.Round(_at.Y - picture.Height / 2f);
        int first = Math.Max(0, -left), end = Math.Min(picture.Width, sheet.Paint.Width - left);
        for (var y = Math.Max(0, -bottom); y < Math.Min(picture.Height, sheet.Paint.Height - bottom); y++)
        {
            var paint = sheet.Edit(left + first, bottom + y, end - first);
            var row = picture.Pixels.Slice(y * picture.Width + first, paint.Length);
            for (var x = 0; x < row.Length; x++)
                Ink.Lay(ref paint[x], row[x], row[x].A, under: 0);
        }
    }
}
