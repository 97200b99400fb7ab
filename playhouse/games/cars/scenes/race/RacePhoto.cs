namespace Playhouse.Games.Cars;

/// <summary>A white flash, and the photo that comes down in its frame. It waits, switched off, until the photo is taken.</summary>
internal static class RacePhoto
{
    private static readonly Clip _show = new("show", 1.2f,
        Clip.Fade("Flash", (0, 1), (0.15f, 1), (0.6f, 0)),
        Clip.Turn("Frame", (0.1f, 14), (0.7f, -5), (0.95f, -3)),
        Clip.Scale("Frame", (0.1f, 1.5f), (0.7f, 0.96f), (0.95f, 1)));

    public static SceneObject Make()
    {
        var photo = new SceneObject("Photo", new Canvas { Order = 150 }) { Active = false };
        var frame = photo.Add("Frame", LayoutRect.At(Alignment.Center, size: (1160, 960)));
        frame.Active = false;
        frame.Add("Picture", LayoutRect.At(Alignment.Center, (0, 28), (1024, 768)), new RawImage());
        frame.Add("Card", LayoutRect.Fill(0), new Image { Sprite = Content.Art("cars/photo-frame") });
        photo.Add("Flash", LayoutRect.Fill(0), new Image());
        photo.Add(new Animator(new AnimatorMachine { States = [new("Show", _show)] }) { Enabled = false });
        return photo;
    }
}
