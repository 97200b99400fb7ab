using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Cars;

/// <summary>A soft flash, and the photo that comes down in its frame. It waits, switched off, until the photo is taken.</summary>
internal static class RacePhoto
{
    private static readonly Clip _show = new("show", 1.2f,
        Clip.Call<SoundWithVolume>(0, static shutter => shutter.PlaySoundClip(0)),
        Clip.Fade("Flash", (0, 1), (0.5f, 0)),
        Clip.Turn("Frame", (0.1f, 14), (0.7f, -5), (0.95f, -3)),
        Clip.Scale("Frame", (0.1f, 1.5f), (0.7f, 0.96f), (0.95f, 1)));

    public static SceneObject Make()
    {
        var photo = new SceneObject("Photo", new Canvas { Order = 150 }) { Active = false };
        // The frame moves by its animator, and the card in it under a finger.
        photo.Add("Frame", LayoutRect.At(Alignment.Center, size: PhotoCard.Size)).Add(PhotoCard.Make()).Active = false;
        photo.Add("Flash", LayoutRect.Fill(0), new Image { Color = Color.White.WithAlpha(0.55f), TakesPointers = false });
        photo.Add(new SoundWithVolume { clips = [Content.Sound("garage/shutter")], volume = 0.8f });
        photo.Add(new Animator(new AnimatorMachine { States = [new("Show", _show)] }) { Enabled = false });
        return photo;
    }
}
