namespace Playhouse.Shell;

/// <summary>What a book in the world shows of its download: a cloud while it can be fetched, and a ring while it comes.</summary>
internal static class DownloadMark
{
    /// <param name="cloud">Below the face, as is the ring.</param>
    /// <param name="scale">1 is as large as over the islands of the menu.</param>
    public static void AddDownloadMark(this SceneObject face, SingleBook book, Vector2 cloud, Vector2 ring, float scale)
    {
        var offer = face.Add("Cloud", at: cloud);
        offer.Transform.Scale = Vector3.One * scale;
        var glow = new SpriteRenderer { Sprite = Content.Art("cloud-glow"), Color = Color.White.WithAlpha(0), IsAdditive = true };
        offer.Add("Glow", at: (0, CloudMoods.Raised / 2), glow);
        offer.Add(Content.Figure("island-cloud")).Add(new Animator(CloudMoods.Machine) { KeepsState = true });

        var track = face.Add("Ring", at: ring, new SpriteRenderer { Sprite = Content.Art("arrival-track") }, new DownloadBar());
        track.Transform.Scale = Vector3.One * scale;
        var rainbow = new Image { Sprite = Content.Art("arrival-rainbow"), Fill = ImageFill.Clockwise };
        track.Add("Canvas", new Canvas { IsInWorld = true }).Add("Rainbow", LayoutRect.At(Alignment.Center), rainbow);

        (book.allowDownloadGo, book.downloadProgressBar) = (offer, track);
        (book.fillImageRoundBar, book.downloadAdditive) = (rainbow, glow);
    }
}
