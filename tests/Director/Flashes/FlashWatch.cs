using Stage;

namespace Director;

/// <summary>Looks at every frame of a show. Once the picture flashes harmfully, it logs an error and lays out the last second.</summary>
/// <param name="sheet">The PNG with that second.</param>
internal sealed class FlashWatch(string sheet)
{
    private readonly FlashMeter _meter = new();
    private readonly Queue<Bitmap> _lastSecond = new(FlashMeter.PicturesPerSecond);

    public void Look()
    {
        if (_meter.IsHarmful)
            return;
        if (_lastSecond.Count == FlashMeter.PicturesPerSecond)
            _lastSecond.Dequeue();
        var picture = TakePicture();
        _lastSecond.Enqueue(picture);
        _meter.Add(picture);
        if (!_meter.IsHarmful)
            return;
        Show.Write(sheet, LayOut());
        Log.Error($"The picture flashes more than three times a second, which may give a child a seizure. {sheet} shows that second. "
            + "Let what the fingers change rest for a moment, or change softly");
    }

    private static Bitmap TakePicture()
    {
        using var picture = new Texture(Film.Width, Film.Height) { Name = "watched for flashes", IsOpaque = true };
        Screen.DrawInto(picture);
        return Bitmap.Of(picture);
    }

    private byte[] LayOut()
    {
        using var film = new Film(_lastSecond.Count);
        foreach (var picture in _lastSecond)
            film.Add(PictureFile.ToPng(picture));
        return film.Develop();
    }
}
