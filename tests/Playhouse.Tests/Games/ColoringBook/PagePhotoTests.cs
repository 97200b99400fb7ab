using Director;

namespace Playhouse.Tests.Games.ColoringBook;

// Only one window at a time.
[Collection(nameof(MeadowTests))]
public sealed class PagePhotoTests
{
    [Fact]
    public void The_photo_of_a_drawing_has_its_lines()
    {
        using var show = new Show("PaintPicture");
        show.Play(1);
        show.Tap("Photo");
        show.Play(3);

        var photo = PictureFile.Read(File.ReadAllBytes(Assert.Single(Directory.GetFiles(Folders.Pictures))));
        Assert.Contains(photo.Pixels.ToArray(), static pixel => pixel is { R: < 100, G: < 100, B: < 100 });
    }
}
