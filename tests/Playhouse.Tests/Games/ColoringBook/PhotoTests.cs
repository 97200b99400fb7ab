using Playhouse.Games.ColoringBook;

namespace Playhouse.Tests.Games.ColoringBook;

public sealed class PhotoTests : DrawingSceneTests
{
    private static SceneObject Overlay => Canvas.SceneObject.Parent!.Find("PhotoOverlay")!;

    public PhotoTests() => OpenPage(BlankPage);

    [Fact]
    public void A_photo_is_shown_for_a_while_and_saved_once()
    {
        Running.Tap("Photo");
        Running.Tap("Photo");
        Running.Play(2.3f);
        Assert.NotNull(Overlay.GetBelow<RawImage>()?.Texture);

        Running.Play(0.3f);
        Assert.False(Overlay.Active);
        var photo = Assert.Single(Directory.GetFiles(Folders.Pictures));
        Assert.StartsWith(FormattableString.Invariant($"Picture_{ThisDevice.LocalTime:yy-MM-dd_HH-}"), Path.GetFileName(photo));
        Assert.Equal(PageConfig.Width, PictureFile.Read(File.ReadAllBytes(photo)).Width);

        Running.Tap("Photo");
        Running.Play(3);
        Assert.Equal(2, Directory.GetFiles(Folders.Pictures).Length);
    }

    [Fact]
    public void A_tap_sends_a_photo_off_early_and_the_next_is_back_in_its_place()
    {
        var photo = Overlay.Find("Frame")!.Rect;
        var place = photo.AnchoredPosition;
        Running.Tap("Photo");
        Running.Play(1);
        Running.Tap((960, 540));
        Running.Play(0.6f);
        Assert.False(Overlay.Active);

        Running.Tap("Photo");
        Running.Play(0.5f);
        Assert.Equal((place, Vector3.One), (photo.AnchoredPosition, photo.Scale));
    }

    [Theory]
    [InlineData(0.3f, false)]
    [InlineData(0.7f, false)]
    [InlineData(2.6f, true)]
    public void The_first_tap_after_a_photo_counts_unless_it_only_goes_on(float pause, bool paints)
    {
        Running.Tap("Photo");
        for (var hasLeft = false; !hasLeft; Running.Tap((960, 540)))
        {
            Running.Play(pause);
            hasLeft = !Overlay.Active;
        }
        Assert.Equal(paints, IsPainted((960, 540)));
    }

    [Fact]
    public void A_finger_that_is_down_paints_no_more_beneath_a_photo()
    {
        Running.Carry((500, 500), (700, 500));
        Running.Press((200, 300), finger: 2);
        Running.Tap("Photo", finger: 1);
        var version = Canvas.Sheet!.Version;

        Running.Move((900, 700));
        Running.Move((900, 300), finger: 2);

        Assert.Equal(version, Canvas.Sheet.Version);
        Assert.True(IsPainted((700, 500)));
    }

    [Fact]
    public void A_photo_that_was_not_saved_ends_with_a_shake()
    {
        File.WriteAllText(Folders.Pictures, "no folder");
        var frame = Overlay.Find("Frame")!.Transform;
        Running.Tap("Photo");
        Running.Play(2);
        var angle = frame.Angle;

        Running.Play(0.6f);

        Assert.NotEqual(angle, frame.Angle);
        Running.Play(0.6f);
        Assert.False(Overlay.Active);
        Running.Tap("Photo");
        Assert.True(Overlay.Active);
        Assert.Equal(angle, frame.Angle, 0.01f);
    }

    [Fact]
    public void The_lines_lie_over_the_paint_with_soft_edges()
    {
        var (paint, lines) = (new Bitmap(3, 1), new Bitmap(3, 1));
        paint.Fill(new Color32(200, 100, 0));
        (lines[1, 0], lines[2, 0]) = (new Color32(0, 0, 0, 128), new Color32(10, 20, 30));

        Assert.Equal([new(200, 100, 0), new(100, 50, 0), new(10, 20, 30)], PagePicture.Make(paint, lines).Pixels.ToArray());
        Assert.Equal(new Color32(200, 100, 0), paint[2, 0]);
    }
}
