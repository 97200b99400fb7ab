namespace Playhouse.Shell;

/// <summary>What a book in the world shows of its download: a cloud while it can be fetched, and a ring while it comes.</summary>
internal static class DownloadMark
{
    /// <param name="cloud">Where it floats in front of the face, and how large it is against those over the islands of the menu.</param>
    /// <param name="ring">Likewise.</param>
    public static void AddDownloadMark(
        this SceneObject face, SingleBook book, (Vector2 At, float Size) cloud, (Vector2 At, float Size) ring)
    {
        var offer = face.Add("Cloud", at: cloud.At);
        offer.Transform.Scale = Vector3.One * cloud.Size;
        var glow = new SpriteRenderer { Sprite = Content.Art("cloud-glow"), Color = Color.White.WithAlpha(0), IsAdditive = true };
        offer.Add("Glow", at: (0, CloudAnimations.Raised / 2), glow);
        offer.Add(Content.Figure("island-cloud")).Add(new Animator(CloudAnimations.Machine) { KeepsState = true });

        var track = face.Add("Ring", at: ring.At, new SpriteRenderer { Sprite = Content.Art("arrival-track") }, new DownloadBar());
        track.Transform.Scale = Vector3.One * ring.Size;
        var rainbow = new Image { Sprite = Content.Art("arrival-rainbow"), Fill = ImageFill.Clockwise };
        track.Add("Canvas", new Canvas { IsInWorld = true }).Add("Rainbow", LayoutRect.At(Alignment.Center), rainbow);

        (book.allowDownloadGo, book.downloadProgressBar) = (offer, track);
        (book.fillImageRoundBar, book.downloadAdditive) = (rainbow, glow);
    }
}
