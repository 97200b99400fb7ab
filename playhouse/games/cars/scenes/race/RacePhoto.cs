using Playhouse.Gameplay;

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
        var card = photo.Add("Frame", LayoutRect.At(Alignment.Center, size: (1160, 960))).Add("Card", LayoutRect.Fill(0));
        card.Active = false;
        card.Add("Picture", LayoutRect.At(Alignment.Center, (0, 28), (1024, 768)), new RawImage());
        card.Add("Border", LayoutRect.Fill(0), new Image { Sprite = Content.Art("cars/photo-frame") });
        card.Add("Ribbon", LayoutRect.At(Alignment.Bottom, (0, 16), (900, 94)), new Image { Sprite = Content.Art("cars/photo-ribbon") });
        card.Ticklish(Movements.Wobble, "page-turn");
        photo.Add("Flash", LayoutRect.Fill(0), new Image { Color = Color.White.WithAlpha(0.55f), TakesPointers = false });
        photo.Add(new SoundWithVolume { clips = [Content.Sound("cars/shutter")], volume = 0.8f });
        photo.Add(new Animator(new AnimatorMachine { States = [new("Show", _show)] }) { Enabled = false });
        return photo;
    }
}
