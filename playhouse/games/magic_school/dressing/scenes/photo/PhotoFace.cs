/*
 * Builds the photo's frame below the object it hangs on, with pupils that track the finger, a
 * giggle on touch, and a button that passes the tap on to the caller.
 */
using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>The photo's frame: it has eyes, holds its picture in its paws, and giggles when it is touched.</summary>
internal static class PhotoFace
{
    /// <summary>
    /// The bow swings from 0.05 to 0.65 and is back at 0 by 0.85, within the clip's 0.9, so a
    /// repeated giggle starts from rest.
    /// </summary>
    private static readonly Clip _giggles = new("giggles", 0.9f,
        Clip.Show("lids", (0.02f, "happy"), (0.75f, null)),
        Clip.Scale("eyes", (0, 1, 1), (0.08f, 1.06f, 0.9f), (0.2f, 0.97f, 1.08f), (0.36f, 1, 1)),
        Clip.Turn("bow", [(0, 0), .. Clip.ToAndFro(0.6f, 3, -9, 9, at: 0.05f), (0.85f, 0)]));

    /// <param name="middle">The middle of its picture.</param>
    public static void AddTo(SceneObject hanging, Vector2 middle, SceneEvent tapped)
    {
        var figure = Content.Figure("photo-frame");
        var frame = hanging.Add("Photo frame", LayoutRect.At(Alignment.Center, middle, (1060, 1260)), new FigureFrame { Figure = figure });
        foreach (var pupil in (string[])["pupil-left", "pupil-right"])
            figure.Get<Figure>()!.Part(pupil).Add(new FingerEyeTracker { _reach = 0.13f, _restsOn = Vector2.Zero });
        var player = figure.Add(new ClipPlayer());
        // The player sits on the figure, whose parts the clip names, while the touch is taken by
        // the frame around it.
        frame.Add(new TouchReaction { _sound = Content.Sound("frame-giggles"), _reaction = () => player.Play(_giggles) });
        frame.Add(new Button { Clicked = tapped });
    }
}
