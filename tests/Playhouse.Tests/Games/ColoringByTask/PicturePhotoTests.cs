using Director;
using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

[Collection(nameof(MeadowTests))]
public sealed class PicturePhotoTests
{
    private static readonly Color32 _red = new(255, 0, 0);

    [Fact]
    public void A_photo_shows_the_picture_alone_and_the_screen_never_changes()
    {
        using var show = new Show("ScreensTrial");
        var root = Scenes.Active.Root;
        var picture = root.Add("Picture", at: (3, 1));
        picture.Add("Zone", Square(_red)).Transform.Scale = (1, 0.5f, 1);
        var creator = new ShareScreenShotCreator
        {
            _picture = picture,
            // Half a pixel wider than it is drawn.
            _min = picture.Add("Lower left", at: (-0.5025f, -0.25f)).Transform,
            _max = picture.Add("Upper right", at: (0.5025f, 0.25f)).Transform,
        };
        picture.Add(creator);
        root.Add("Trail", at: (3, 1), Square(new Color32(0, 0, 255)));
        Host.Current.Frame();
        var before = Screen.TakeScreenshot();

        creator.CreateScreenShot();
        Host.Current.Frame();

        var photo = Bitmap.Of(creator.GetScreenShotTexture());
        Assert.Equal((100, 50), (photo.Width, photo.Height));
        Assert.All(photo.Pixels.ToArray(), pixel => Assert.Equal(_red, pixel));
        Assert.True(before.Pixels.SequenceEqual(Screen.TakeScreenshot().Pixels));

        var texture = creator.GetScreenShotTexture();
        picture.Destroy();
        Host.Current.Frame();
        Assert.True(texture.IsGone);
    }

    private static SpriteRenderer Square(Color32 color)
    {
        var pixels = new Bitmap(100, 100) { Smooth = false };
        pixels.Fill(color);
        return new SpriteRenderer { Sprite = new Sprite(pixels) };
    }
}
